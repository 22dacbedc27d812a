/*
 * Draws the cart picture with a badge whose count comes straight from the store, so it renders
 * again when that count changes. It handles no taps itself; `CartButton` wraps it for that.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';
import { useAppSelector } from '@/store/hooks';
import { AuthSelector } from '@/store/selectors';

import { BadgeView } from '../people/BadgeView';

/** The cart with the number of products in it. */
export const CartIcon = () => (
  <BadgeView
    badgeCount={useAppSelector(AuthSelector.getProductsInCart)}
    badgeBackgroundStyle={styles.badge}
    badgeTextStyle={styles.number}
  >
    <ImageSvgs.CartWhite />
  </BadgeView>
);

const styles = StyleSheet.create({
  badge: { backgroundColor: Colors.green1 },
  number: { fontFamily: Fonts.Urbanist_SemiBold, color: Colors.primary },
});
