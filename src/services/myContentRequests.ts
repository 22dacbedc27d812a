/*
 * Offers the requests with which members create, edit, list and search their recipes and articles
 * and upload media for them. `requestsFor` builds the common part from a type and its paths, and
 * the two exported records add their uploads. Each request goes through `CmsApi`, then a reader
 * shapes the body for the caller; when the request fails, the error passes the reader by. Nothing
 * is kept between calls.
 */
import type { ArticleDetail, ArticleItem } from '@/foundation/records/articles';
import type { ResourceType } from '@/foundation/records/content';
import type { UploadedResourceItem } from '@/foundation/records/myContent';
import type { EntityId, ListPager } from '@/foundation/records/paging';
import type { RecipeDetail, RecipeItem } from '@/foundation/records/recipes';

import { toDone, toFileId, toFirst, toPage, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi } from './clients';
import { pathOf } from './http/addresses';
import type { UploadItem } from './http/createClient';
import { type PageRequest, pageQuery } from './pageQuery';

interface SortedPage extends PageRequest {
  sortBy?: string;
  sortOrder?: string;
}

/** What the sheet after a new item says. */
interface CreatedItem {
  response_pop_up_message?: { response_title?: string; response_content?: string };
}

/** A page of a folder, which names the folder too; the items have this key for both kinds. */
interface FolderPage<Item> {
  results?: { collection?: { name?: string }; recipe?: Item[] };
  pager?: Partial<ListPager>;
}

interface Paths {
  create: string;
  /**
   * Only `{id}` is filled in here; the client supplies the language when it writes the address.
   */
  item: 'api/{lang}/my-recipe/{id}' | 'api/{lang}/my-article/{id}';
  uploaded: string;
  suggestions: string;
}

/** The requests that recipes and articles have in common. */
const requestsFor = <Item, Detail extends object>(type: ResourceType, paths: Paths) => ({
  create: (fields: object) => CmsApi.post(paths.create, fields).then(toRecord<CreatedItem>),
  edit: (id: EntityId, fields: object) => CmsApi.patch(pathOf(paths.item, { id }), fields).then(toDone),
  getDetail: (id: EntityId) => CmsApi.get(pathOf(paths.item, { id })).then(toFirst<Detail>),

  getSaved: (folderId: EntityId, { sortBy, sortOrder = 'DESC', ...page }: SortedPage = {}) => {
    // Without `sortBy` the address has no `sort_by`, since undefined values are left out, but it
    // still carries `sort_order=DESC`.
    const query = { type, ...pageQuery(page), sort_by: sortBy, sort_order: sortOrder };
    return CmsApi.get(pathOf(ApiEndPoint.getMyFolderDetail, { id: folderId }), query).then(toRecord<FolderPage<Item>>);
  },
  /** Those in one state of moderation, or all. Only recipes can be sorted. */
  getUploaded: ({ state, sortBy, sortOrder = 'DESC', ...page }: SortedPage & { state?: string } = {}) => {
    // For articles a given order is dropped without an error.
    const order = type === 'recipe' ? { sort_by: sortBy, sort_order: sortOrder } : {};
    // An empty state becomes undefined and so leaves the address, which asks for all states.
    const query = { ...pageQuery(page), state: state || undefined, ...order };
    return CmsApi.get(paths.uploaded, query).then(toPage<UploadedResourceItem>);
  },
  /** What could fill an empty folder. */
  getSuggestions: (request?: PageRequest) => {
    // This service spells the page size with a capital letter, so the two values are passed on by
    // hand instead of spread.
    const { items_per_page, page } = pageQuery(request);
    return CmsApi.get(paths.suggestions, { Items_per_page: items_per_page, page }).then(toPage<Item>);
  },

  // Both searches cover recipes and articles under one address; `type` comes last so that it holds
  // whatever the page adds.
  searchSaved: (word: string, page?: PageRequest) =>
    CmsApi.get(ApiEndPoint.searchInMyCollection, { word, ...pageQuery(page), type }).then(toPage<Item>),
  searchUploaded: (word: string, page?: PageRequest) =>
    CmsApi.get(ApiEndPoint.searchInMyContent, { word, ...pageQuery(page), type }).then(toPage<UploadedResourceItem>),
});

interface UploadedFile {
  fid: EntityId;
  absolute_url?: string;
}

/**
 * Here the fields lie at the top of the answer, not under `media`.
 */
const toFile = (body: unknown): UploadedFile => ({
  fid: toFileId(body),
  absolute_url: toRecord<{ absolute_url?: string }>(body).absolute_url,
});

/** Pictures of recipes and videos of articles become media of their own. */
const toMedia = (body: unknown): UploadedFile => {
  // The inner call takes `media` out, the outer one reads it as a record. `{ media: { id: 9,
  // absolute: 'x' } }` becomes `{ fid: 9, absolute_url: 'x' }`, the same shape that `toFile`
  // gives.
  const media = toRecord<{ id: EntityId; absolute?: string }>(toRecord<{ media?: unknown }>(body).media);
  return { fid: media.id, absolute_url: media.absolute };
};

export const myRecipeRequests = {
  ...requestsFor<RecipeItem, RecipeDetail>('recipe', {
    create: ApiEndPoint.createNewRecipe,
    item: ApiEndPoint.getMyRecipeDetail,
    uploaded: ApiEndPoint.getMyUploadedRecipes,
    suggestions: ApiEndPoint.getSuggestionRecipes,
  }),
  // The reader must match the address: a recipe's thumbnail comes back as media, an article's as a
  // plain file.
  uploadThumbnail: (file: UploadItem) => CmsApi.uploadMedia(ApiEndPoint.uploadRecipeThumbnail, file).then(toMedia),
  /** A photo or video of one step. */
  uploadMediaFile: (file: UploadItem) => CmsApi.uploadMedia(ApiEndPoint.uploadRecipeMediaFile, file).then(toFile),
};

/**
 * The type 'article' also switches off sorting in `getUploaded`.
 */
export const myArticleRequests = {
  ...requestsFor<ArticleItem, ArticleDetail>('article', {
    create: ApiEndPoint.createNewArticle,
    item: ApiEndPoint.getMyArticleDetail,
    uploaded: ApiEndPoint.getMyUploadedArticles,
    suggestions: ApiEndPoint.getSuggestionArticles,
  }),
  uploadThumbnail: (file: UploadItem) => CmsApi.uploadMedia(ApiEndPoint.uploadArticleThumbnail, file).then(toFile),
  // Read with `toMedia`, unlike the thumbnail above, so `fid` holds the id of the media here.
  uploadVideo: (file: UploadItem) => CmsApi.uploadMedia(ApiEndPoint.uploadArticleVideo, file).then(toMedia),
};
