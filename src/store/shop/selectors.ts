/*
 * Reads single fields of the shop slice from the root state, as they are stored except for the
 * category fallback.
 */
import type { ShopCategory } from '@/foundation/records/shop';

import type { RootState } from '../rootReducer';

/**
 * One shared array, so a missing category list gives the same reference on every call and doesn't
 * look like a change.
 */
const noCategories: ShopCategory[] = [];

export const ShopSelector = {
  getDataShopList: ({ shop }: RootState) => shop.shopList,
  getDataPartner: ({ shop }: RootState) => shop.partnerStoreData,
  getStoresBrandList: ({ shop }: RootState) => shop.partnerStoreData.storesBrandList,
  getHistoriesSearch: ({ shop }: RootState) => shop.historiesSearch,
  getCategories: ({ shop }: RootState) => shop.categories ?? noCategories,
  getProductReviews: ({ shop }: RootState) => shop.productReview,
  getAnyProblem: ({ shop }: RootState) => shop.error,
  getProductNeedUpdate: ({ shop }: RootState) => shop.itemNeedUpdate,
};
