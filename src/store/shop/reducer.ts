/*
 * Holds the shop's part of the state: the sections of the shop tab, partner stores with their
 * brands, the search history, product reviews and the last changed product. Most cases replace a
 * field with the payload, while store brands and reviews are merged by id. The cases edit a draft,
 * so assigning to it is allowed and untouched parts keep their identity. A cache reset returns a
 * new state instead, keeping the categories, the brands and the error and dropping all else.
 */
import { createReducer } from '@reduxjs/toolkit';

import { processListData, sameId } from '@/foundation/helpers/lists';

import { resetAllCachingData } from '../app/actions';
import { emptyPagedList, loadingFlags, replaceItem } from '../pagedList';
import * as actions from './actions';
import type { ShopState } from './types';

/**
 * Spread again on a cache reset, so a field added here is reset by itself unless that case names
 * it.
 */
const initialState: ShopState = {
  shopList: {},
  partnerStoreData: {},
  historiesSearch: [],
  categories: [],
  productReview: { ...emptyPagedList, lstReview: [] },
  error: undefined,
  itemNeedUpdate: undefined,
};

export const shopReducer = createReducer(initialState, (builder) =>
  builder
    // The shop tab.
    .addCase(actions.getShippingTopBannersSuccess, ({ shopList }, { payload }) => {
      shopList.topBanners = payload;
    })
    .addCase(actions.getMerchantBrandsSuccess, ({ shopList }, { payload }) => {
      shopList.merchantBrands = payload;
    })
    .addCase(actions.getProductAdBannerSuccess, ({ shopList }, { payload }) => {
      // Takes the first two banners. With one, adBanner2 becomes undefined; with no payload, both
      // do, so no old banner stays.
      [shopList.adBanner1, shopList.adBanner2] = payload ?? [];
    })
    .addCase(actions.getProductsTrendingSuccess, ({ shopList }, { payload }) => {
      shopList.trending = payload;
    })
    .addCase(actions.getProductsFeaturedSuccess, ({ shopList }, { payload }) => {
      shopList.featured = payload;
    })
    .addCase(actions.getProductsNewSuccess, ({ shopList }, { payload }) => {
      shopList.new = payload;
    })
    .addCase(actions.getAllProductSuccess, ({ shopList }, { payload }) => {
      shopList.allProduct = payload;
    })

    // Categories, brands and partner stores.
    .addCase(actions.getProductCategoriesSuccess, (state, { payload }) => {
      state.categories = payload;
      // The same list is held twice and must be written in both places, or the tab and the
      // category pages would disagree.
      state.shopList.categories = payload;
    })
    .addCase(actions.getProductBrandsSuccess, ({ shopList }, { payload }) => {
      shopList.brands = payload;
    })
    .addCase(actions.getPartnerStoresSuccess, (state, { payload }) => {
      state.partnerStoreData.partnerStoreList = payload;
      // Kept in step with partnerStoreList in the line above.
      state.shopList.partnerStore = payload;
    })
    .addCase(actions.getProductBrandByStoreSuccess, ({ partnerStoreData }, { payload }) => {
      // The list is missing until a first store has come or the store data has been cleared.
      const held = partnerStoreData.storesBrandList ?? [];
      const isHeld = held.some(({ store_id }) => sameId(store_id, payload.store_id));
      // With stores 4 and 5 held, a payload for 5 takes the place of the old 5, and one for 6 goes
      // to the end. The isHeld test is needed because replacing alone would not add a new store.
      partnerStoreData.storesBrandList = isHeld ? replaceItem(held, payload, 'store_id') : [...held, payload];
    })
    .addCase(actions.clearStoreData, ({ partnerStoreData }) => {
      // Clears the brands of the stores but leaves partnerStoreList as it is.
      partnerStoreData.storesBrandList = [];
    })

    .addCase(actions.getProductHistoriesKeywordSearchSuccess, (state, { payload }) => {
      state.historiesSearch = payload;
    })
    .addCase(actions.producNeedUpdate, (state, { payload }) => {
      // One product at a time: a second change overwrites the first, so a list that follows this
      // field has to take each value as it comes.
      state.itemNeedUpdate = payload;
    })

    // Reviews.
    .addCase(actions.productReviewsDataStateChanged, (state, { payload }) => {
      Object.assign(state.productReview, loadingFlags(payload));
      // Any change of the loading flags drops the last error, so a problem has to be reported
      // after the flags are set to survive.
      state.error = undefined;
    })
    .addCase(actions.productReviewsListUpdated, ({ productReview }, { payload }) => {
      // Renames the page fields to the pager names that processListData works with.
      const pager = { current_page: payload.currentPage, items_per_page: payload.itemsPerPage, count: payload.total };
      const [page, lstReview] = processListData(productReview.lstReview, payload.lstReview, pager);
      // lstReview is assigned last, so the merged list wins over a field of that name in page.
      Object.assign(productReview, page, { lstReview });
    })
    .addCase(actions.productReviewsItemUpdated, ({ productReview }, { payload }) => {
      const held = productReview.lstReview;
      const isHeld = held.some(({ ex_entity_id }) => sameId(ex_entity_id, payload.ex_entity_id));
      // An edited or liked review keeps its place in the list; an unknown one is added at the end.
      productReview.lstReview = isHeld ? replaceItem(held, payload, 'ex_entity_id') : [...held, payload];
    })
    .addCase(actions.productReviewsHasProblem, (state, { payload }) => {
      // The payload is held as it came, with no check that it is text.
      state.error = { type: 'RECIPE_REVIEW', errorMessage: payload };
    })

    .addCase(resetAllCachingData, ({ shopList, categories, error }) => ({
      ...initialState,
      shopList: { categories: shopList.categories, brands: shopList.brands },
      categories,
      error,
    })),
);
