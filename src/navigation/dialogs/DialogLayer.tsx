/*
 * Draws a single dialog over the app: a backdrop, an animated frame and the content found by the
 * `screen` name. The host's `OpenDialog` supplies the options, the leaving flag and a `close` for
 * this dialog, which the backdrop, the back key, the focus hook and the content share. While
 * `isLeaving` is set the layer remains mounted to play its exit, but no longer takes touches.
 */
import { createElement, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet, type View } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';
import { hardwareBack } from '@/platform/hardwareBack';
import { useModalFocus } from '@/platform/modalFocus';

import { contentOf } from './contents';
import { EXIT_TIME, type OpenDialog } from './dialogHost';
import type { DialogOptions } from './DialogOptions';
import { isSecondTap } from './secondTap';

const { width, height } = DeviceHelper.dimensions;
const ENTRANCE_TIME = 250;

/**
 * Each entry serves as the start of the entrance and the end of the exit. With a height of 844, a
 * sheet rises from 844 to 0 and later sinks back to 844.
 */
const FROM = {
  below: { opacity: 1, transform: [{ translateY: height }] },
  right: { opacity: 1, transform: [{ translateX: width }] },
  still: { opacity: 0, transform: [] },
};

/**
 * `Loading` fades in whatever its `dialogType`; a dialog without a type comes from below, like a
 * sheet.
 */
const wayIn = ({ screen, dialogType }: DialogOptions): keyof typeof FROM => {
  if (screen === 'Loading') return 'still';
  return dialogType === 'right' ? 'right' : 'below';
};

interface Props {
  dialog: OpenDialog;
  isInFront: boolean;
}

/** One dialog: what it dims, its frame and its content. */
export const DialogLayer = ({ dialog, isInFront }: Props) => {
  const { options, isLeaving, close } = dialog;
  const { screen, dialogType, canCancel, customContainerStyle, customModalStyle, backdropOpacity = 0.25 } = options;
  const insets = useSafeAreaInsets();
  const frame = useRef<View>(null);
  const isCalm = useReducedMotion();
  // Fixed at the first render, so the dialog leaves the way it came even if its options or the
  // reduced motion setting change meanwhile.
  const [from] = useState(() => (isCalm ? 'still' : wayIn(options)));

  const goBack = () => {
    if (canCancel) close();
  };
  useModalFocus(frame, { content: close, isInFront, onEscape: goBack });
  // Only the layer in front listens, so one press of the key reaches one dialog. The value
  // returned by `onPress` serves as the effect's cleanup and ends the listening.
  useEffect(() => {
    if (!isInFront) return;
    // What may not be cancelled stays, and the screen under it stays too.
    return hardwareBack.onPress(() => {
      if (canCancel) close();
      return true;
    });
  }, [isInFront, canCancel, close]);

  // The fill mode `both` holds the last frame of the exit, so the dialog can't jump back into view
  // before it is removed. `closeDialog` comes after the spread options, so no option can replace
  // it.
  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={[styles.layer, customModalStyle]}
      pointerEvents={isLeaving ? 'none' : 'auto'}
      aria-hidden={isLeaving}
      importantForAccessibility={isInFront ? 'auto' : 'no-hide-descendants'}
    >
      {!isLeaving && (
        <Pressable
          aria-hidden
          tabIndex={-1}
          onPress={(event) => isSecondTap(event) || goBack()}
          style={[styles.backdrop, { opacity: backdropOpacity }]}
        />
      )}
      <Animated.View
        ref={frame}
        role={screen === 'Loading' ? undefined : 'dialog'}
        aria-modal
        aria-label={'title' in options ? options.title : undefined}
        tabIndex={-1}
        style={[
          styles.frame,
          dialogType === 'bottom'
            ? [styles.sheet, { paddingTop: insets.top + 20, paddingBottom: insets.bottom }]
            : styles.card,
          customContainerStyle,
          styles.flush,
          {
            animationName: isLeaving ? { to: FROM[from] } : { from: FROM[from] },
            animationDuration: isLeaving ? EXIT_TIME : ENTRANCE_TIME,
            animationTimingFunction: isLeaving ? 'ease-in' : EASE_OUT,
            animationFillMode: 'both',
          },
        ]}
      >
        {createElement(contentOf(screen), { ...options, closeDialog: close })}
      </Animated.View>
    </KeyboardAvoidingView>
  );
};

const EASE_OUT = cubicBezier(0.16, 1, 0.3, 1);

/**
 * `flush` follows `customContainerStyle` in the frame's style list, so a bottom margin set by the
 * caller has no effect.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black },
  frame: { backgroundColor: Colors.white, outlineStyle: 'solid', outlineWidth: 0 },
  sheet: { alignSelf: 'flex-end', width: '100%', borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  card: { width: '90%', borderRadius: 8 },
  flush: { marginBottom: 0 },
});
