import { AppConstants } from '@/foundation/constants/AppConstants';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { Pressable } from '../basics/Pressable';
import { CartIcon } from './CartIcon';

/** Leads to the cart from any header. */
export const CartButton = () => (
  <Pressable
    aria-label="Cart"
    hitSlop={AppConstants.hitSlop}
    onPress={() => AppNavigator.navigate(ROUTE_NAMES.SHOPPING_CART)}
  >
    <CartIcon />
  </Pressable>
);
