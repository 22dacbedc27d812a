/*
 * Draws the bar that floats over a main tab: avatar at the left, search and cart at the right, and
 * between them a centred title, a greeting or both. The owner handles the search tap, while cart
 * and login navigate by themselves. The greeting reads the signed-in person from the store in a
 * component of its own, so bars without it don't subscribe to that data.
 */
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { getNameUser } from '@/foundation/helpers/people';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import { useAppSelector } from '@/store/hooks';
import { AuthSelector } from '@/store/selectors';

import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';
import { CartButton } from './CartButton';
import { HeaderShade } from './HeaderShade';
import { MenuAvatar } from './MenuAvatar';

interface Props {
  /**
   * Without it, or with an empty string, no title layer is drawn. It doesn't exclude the greeting,
   * which has its own switch.
   */
  title?: string;
  onTappedSearch: () => void;
  /** Greets the person and tells the points. */
  showWelcomeUserText?: boolean;
}

/** The see-through bar over the top of a main tab. */
export const HeaderScreenMainTab = ({ title, onTappedSearch, showWelcomeUserText = false }: Props) => {
  const { top } = useSafeAreaInsets();
  // With an inset of 47 the padding above the row is 62; the row of 48 and the 15 below it make a
  // bar 125 high. The bar takes no place in the layout, so content that must not be covered needs
  // that much room at the top.
  return (
    <View style={[styles.bar, { paddingTop: top + 15 }]}>
      <StatusBar barStyle="light-content" />
      <HeaderShade />
      <View style={styles.row}>
        {title ? (
          <View style={styles.titleFrame}>
            <Text role="heading" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          </View>
        ) : null}
        <MenuAvatar />
        {showWelcomeUserText ? <Welcome /> : null}
        <View style={styles.actions}>
          <Pressable aria-label="Search" hitSlop={AppConstants.hitSlop} onPress={onTappedSearch}>
            <ImageSvgs.SearchWhite />
          </Pressable>
          <CartButton />
        </View>
      </View>
    </View>
  );
};

/**
 * Follows the store: signing in or out swaps the greeting and the login link without any prop
 * changing.
 */
const Welcome = () => {
  const user = useAppSelector(AuthSelector.getUserInfo);
  // A stored user without an access token counts as signed out and gets the link, which opens the
  // login screen inside the authentication stack.
  if (!user?.access_token) {
    return (
      <Pressable
        role="link"
        hitSlop={AppConstants.hitSlop}
        onPress={() => AppNavigator.navigate(ROUTE_NAMES.AUTHENTICATE_STACK, { screen: ROUTE_NAMES.LOGIN })}
      >
        <Text style={styles.name}>{I18n.t('Login')}</Text>
      </Pressable>
    );
  }
  // Missing loyalty data or a missing balance reads as "0 Pts"; a balance of 120 reads as "120
  // Pts".
  return (
    <View style={styles.welcome}>
      <Text numberOfLines={1} style={styles.name}>{`Hello, ${getNameUser(user.userInfo)}`}</Text>
      <Text style={styles.points}>{`${user.userInfo?.user_loyalty?.PointsBAL ?? 0} Pts`}</Text>
    </View>
  );
};

/**
 * `welcome` may shrink, so a long name is cut to one line instead of pushing the search and cart
 * buttons off the row. The title keeps 90 free at each side for the avatar and those buttons.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: AppConstants.TOP_Z_INDEX,
    paddingHorizontal: 16,
    paddingBottom: 15,
  },
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  titleFrame: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 90, pointerEvents: 'none' },
  title: { textAlign: 'center', fontFamily: Fonts.Urbanist_SemiBold, fontSize: 17, color: Colors.white },
  welcome: { flexShrink: 1 },
  name: { fontFamily: Fonts.Urbanist_SemiBold, fontSize: 16, color: Colors.white },
  points: { fontSize: 12, color: Colors.white },
  actions: { marginLeft: 'auto', paddingRight: 4, flexDirection: 'row', alignItems: 'center', gap: 20 },
});
