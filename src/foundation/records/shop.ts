import type { AdBannerRecord, MediaRecord } from './media';
import type { EntityId } from './paging';

// Text flags hold "true" or "false"; counts and prices come as numbers or as their digits.

export interface ProductVariant {
  /** The id that goes into the cart. */
  commerce_entity_id: EntityId;
  sku?: string;
  price?: number | string;
  field_pd_variant_original_price?: number | string;
  /** The variation's own discount, as "20%". */
  product_variation_discount?: string;
  field_campaign_pricing?: {
    type?: string;
    price?: number | string;
    original_price?: number | string;
    discount?: string;
  };
  /** With `data`, the variation is sold under the employee offer. */
  employee_pricing?: { data?: unknown };
  field_tagging?: { data?: { percent_decrease?: string } };
  field_pd_variant_item_variant?: number | string;
  field_pd_variant_item_unit?: { name?: string };
  /** The most that one order may hold. */
  field_pd_variant_quantity?: number | string;
  product_variation_out_of_stock?: string;
  field_pd_variant_items_sold?: number | string;
}

/** A picture or a video of the product page. */
export interface ProductMediaItem {
  field_media_image_1?: { absolute_url?: string };
  field_media_video_file_1?: { absolute_url?: string };
}

/** The store of a product, in short form. */
export interface ProductStore {
  id?: EntityId;
  store_id?: EntityId;
  name?: string;
  title?: string;
  field_store_avatar?: string;
  field_store_description?: string;
  follow_store?: number | string;
  is_follow?: boolean;
}

export interface Product {
  commerce_entity_id: EntityId;
  title: string;
  entity_alias?: string;
  body?: string;
  field_product_delivery_info?: string;
  field_thumbnail?: MediaRecord;
  field_product_media?: ProductMediaItem[];
  field_product_brand?: string;
  field_product_category?: string;
  field_product_sku?: string;
  field_five_start_rating?: {
    rate?: {
      vote_average?: number | string;
      vote_count?: number | string;
      vote_sum?: number | string;
      star_statistic?: unknown;
    };
  };
  product_favorite?: string;
  store_field_data?: ProductStore[];
  /** The first one is shown first; its price is the card's. */
  variations?: ProductVariant[];
}

export interface PartnerStore {
  store_id: EntityId;
  name?: string;
  title?: string;
  field_store_thumbnail?: { absolute_url?: string };
  field_store_avatar?: { absolute_url?: string };
  /** Drawn over the pictures of the store's products. */
  field_store_frame_image?: { absolute_url?: string };
  field_store_description?: string;
  field_store_evaluate?: number | string;
  field_store_carousel?: unknown[];
  field_store_ad_banner?: AdBannerRecord[];
  count_product?: number | string;
  follow_store?: number | string;
  /** Seconds since 1970. */
  join_timestamp?: number | string;
  is_follow?: boolean;
}

export interface ShopCategory {
  tid: EntityId;
  name: string;
  /** "", "0" or nothing for a top-level category. */
  parent?: EntityId;
  /** Above 0 for a category that holds products. */
  is_product_category?: number | string;
  field_is_show_home_page?: string;
  field_icon?: string;
}

export interface ProductBrand {
  tid: EntityId;
  name: string;
  description?: string;
  carousel_items?: MediaRecord[];
  field_icon?: string;
}

/** A category or brand as an icon that leads to its page, or out of the app. */
export interface BrandTile extends Pick<ProductBrand, 'tid' | 'name' | 'field_icon'> {
  externalLink?: string;
}

/** The brands of one partner store. */
export interface StoreBrands {
  store_id: EntityId;
  brands: ProductBrand[];
}

export interface ProductSection {
  tid: EntityId;
  name: string;
  products: Product[];
}

/** The page of a category or of a brand. */
export interface ProductSectionsPage {
  result?: ProductSection[];
  category?: { tid?: EntityId };
  brand?: ProductBrand;
}

export interface MerchantBrand {
  field_p_pl_logo?: { absolute_url?: string };
  field_p_pl_website_url?: { uri?: string };
}

/** Only the first group of the list is read. */
export interface MerchantBrandGroup {
  field_n_pl_partners?: MerchantBrand[];
}

export interface ShopCarouselItem {
  field_ci_image_mobile?: MediaRecord;
  /** Shown when there is no picture for phones. */
  field_image?: MediaRecord;
}

export interface CarouselRecord<Item = unknown> {
  title?: string;
  field_type?: string;
  entity_id?: EntityId;
  created_timestamp?: string;
  field_carousel_items?: Item[];
}

export interface CartOrderItem {
  quantity?: number | string;
  purchased_entity?: { commerce_entity_id?: EntityId };
  /** In the answer to an addition only: whether the employee offer was applied, and to how many. */
  stock_info?: { is_sale?: boolean; stock_quantity?: number | string };
}

/** The carts of the member or guest. */
export type CartInfo = { order_items?: CartOrderItem[] }[];

export interface AddToCartItem {
  purchased_entity_type: 'commerce_product_variation';
  purchased_entity_id: EntityId;
  quantity: number;
  /** The recipe from whose ingredients the product was added. */
  field_reward_recipe_id?: EntityId;
}
