/*
 * Answers the article screens: the home carousel, the categories, several lists and the article
 * page. The lists start from the published articles of the call's world, are ordered or thinned
 * out, and are then cut to a page before the records are built. The article page searches all
 * articles instead, whatever their state.
 */
import { found, page, signedIn } from '../answers';
import type { Article } from '../data/articles';
import { terms } from '../data/terms';
import { articleDetail, articleItem, articles as all } from '../records/article';
import { media, picture } from '../records/picture';
import type { Call, Routes } from '../routes';

/**
 * Keyed by the name of the category term, so a renamed term loses its description until its key
 * here is changed too.
 */
const ABOUT: Record<string, string> = {
  'Kitchen Tips': 'Small tricks for every day',
  'Food Culture': 'Places, people and their plates',
  'Healthy Living': 'Good for you, and still good',
  Baking: 'Flour on the counter',
  'Budget Meals': 'Big taste for small money',
  Celebrations: 'Feasts and how to survive them',
};

/**
 * The filter makes a new array, so the handlers may sort the result in place without reordering
 * the stored articles.
 */
const published = ({ world }: Call) => all(world).filter(({ state }) => state === 'published');
const byViews = (one: Article, other: Article) => other.views - one.views;

/**
 * Pages first and builds records afterwards, so only the articles of the asked page are turned
 * into items.
 */
const listed = (call: Call, list: Article[]) => {
  const { results, pager } = page(list, call.query);
  return { results: results.map((article) => articleItem(call, article)), pager };
};

/** The slides of the home screen are taller than wide. */
const slide = (call: Call, article: Article) => ({
  ...articleItem(call, article),
  field_image: picture(article.picture, '?w=720&h=1200'),
});

/**
 * Calls signedIn for its check alone; the answer is the same list for each member.
 */
const recommended = (call: Call) => {
  signedIn(call);
  return listed(call, published(call));
};

/** The articles tab and the article page; lists by word and category are in `search.ts`. */
export const articles: Routes = {
  'GET /content/api/en/carousel/article': (call) => {
    // Takes the first five in stored order and sorts nothing. With no published article the
    // results are empty, rather than a carousel without slides.
    const newest = published(call).slice(0, 5);
    return {
      results: newest.length
        ? [{ entity_id: '1', title: 'Discover', field_carousel_items: newest.map((one) => slide(call, one)) }]
        : [],
    };
  },
  'GET /content/api/en/article/category': () =>
    terms
      .filter(({ vocabulary }) => vocabulary === 'article_category')
      .map(({ id, name, icon }) => ({
        entity_id: String(id),
        name,
        field_thumbnail: media(`${icon}`, '?pattern&w=400&h=400'),
        field_icon: media(`${icon}`, '?plain&w=120&h=120'),
        field_short_description: ABOUT[name],
      })),
  'GET /content/api/en/article/most-view': (call) => listed(call, published(call).sort(byViews)),
  'GET /content/api/en/article/curated': (call) =>
    published(call)
      .filter((_, index) => index % 4 === 0)
      .map((article) => ({ ...articleItem(call, article), field_image: picture(article.picture, '?w=800&h=480') })),
  'GET /content/api/en/article/recommend': recommended,
  'GET /content/api/en/my-article/recommend': recommended,
  'GET /content/api/en/article/recommend/anonymous': (call) => listed(call, published(call).sort(byViews)),
  'GET /content/api/en/article/:id': (call) => [
    articleDetail(call, found(all(call.world).find(({ id }) => String(id) === call.params.id))),
  ],
};
