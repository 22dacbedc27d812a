/*
 * Turns stored articles into the records that lists, article pages and the edit form read. The
 * detail record spreads the list record and adds body, state and counters, so a change to
 * articleItem shows in both. Likes and shares start from a share of the views and grow with the
 * marks: 900 views give 45 likes and 10 shares before anyone has marked the article. Saved and
 * liked states depend on the member of the call.
 */
import type { ArticleDetail, ArticleItem } from '@/foundation/records/articles';

import { type Article, articles as samples } from '../data/articles';
import { countMarks, isMarked } from '../marks';
import { asAuthor } from '../members';
import type { Call } from '../routes';
import { kept, stock } from '../world';
import { countComments } from './comment';
import { isSaved } from './folder';
import { picture } from './picture';
import { termRecords } from './term';

/**
 * An article made from a sample takes its id from its number, so number 12 becomes 30012, and
 * carries that number in its title to tell it from the sample it repeats.
 */
export const articles = kept((world) =>
  stock(world, samples(), (article, number) => ({
    ...article,
    id: 30_000 + number,
    title: `${article.title} ${number}`,
  })),
);

/** As lists show it. */
export const articleItem = (call: Call, article: Article): ArticleItem => ({
  entity_id: String(article.id),
  title: article.title,
  field_image: picture(article.picture),
  field_short_description: article.about.startsWith('<') ? article.about : `<p>${article.about}</p>`,
  field_article_category: termRecords(article.terms, 'article_category'),
  field_tags: termRecords(article.terms, 'tags'),
  uid: { user_idp_data: asAuthor(call.world, article.author) },
  created_timestamp: article.created,
  content_saved: { is_saved: isSaved(call, article.id) ? 'True' : 'False' },
});

/** As its page shows it, and as the edit form reads it. */
export const articleDetail = (call: Call, article: Article): ArticleDetail & Record<string, unknown> => ({
  ...articleItem(call, article),
  body: article.body,
  entity_moderation_state: article.state,
  counting: {
    number_of_like: Math.round(article.views / 20) + countMarks(call, 'content_like', article.id),
    number_of_view: article.views,
    number_of_share: Math.round(article.views / 90) + countMarks(call, 'social_interaction', article.id),
    number_of_review: countComments(call, 'article', article.id),
  },
  content_liked: { is_liked: Number(isMarked(call, 'content_like', article.id)) },
});
