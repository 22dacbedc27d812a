import type { ContentCounting, ContentItem } from './content';
import type { MediaRecord, VideoRecord } from './media';
import type { EntityId } from './paging';

export interface RecipeItem extends ContentItem {
  field_thumbnail?: MediaRecord;
  field_re_video?: VideoRecord;
  field_five_start_rating?: { vote_average?: number | string; vote_count?: number | string };
  count_user_review?: { num_of_reviewer?: number | string };
}

/** A recipe with the plain fields that cards read. */
export interface ListedRecipe extends RecipeItem {
  image?: string;
  rating?: number | string;
  author?: string;
  total_comment?: number | string;
  created?: string;
}

/** One product offered for an ingredient. The first entry of a list describes the ingredient itself. */
export interface RecipeIngredientEntry {
  general_name?: string;
  weight?: number | string;
  unit?: string;
  product_id?: EntityId;
  variation_id?: EntityId;
  /** The product that the author linked, and its name. */
  origin_product_id?: EntityId;
  name?: string;
}

export interface RecipeDirection {
  field_p_d_description?: string;
  field_p_d_media?: MediaRecord[];
}

export interface RecipeDetail extends RecipeItem {
  recipe_cooked?: { is_cooked?: number | string };
  content_liked?: { is_liked?: number | string };
  counting?: ContentCounting;
  field_cooking_level?: { name?: string };
  /** The servings that the amounts are written for. */
  field_n_r_serving?: number | string;
  field_n_r_prep_time?: string;
  field_n_r_cook_time?: string;
  field_n_r_ingredients?: Record<string, RecipeIngredientEntry[]>;
  field_directions?: RecipeDirection[];
  field_special_tags?: { entity_id?: EntityId; name?: string }[];
}

export interface RecipeCategory {
  entity_id: EntityId;
  name: string;
  field_thumbnail?: MediaRecord;
  field_icon?: MediaRecord;
  /** The `bundle` of the filter group that the category's list offers. */
  field_mapping_options?: string;
}

export interface FilterTerm {
  tid: EntityId;
  label: string;
  selected?: boolean;
}

/** One group of the recipe filter, as the server sends it. */
export interface RecipeFilterGroup {
  bundle: string;
  label: string;
  type?: string;
  item?: FilterTerm[];
  /** Its place in the server's list, from 0. */
  index?: number;
  /** For a group without terms. */
  selected?: boolean;
}
