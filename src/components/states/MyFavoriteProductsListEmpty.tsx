/*
 * Fills an empty product wish list with a picture, a text and a button that returns to the shop
 * tab, using the shared EmptyState for the layout.
 */
import { I18n } from '@/foundation/texts/I18n';
import { Images } from '@/foundation/theme/Images';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { EmptyState } from './EmptyState';

const goToShop = () => AppNavigator.returnToTab(ROUTE_NAMES.TAB_SHOP);

export const MyFavoriteProductsListEmpty = () => (
  <EmptyState
    picture={Images.favorite_empty}
    text={I18n.t('You_do_not_have_any_products_in_wish_list_now__add_now')}
    gap="large"
    paddingTop={15}
    action={{ title: I18n.t('Go_to_Shops'), gap: 90, onTapped: goToShop }}
  />
);
