/*
 * Draws a button with an optional icon on each side of its title or spinner. The flags choose
 * among a few looks, and the order of the style lists decides which wins: `isCancel` lies under
 * the owner's styles, `outlet` over them.
 */
import type { ComponentType } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';

interface Props {
  /**
   * Also the button's spoken name, so it is still announced while the spinner hides it.
   */
  title: string;
  onTapped?: () => void;
  /**
   * Stops taps. Its colour comes early in the list, so the white of `isCancel` or `outlet`, or a
   * background in `containerStyle`, covers it.
   */
  disabled?: boolean;
  /** Shows a spinner in place of the title; the button still takes taps. */
  isLoading?: boolean;
  /** The second button of a dialog: white with a border. */
  isCancel?: boolean;
  /** With `isCancel`: no border. */
  isNonOutletButton?: boolean;
  /** White with a border, whatever the owner's styles say. */
  outlet?: boolean;
  /**
   * The side boxes keep their margin of 10 without an icon, so the title stays centred with none;
   * a single icon pushes it aside.
   */
  LeftIcon?: ComponentType;
  RightIcon?: ComponentType;
  /**
   * Can change the look of `isCancel`, but not the background and border that `outlet` sets.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Doesn't reach the spinner, whose colour follows `isCancel` and `outlet` alone.
   */
  textStyle?: StyleProp<TextStyle>;
}

/** The one button style of the app. */
export const ButtonSubmit = ({
  title,
  onTapped,
  disabled = false,
  isLoading = false,
  isCancel = false,
  isNonOutletButton = false,
  outlet = false,
  LeftIcon,
  RightIcon,
  containerStyle,
  textStyle,
}: Props) => (
  <Pressable
    aria-label={title}
    aria-busy={isLoading || undefined}
    disabled={disabled}
    onPress={onTapped}
    style={[
      styles.button,
      disabled && styles.disabled,
      isCancel && (isNonOutletButton ? styles.white : styles.outlet),
      containerStyle,
      outlet && styles.outlet,
    ]}
  >
    <View style={styles.left}>{LeftIcon && <LeftIcon />}</View>
    {isLoading ? (
      <ActivityIndicator size="small" color={isCancel || outlet ? Colors.primary : Colors.white} />
    ) : (
      <Text style={[styles.title, isCancel && styles.outletTitle, textStyle, outlet && styles.outletTitle]}>
        {title}
      </Text>
    )}
    <View style={styles.right}>{RightIcon && <RightIcon />}</View>
  </Pressable>
);

/**
 * Both outlined looks share `outlet` and `outletTitle`, so a change there alters cancel buttons
 * too.
 */
const styles = StyleSheet.create({
  button: {
    height: 40,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary,
  },
  disabled: { backgroundColor: Colors.primaryDisable },
  white: { backgroundColor: Colors.white },
  outlet: { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.primary },
  left: { marginRight: 10 },
  right: { marginLeft: 10 },
  title: {
    fontFamily: Fonts.Urbanist_Medium,
    fontSize: 16,
    lineHeight: 23,
    color: Colors.white,
    textAlign: 'center',
  },
  outletTitle: { color: Colors.primary },
});
