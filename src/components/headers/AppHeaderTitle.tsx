/*
 * Draws a title centred on the bar, with an avatar or back button at the left and options and a
 * cart at the right. The title lies in a layer of its own across the whole row, so the buttons
 * beside it don't shift it. That layer is drawn first and lets touches through, which keeps the
 * buttons usable where they overlap it.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';
import { BackButton } from './BackButton';
import { CartButton } from './CartButton';
import { MenuAvatar } from './MenuAvatar';
import { useHeaderInset } from './useHeaderInset';

/** One button at the right: a text, or an icon with the name that tells what it does. */
export type HeaderOption = { onTapped: () => void } & ({ title: string } | { icon: ComponentType; label: string });

interface Props {
  title: string;
  /** Shows only where there is something to go back to. */
  hasBackButton?: boolean;
  /**
   * Replaces the usual step back, but doesn't make the button appear: that still needs a screen to
   * go back to.
   */
  onBackButtonTapped?: () => void;
  /** The person's picture, which opens the drawer, in place of the back button. */
  hasAppDrawerButton?: boolean;
  /**
   * Puts the cart after all `options`, at the far right.
   */
  hasCartButton?: boolean;
  /**
   * Drawn from left to right in the given order. The index is the React key, so the list should
   * keep its order between renders.
   */
  options?: readonly HeaderOption[];
}

/**
 * The longest title shown whole, counted in string units rather than in width on screen.
 */
const LONGEST_TITLE = 33;

/**
 * A title of 33 characters stays as it is; one of 34 becomes its first 33 and three dots.
 * `numberOfLines` still cuts a title that is too wide for the row.
 */
const short = (title: string) => (title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE)}...` : title);

/** The coloured bar of most screens. */
export const AppHeaderTitle = ({
  title,
  hasBackButton = true,
  onBackButtonTapped,
  hasAppDrawerButton = false,
  hasCartButton = false,
  options = [],
}: Props) => {
  // Needs a navigation context around it, so the header can only be rendered inside the navigation
  // tree. `canGoBack` is asked during render, and `hasAppDrawerButton` rules the back button out
  // before that.
  const navigation = useNavigation();
  const paddingTop = useHeaderInset();
  return (
    <View style={[styles.bar, { paddingTop }]}>
      <StatusBar barStyle="light-content" />
      <View style={styles.row}>
        <View style={[styles.titleFrame, hasAppDrawerButton && styles.besideAvatar]}>
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {short(title)}
          </Text>
        </View>
        {hasAppDrawerButton ? <MenuAvatar /> : null}
        {!hasAppDrawerButton && hasBackButton && navigation.canGoBack() ? (
          <BackButton isWhite onTapped={onBackButtonTapped} />
        ) : null}
        <View style={styles.options}>
          {options.map((option, index) => (
            <Pressable
              key={index}
              aria-label={'label' in option ? option.label : undefined}
              hitSlop={AppConstants.hitSlopCloseButton}
              onPress={option.onTapped}
            >
              {'icon' in option ? <option.icon /> : <Text style={styles.optionTitle}>{option.title}</Text>}
            </Pressable>
          ))}
          {hasCartButton ? <CartButton /> : null}
        </View>
      </View>
    </View>
  );
};

/**
 * `titleFrame` keeps the text clear of a button at either side; `besideAvatar` widens that room
 * from 28 to 44 and must stay after it in the style array to win.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, paddingBottom: 10, backgroundColor: Colors.primary },
  row: { height: 40, flexDirection: 'row', alignItems: 'center' },
  titleFrame: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 28, pointerEvents: 'none' },
  besideAvatar: { paddingHorizontal: 44 },
  title: { textAlign: 'center', fontFamily: Fonts.Urbanist_SemiBold, fontSize: 17, color: Colors.white },
  options: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: 16 },
  optionTitle: { fontSize: 14, color: Colors.white },
});
