/*
 * Asks the shop service for products: shelves, categories, brands, single products, search,
 * favourites and suggestions for mentions. Each call builds a path or a query, sends it through
 * `EcomApi` and shapes the answer with a helper that fits it: a plain list, a page or a single
 * record. Searches and favourites share the paging of `pageQuery`, so both start at page 0 with
 * the default size.
 */
import type { EntityId } from '@/foundation/records/paging';
import type { Product, ProductSectionsPage } from '@/foundation/records/shop';

import { toList, toPage, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { EcomApi } from './clients';
import { indexed, pathOf, type Query } from './http/addresses';
import { type PageRequest, pageQuery } from './pageQuery';

interface ProductSearch extends PageRequest {
  keySearch?: string;
  filterCategory?: EntityId[];
  filterBrand?: EntityId[];
  filterStore?: EntityId[];
  sortBy?: string;
  sortOrder?: string;
  otherParams?: Query;
}

/**
 * The trending, featured and new shelves differ in their path alone; a change here reaches all
 * three.
 */
const getSelected = (path: string, storeId?: EntityId) => EcomApi.get(path, { store: storeId }).then(toList<Product>);

/** The shelves of the shop. */
export const productRequests = {
  // All stores, or one.
  getTrendingProductsRequest: (storeId?: EntityId) => getSelected(ApiEndPoint.getProductsTrending, storeId),
  getFeaturedProductsRequest: (storeId?: EntityId) => getSelected(ApiEndPoint.getProductsFeatured, storeId),
  getNewProductsRequest: (storeId?: EntityId) => getSelected(ApiEndPoint.getProductsNew, storeId),

  // Sends the page number without a page size, unlike the calls that use `pageQuery`.
  getAllProduct: (page: number) => EcomApi.get(ApiEndPoint.getAllProduct, { page }).then(toPage<Product>),
  // A category, like a brand below, answers with one record of sections, not with a page of
  // products.
  getProductByCategory: (id: EntityId) =>
    EcomApi.get(pathOf(ApiEndPoint.getProductByCategory, { id })).then(toRecord<ProductSectionsPage>),
  getProductByBrand: (id: EntityId) =>
    EcomApi.get(pathOf(ApiEndPoint.getProductByBrand, { id })).then(toRecord<ProductSectionsPage>),

  getProductDetail: (id: EntityId) => EcomApi.get(pathOf(ApiEndPoint.getProductDetail, { id })).then(toRecord<Product>),
  // An empty answer, null or undefined, becomes an empty list before `toList` sees it.
  getProductMayalsoLike: (id: EntityId) =>
    EcomApi.get(pathOf(ApiEndPoint.getProductMayalsoLike, { id })).then((body) => toList<Product>(body ?? [])),

  /** What a category or a brand can be narrowed by. */
  getCateBrandFilterRequest: (type: 'product_category' | 'product_brand', id: EntityId) =>
    EcomApi.get(pathOf(ApiEndPoint.getCateBrandFilter, { type, id })).then(
      toRecord<Partial<Record<'product_category' | 'product_brand', { tid: EntityId; name: string }[]>>>,
    ),
  // The order of the spreads matters: `otherParams` comes last, so a `sort_by` in it replaces the
  // one from `sortBy`. What is left in `page` after the named fields is the paging; `{ keySearch:
  // 'rice', page: 2 }` asks for page 2 at the default size, sorted by 'sort_relevance'. That
  // default steps in for an undefined `sortBy`, not for an empty one.
  searchProductRequest: ({
    keySearch,
    filterCategory,
    filterBrand,
    filterStore,
    sortBy = 'sort_relevance',
    sortOrder,
    otherParams,
    ...page
  }: ProductSearch) =>
    EcomApi.get(ApiEndPoint.searchProducts, {
      word: keySearch,
      ...pageQuery(page),
      sort_by: sortBy,
      sort_order: sortOrder,
      ...indexed('field_product_category', filterCategory),
      ...indexed('field_product_brand', filterBrand),
      ...indexed('store', filterStore),
      ...otherParams,
    }).then(toPage<Product>),

  // The descending order is sent even when `sortBy` is left out.
  getListListFavoriteProductRequest: ({
    sortBy,
    sortOrder = 'DESC',
    ...page
  }: PageRequest & { sortBy?: string; sortOrder?: string }) =>
    EcomApi.get(ApiEndPoint.getMyFavoriteProduct, {
      ...pageQuery(page),
      sort_by: sortBy,
      sort_order: sortOrder,
    }).then(toPage<Product>),

  // To mention, by what was typed.
  getProductMentionSuggestion: (key: string) =>
    EcomApi.get(ApiEndPoint.getProductMentionSuggestions, { title: key }).then(
      toList<{ product_id?: EntityId; title?: string }>,
    ),
  // Brands are looked up by `name` and come back with `tid`, where products use `title` and
  // `product_id`; the two kinds of suggestion cannot be read alike.
  getBrandMentionSuggestion: (key: string) =>
    EcomApi.get(ApiEndPoint.getBrandMentionSuggestions, { name: key }).then(
      toList<{ tid?: EntityId; name?: string; field_icon?: string }>,
    ),
};
