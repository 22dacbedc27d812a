import type { ResourceType } from './content';
import type { EntityId } from './paging';
import type { RecipeFilterGroup } from './recipes';

/** What a search for recipes or articles asks: every field goes into the query. */
export interface ResourceQuery {
  type: ResourceType;
  items_per_page?: number;
  word?: string;
  /** The list was opened from a search. */
  goFrom?: 'recipeSearch';
  /** Which group of the filter a category's list offers. */
  cat_filter_mapping?: string;
  /** Whose recipes: "tav", "community" or "chef". */
  role1?: string;
  sort_by?: string;
  sort_order?: string;
  /** Terms by their field and place: `field_tags[0]`. */
  [filter: string]: EntityId | undefined;
}

/** A list of recipes or articles. */
export interface RecipesAllParams {
  name?: string;
  /** The whole list, behind "See more". */
  isRecipesMore?: boolean;
  isArticles?: boolean;
  req?: ResourceQuery;
}

export interface ResourceDetailParams {
  data: { entity_id: EntityId; isMyUploadedResouce?: boolean };
}

export interface FilterRecipesParams {
  data: RecipeFilterGroup[];
  /** The same groups without any choice. */
  dataOrigin: RecipeFilterGroup[];
  hasSelected: boolean;
  /** A term that is chosen from the start. */
  defaultFilter?: EntityId;
  /** Gets nothing when no term is chosen. */
  onUpdateFilter: (groups: RecipeFilterGroup[] | null) => void;
}

export interface SavedFolderParams {
  folderId: EntityId;
  folderName: string;
}
