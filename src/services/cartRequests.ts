import { AppConstants } from '@/foundation/constants/AppConstants';
import type { ApiError } from '@/foundation/records/api';
import type { EntityId } from '@/foundation/records/paging';
import type { AddToCartItem, CartInfo, CartOrderItem } from '@/foundation/records/shop';

import { toList, toText } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { EcomApi } from './clients';

interface CartLine {
  variantId: EntityId;
  quantity: number;
  /** The recipe from whose ingredients it is added. */
  recipeId?: EntityId;
}

const toCartItem = ({ variantId, quantity, recipeId }: CartLine): AddToCartItem => ({
  purchased_entity_type: 'commerce_product_variation',
  purchased_entity_id: variantId,
  quantity,
  ...(recipeId && { field_reward_recipe_id: recipeId }),
});

export const cartRequests = {
  /** Opens a cart for a guest and gives what names it. */
  getTokenCartGuest: () => EcomApi.get(ApiEndPoint.getTokenCartGuest).then(toText),
  getCartInfo: (): Promise<CartInfo> => EcomApi.get(ApiEndPoint.getCartInfo).then(toList<CartInfo[number]>),
  /** Gives what the shop took of each line. */
  addToCart: async (...lines: CartLine[]): Promise<CartOrderItem[]> => {
    const added = toList<CartOrderItem>(await EcomApi.post(ApiEndPoint.addToCart, lines.map(toCartItem)));
    if (added.length === 0) throw { message: AppConstants.UNKNOW_ERROR_MESSAGE } satisfies ApiError;
    return added;
  },
};
