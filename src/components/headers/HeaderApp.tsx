/*
 * Draws a bar whose middle depends on `type`: "search" gives a search field, and any other value
 * gives a centred title with an optional action at the right. The back button stands in both
 * layouts unless `hiddenBack` is set. Independently of that, the bar is either coloured and part
 * of the layout, or see-through with a shade and laid over the screen. It holds no state: search
 * text and taps go to the owner.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StatusBar, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native';

import { AppConstants } from '@/foundation/constants/AppConstants';
import type { HeaderType } from '@/foundation/constants/HeaderType';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';
import { BackButton } from './BackButton';
import { HeaderShade } from './HeaderShade';
import { SearchBar } from './SearchBar';
import { useHeaderInset } from './useHeaderInset';

interface Props {
  /** "search" puts a search field in the place of the title. */
  type?: HeaderType;
  /**
   * Not shown with "search", and neither is the action at the right.
   */
  title?: string;
  /**
   * Shown only without `customIconRight`, which takes precedence.
   */
  titleRight?: string;
  customIconRight?: ReactNode;
  /** Names the icon at the right. */
  labelRight?: string;
  /**
   * Runs for the text and the icon alike; without either of them there is nothing to tap.
   */
  onTappedRightAction?: () => void;
  hiddenBack?: boolean;
  onBack?: () => void;
  /** Replaces the search field. */
  customSearchBar?: ReactNode;
  /**
   * This and the next three props go to the built-in search field, so they do nothing once
   * `customSearchBar` is given.
   */
  valueInput?: string;
  autoFocusSearchBar?: boolean;
  onSearchChange?: (text: string) => void;
  inputSearchProps?: TextInputProps;
  /**
   * Applied only to the coloured bar; a transparent header ignores it.
   */
  customStyle?: StyleProp<ViewStyle>;
  /** Lies over the top of the screen instead of taking a place of its own. */
  isTransparentHeader?: boolean;
}

/** A bar with a back button and either a title with one action or a search field. */
export const HeaderApp = ({
  type = 'none',
  title,
  titleRight,
  customIconRight,
  labelRight,
  onTappedRightAction,
  hiddenBack = false,
  onBack,
  customSearchBar,
  valueInput,
  autoFocusSearchBar,
  onSearchChange,
  inputSearchProps,
  customStyle,
  isTransparentHeader = false,
}: Props) => {
  // Space at the top from the shared header hook, used in both the coloured and the transparent
  // look.
  const paddingTop = useHeaderInset();
  return (
    <View style={[styles.bar, { paddingTop }, isTransparentHeader ? styles.over : [styles.coloured, customStyle]]}>
      <StatusBar barStyle="light-content" />
      {isTransparentHeader ? <HeaderShade /> : null}
      <View style={styles.row}>
        {type === 'search' ? null : (
          <View style={styles.titleFrame}>
            <Text role="heading" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          </View>
        )}
        {hiddenBack ? null : <BackButton isWhite onTapped={onBack} />}
        {type === 'search' ? (
          <View style={styles.search}>
            {customSearchBar ?? (
              <SearchBar
                valueInput={valueInput}
                autoFocus={autoFocusSearchBar}
                onSearchChange={onSearchChange}
                inputProps={inputSearchProps}
              />
            )}
          </View>
        ) : null}
        {type !== 'search' && (titleRight || customIconRight) ? (
          <Pressable
            aria-label={customIconRight ? labelRight : undefined}
            hitSlop={AppConstants.hitSlop}
            onPress={onTappedRightAction}
            style={styles.action}
          >
            {customIconRight ?? <Text style={styles.actionTitle}>{titleRight}</Text>}
          </Pressable>
        ) : null}
      </View>
    </View>
  );
};

/**
 * The 70 at each side of `titleFrame` matches the `minWidth` of `action`, so a centred title
 * doesn't run under an action of that width; change the two together. `over` takes the bar out of
 * the layout, so the screen's content starts beneath it and has to leave room itself. The title's
 * layer lets touches through to the buttons.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, paddingBottom: 15 },
  coloured: { backgroundColor: Colors.primary },
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: AppConstants.TOP_Z_INDEX },
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 12 },
  titleFrame: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 70, pointerEvents: 'none' },
  title: { textAlign: 'center', fontFamily: Fonts.Urbanist_SemiBold, fontSize: 17, color: Colors.white },
  search: { flex: 1 },
  action: { minWidth: 70, marginLeft: 'auto', alignItems: 'flex-end' },
  actionTitle: { fontSize: 15, color: Colors.white },
});
