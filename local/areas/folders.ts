/*
 * Manages a member's folders of saved recipes and articles: listing, naming, deleting, opening and
 * searching them. A folder holds only ids, which itemsOf turns into records of the folder's kind
 * and shown then turns into answers. Single folders are looked up among those of the signed-in
 * member.
 */
import { found, page, refuse, signedIn } from '../answers';
import { articleItem, articles } from '../records/article';
import { addFolder, type Folder, folders as all, foldersOf, type Kind } from '../records/folder';
import { picture } from '../records/picture';
import { recipeItem, recipes } from '../records/recipe';
import type { Call, Routes } from '../routes';
import { hasWords } from '../hasWords';

/**
 * Anything other than "article" counts as a recipe, including a missing type.
 */
const kindOf = (text: unknown): Kind => (text === 'article' ? 'article' : 'recipe');

/**
 * Goes by the id alone; the kind in the path plays no part when a folder is renamed or deleted.
 */
const ownFolder = (call: Call) =>
  found(foldersOf(call, signedIn(call)).find(({ id }) => String(id) === call.params.id));

const checkName = ({ body }: Call): string => {
  const name = String(body.name ?? '').trim();
  // The message is sent twice: as the refusal's own text and under the name of the form field.
  if (!name) throw refuse(422, 'The folder needs a name.', { errors: { name: 'The folder needs a name.' } });
  return name;
};

/** Recipes or articles of a folder, in its order. */
const itemsOf = ({ world }: Call, { kind, items }: Pick<Folder, 'kind' | 'items'>) => {
  const shelf = kind === 'article' ? articles(world) : recipes(world);
  // Keeps the order of the ids and drops those without a record: for 12, 99 and 15 with no item
  // 99, the items 12 and 15 remain.
  return items.flatMap((id) => shelf.find((item) => item.id === id) ?? []);
};

/**
 * Recipes and articles are told apart by the field "needs", so articles must not gain a field of
 * that name.
 */
const shown = (call: Call, items: ReturnType<typeof itemsOf>) =>
  items.map((item) => ('needs' in item ? recipeItem(call, item) : articleItem(call, item)));

/**
 * The id comes from the query as text and the folder holds numbers, hence the conversion before
 * the search.
 */
const isFlagged = ({ items }: Folder, item: string) => (items.includes(Number(item)) ? 'True' : 'False');

/** The folders of saved recipes and articles. Saving and removing are flags. */
export const folders: Routes = {
  'GET /content/api/en/collection/:kind/all': (call) => {
    const item = call.query.get('entity_id');
    return foldersOf(call, signedIn(call), kindOf(call.params.kind)).map((folder) => ({
      collection_id: folder.id,
      collection_name: folder.name,
      count: folder.items.length,
      thumbnail: picture(itemsOf(call, folder)[0]?.picture ?? 'open-file-folder').absolute_url,
      ...(item && { is_flagged: isFlagged(folder, item) }),
    }));
  },
  'POST /content/api/en/collection/:kind': (call) => {
    const folder = addFolder(call, signedIn(call), kindOf(call.params.kind), checkName(call));
    return { status: 1, data: { collection_id: folder.id, collection_name: folder.name } };
  },
  'PATCH /content/api/en/collection/:kind/:id': (call) => {
    // The folder is looked up before the name is checked, and a refusal by either leaves the old
    // name in place.
    ownFolder(call).name = checkName(call);
    return { status: 1 };
  },
  'DELETE /content/api/en/collection/:kind/:id': (call) => {
    // indexOf compares objects, so ownFolder has to give the stored folder and not a copy; with a
    // copy the index would be -1 and the last folder would go.
    all(call.world).splice(all(call.world).indexOf(ownFolder(call)), 1);
    return { status: 1 };
  },
  'GET /content/api/en/collection/detail/:id': (call) => {
    const folder = ownFolder(call);
    const items = itemsOf(call, folder);
    if (call.query.get('sort_by') === 'vote_average') {
      // Highest rating first. Articles have no stars, compare as equal and keep their order. The
      // array from itemsOf is new, so the folder's own order is not touched.
      items.sort((one, other) => ('stars' in one && 'stars' in other ? other.stars - one.stars : 0));
    }
    const { results, pager } = page(items, call.query);
    const collection = { collection_id: folder.id, name: folder.name, count: folder.items.length };
    return { results: { collection, recipe: shown(call, results) }, pager };
  },
  'GET /content/api/en/search/my-collection': (call) => {
    const kind = kindOf(call.query.get('type'));
    // The set makes an item that lies in several folders appear once, at the place where it came
    // first.
    const ids = new Set(foldersOf(call, signedIn(call), kind).flatMap(({ items }) => items));
    const items = itemsOf(call, { kind, items: [...ids] });
    const { results, pager } = page(
      items.filter(({ title }) => hasWords(title, call.query.get('word'))),
      call.query,
    );
    return { results: shown(call, results), pager };
  },
};
