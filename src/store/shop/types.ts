import type { ReviewRecord } from '@/foundation/records/content';
import type { AdBannerRecord } from '@/foundation/records/media';
import type { EntityId, PagedListState, PageInfo, SliceError } from '@/foundation/records/paging';
import type { RecipeItem } from '@/foundation/records/recipes';
import type {
  MerchantBrandGroup,
  PartnerStore,
  Product,
  ProductBrand,
  ProductSection,
  ShopCarouselItem,
  ShopCategory,
  StoreBrands,
} from '@/foundation/records/shop';

import type { FlagCallback, RequestCallback } from '../RequestCallback';

/** The sections of the shop tab, each under the name that the tab gives it. */
export interface ShopList {
  topBanners?: ShopCarouselItem[];
  merchantBrands?: MerchantBrandGroup[];
  partnerStore?: PartnerStore[];
  categories?: ShopCategory[];
  brands?: ProductBrand[];
  adBanner1?: AdBannerRecord;
  adBanner2?: AdBannerRecord;
  trending?: Product[];
  featured?: Product[];
  new?: Product[];
  allProduct?: Product[];
}

export interface PartnerStoreData {
  partnerStoreList?: PartnerStore[];
  storesBrandList?: StoreBrands[];
}

export interface ShopState {
  shopList: ShopList;
  partnerStoreData: PartnerStoreData;
  /** Newest first; null when none was stored. */
  historiesSearch: string[] | null;
  categories: ShopCategory[];
  productReview: PagedListState & { lstReview: ReviewRecord[] };
  error?: SliceError<unknown>;
  /** The product whose favourite mark changed last: lists that show it take it over. */
  itemNeedUpdate?: Product;
}

export interface AllProductsPayload {
  currentPage: number;
  callBack?: (page: PageInfo) => void;
}

/** The sections of a category or brand page, that category or brand, and the page's ad banner. */
type SectionsCallback<Owner> = (sections: ProductSection[], owner?: Owner, adBanner?: AdBannerRecord) => void;

export interface CategoryPagePayload {
  cateId: EntityId;
  callback: SectionsCallback<{ tid?: EntityId }>;
}

export interface BrandPagePayload {
  brandId: EntityId;
  callback: SectionsCallback<ProductBrand>;
}

/** Every field but the callback goes into the query. */
export interface ProductSearchPayload {
  callback: (products: Product[], total: number, hasMore: boolean) => void;
  [query: string]: unknown;
}

export interface ProductFilterPayload {
  /** "cate" for a category, anything else for a brand. */
  screenType: string;
  tid: EntityId;
  callback: (groups: unknown) => void;
}

export interface ProductFavoritePayload {
  data: Product;
  callback: RequestCallback<Product>;
}

export interface ProductDetailPayload {
  productId: EntityId;
  callback: (product: Product) => void;
}

export interface RelatedProductsPayload {
  productId: EntityId;
  callback: RequestCallback<Product[]>;
}

export interface ProductRecipesPayload {
  productId: EntityId;
  callback: RequestCallback<RecipeItem[]>;
}

export interface AddToCartPayload {
  /** The variation. */
  entity_id: EntityId;
  quantity: number;
  /** The variation is sold under the employee offer. */
  hasSpecialOffer?: boolean;
  recipeId?: EntityId;
  callback: FlagCallback;
}

export interface NewProductReviewPayload {
  product_id: EntityId;
  vote: number;
  content: string;
  files: { uri: string; type: string }[];
}
