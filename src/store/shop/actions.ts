/*
 * Declares the actions of the shop: its tab, categories and brands, search, product pages, cart
 * and reviews. By convention a Request action asks a worker for something and the matching Success
 * action carries the result to the reducer. Requests that take a callback can answer the caller
 * directly instead of going through the state. The type strings identify the actions at run time
 * and do not always follow the constant's name, so search for both when tracing one.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ReviewRecord } from '@/foundation/records/content';
import type { AdBannerRecord } from '@/foundation/records/media';
import type { EntityId, LoadingFlags } from '@/foundation/records/paging';
import type {
  CartInfo,
  MerchantBrandGroup,
  PartnerStore,
  Product,
  ProductBrand,
  ShopCarouselItem,
  ShopCategory,
  StoreBrands,
} from '@/foundation/records/shop';

import type { ReviewPage, ReviewQuery } from '../recipes/types';
import type * as payloads from './types';

// The shop tab.
export const getFullShopListRequest = createAction('GET_FULL_SHOP_LIST_REQUEST');
/**
 * The payload replaces the held topBanners as a whole.
 */
export const getShippingTopBannersSuccess = createAction<ShopCarouselItem[]>('GET_PRODUCT_TOP_BANNERS_SUCCESS');
export const getMerchantBrandsRequest = createAction('GET_MERCHANT_BRANDS_REQUEST');
/**
 * Groups of brands, held in the shop tab's merchantBrands.
 */
export const getMerchantBrandsSuccess = createAction<MerchantBrandGroup[]>('GET_MERCHANT_BRANDS_SUCCESS');
/**
 * Written to two places in the state, the partner store data and the shop tab, so that both show
 * the same list.
 */
export const getPartnerStoresSuccess = createAction<PartnerStore[]>('GET_PARTNER_STORES_SUCCESS');
/**
 * The reducer uses the first two banners, one for each slot. An undefined payload empties both
 * slots.
 */
export const getProductAdBannerSuccess = createAction<AdBannerRecord[] | undefined>('GET_PRODUCT_ADBANNER_SUCCESS');
/**
 * The payload is unknown, so whoever reads it has to narrow the type first.
 */
export const getShopListAdBannerSuccess = createAction<unknown>('GET_SHOP_LIST_AD_BANNER_SUCCESS');
export const getProductsTrendingSuccess = createAction<Product[]>('GET_PRODUCTS_TRENDING_SUCCESS');
export const getProductsFeaturedSuccess = createAction<Product[]>('GET_PRODUCTS_FEATURED_SUCCESS');
/**
 * Held under the key new in the shop tab.
 */
export const getProductsNewSuccess = createAction<Product[]>('GET_PRODUCTS_NEW_SUCCESS');
export const getAllProductRequest = createAction<payloads.AllProductsPayload>('GET_ALL_PRODUCT_REQUEST');
/**
 * Replaces allProduct rather than adding to it, so a payload with one page of products would drop
 * those before it.
 */
export const getAllProductSuccess = createAction<Product[]>('GET_ALL_PRODUCT_SUCCESS');

// Categories and brands.
export const getProductCategoriesRequest = createAction('GET_PRODUCT_CATEGORIES_REQUEST');
/**
 * Updates both the categories of the slice and those of the shop tab.
 */
export const getProductCategoriesSuccess = createAction<ShopCategory[]>('GET_PRODUCT_CATEGORIES_SUCCESS');
/** The brands of one store, or all. */
export const getProductBrandsRequest = createAction<{ storeId?: EntityId } | undefined>('GET_PRODUCT_BRANDS_REQUEST');
/**
 * Fills the brands of the shop tab. The brands of a single store go through the action below and
 * are held apart.
 */
export const getProductBrandsSuccess = createAction<ProductBrand[]>('GET_PRODUCT_BRANDS_SUCCESS');
/**
 * Carries one store's brands together with its store_id: an entry with that id is replaced,
 * otherwise the payload is added at the end.
 */
export const getProductBrandByStoreSuccess = createAction<StoreBrands>('GET_BRAND_BY_STORE_SUCCESS');
/** Forgets the brands of every store: the next run asks for them again. */
export const clearStoreData = createAction('CLEAR_STORE_DATA');
/**
 * Pages of a category and, below, of a brand have no Success action of their own here; the payload
 * types say how the products are handed back.
 */
export const getProductByCategory = createAction<payloads.CategoryPagePayload>('GET_PRODUCT_BY_CATEGORY');
/**
 * Its type string reads BY_BRAND, unlike the name of the constant.
 */
export const getProductBrandDetailRequest = createAction<payloads.BrandPagePayload>('GET_PRODUCT_BY_BRAND_REQUEST');
export const getAllCategoriesProductRequest = createAction<unknown>('GET_ALL_CATEGORIES_PRODUCT_REQUEST');
/**
 * Untyped like its request, so the compiler does not check what is sent against what is read.
 */
export const getAllCategoriesProductSuccess = createAction<unknown>('GET_ALL_CATEGORIES_PRODUCT_SUCCESS');
export const getAllBrandsProductRequest = createAction<unknown>('GET_ALL_BRANDS_PRODUCT_REQUEST');
export const getAllBrandsProductSuccess = createAction<unknown>('GET_ALL_BRANDS_PRODUCT_SUCCESS');

// Search and its history.
export const searchProductRequest = createAction<payloads.ProductSearchPayload>('SEARCH_PRODUCT_REQUEST');
export const getCateBrandFilterRequest = createAction<payloads.ProductFilterPayload>(
  'GET_CATE_OR_BRAND_FILTER_REQUEST',
);
/**
 * Carries no payload, as the slice holds a single product history; recipe search needs a flag to
 * choose between two.
 */
export const getProductHistoriesKeywordSearch = createAction('GET_HISTORIES_PRODUCT_KEYWORD_SEARCH_REQUEST');
/**
 * The payload becomes the history shown. Null is allowed, so readers must cope with a history that
 * is not a list.
 */
export const getProductHistoriesKeywordSearchSuccess = createAction<string[] | null>(
  'GET_HISTORIES_PRODUCT_KEYWORD_SEARCH_SUCCESS',
);
/**
 * The payload is the bare keyword, not an object as in the recipe search.
 */
export const updateProductHistoriesKeywordSearch = createAction<string>(
  'UPDATE_HISTORIES_PRODUCT_KEYWORD_SEARCH_REQUEST',
);
export const deleteProductHistoriesKeywordSearch = createAction<string>(
  'DELETE_HISTORIES_PRODUCT_KEYWORD_SEARCH_REQUEST',
);
export const addProductHistoriesKeywordSearch = createAction<string>('ADD_HISTORIES_PRODUCT_KEYWORD_SEARCH_REQUEST');

// The product page and favourites.
export const getProductDetailRequest = createAction<payloads.ProductDetailPayload>('GET_PRODUCT_DETAIL_REQUEST');
/**
 * Related products are asked for apart from the product's detail, so either can arrive or fail
 * without the other.
 */
export const getProductMayAlsoLikeRequest = createAction<payloads.RelatedProductsPayload>(
  'GET_PRODUCT_MAY_ALSO_LIKE_REQUEST',
);
export const getProductRecipeRelatedProductRequest = createAction<payloads.ProductRecipesPayload>(
  'GET_PRODUCT_RECIPE_RELATED_PRODUCT_REQUEST',
);
/**
 * Adding and removing share one payload type, so the action itself tells which of the two is
 * meant.
 */
export const addProductFavoriteRequest = createAction<payloads.ProductFavoritePayload>('ADD_PRODUCT_FAVORITE_REQUEST');
export const removeProductFavoriteRequest = createAction<payloads.ProductFavoritePayload>(
  'REMOVE_PRODUCT_FAVORITE_REQUEST',
);
/** A product changed: every list that shows it takes the new copy over. */
export const producNeedUpdate = createAction<Product>('PRODUCT_NEED_UPDATE');

// The cart.
export const getTokenCartGuestRequest = createAction<{ callback?: (done: boolean) => void } | undefined>(
  'GET_TOKEN_CART_GUEST_REQUEST',
);
/**
 * Carries the token of the guest's cart; it is sent only when the request for it succeeded.
 */
export const getTokenCartGuestSuccess = createAction<string>('GET_TOKEN_CART_GUEST_SUCCESS');
/**
 * A failure is swallowed by the worker, so the dispatcher hears nothing and the count stays as it
 * was.
 */
export const getCartInfoRequest = createAction('GET_CART_INFO_REQUEST');
/**
 * The type allows undefined, but the cart worker sends this only when it has received a cart.
 */
export const getCartInfoSuccess = createAction<CartInfo | undefined>('GET_CART_INFO_SUCCESS');
/**
 * Adds through the payload; the action below changes the count by a difference and does not set
 * it.
 */
export const addToCartRequest = createAction<payloads.AddToCartPayload>('ADD_TO_CART_REQUEST');
/** How many items came (or, below 0, went). */
export const updateQuanlityProductInCart = createAction<number>('UPDATE_QUANLITY_PRODUCT_IN_CART');

// Reviews.
export const productReviewsDataStateChanged = createAction<Partial<LoadingFlags> | undefined>(
  'PRODUCT_REVIEWS_DATA_STATE_CHANGED',
);
/**
 * A page of reviews with its page number, page size and total. The reducer merges it into the held
 * list by these numbers, so they should describe the page that is sent.
 */
export const productReviewsListUpdated = createAction<ReviewPage>('PRODUCT_REVIEWS_LIST_UPDATED');
/**
 * Replaces the held review with the same ex_entity_id, or adds the review at the end when there is
 * none.
 */
export const productReviewsItemUpdated = createAction<ReviewRecord>('PRODUCT_REVIEWS_ITEM_UPDATED');
/**
 * Sets the error of the slice. A later change of the loading state clears it, so send this after
 * that change, not before.
 */
export const productReviewsHasProblem = createAction<unknown>('PRODUCT_REVIEWS_HAS_PROBLEM');
/**
 * Starting a list and loading more take the same query, page number included; the action tells the
 * worker which of the two is meant.
 */
export const productReviewsStartLoadList = createAction<ReviewQuery>('PRODUCT_REVIEWS_START_LOAD_LIST');
export const productReviewsLoadMore = createAction<ReviewQuery>('PRODUCT_REVIEWS_LOAD_MORE');
export const productReviewsPostNew = createAction<payloads.NewProductReviewPayload>('PRODUCT_REVIEWS_POST_NEW');
/**
 * Takes the whole review and not just its id, so a worker has its present count and mark at hand.
 */
export const productReviewsLiekReview = createAction<ReviewRecord>('PRODUCT_REVIEWS_LIKE_REVIEW');
export const productReviewsUnLiekReview = createAction<ReviewRecord>('PRODUCT_REVIEWS_UNLIKE_REVIEW');
