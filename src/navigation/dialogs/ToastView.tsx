/*
 * Shows a message near the bottom of the screen, above the safe area inset. It keeps no timer: it
 * stays as long as its parent draws it, and a tap does no more than call onTapped.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/basics/Pressable';
import { Text } from '@/components/basics/Text';
import { Colors } from '@/foundation/theme/Colors';

import type { Toast } from './DialogOptions';

/**
 * Fades the toast in over 200 milliseconds while it moves up by 20. There is no closing frame, so
 * the animation ends at the view's own style: full opacity and no shift.
 */
const RISE = { animationName: { from: { opacity: 0, transform: [{ translateY: 20 }] } }, animationDuration: 200 };

export const ToastView = ({ message, containerStyle, onTapped }: Toast & { onTapped: () => void }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View role="alert" style={[styles.place, { bottom: bottom + 40 }, RISE]}>
      <Pressable role="none" onPress={onTapped} style={[styles.toast, containerStyle]}>
        <Text style={styles.message}>{message}</Text>
      </Pressable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  // No wider than the toast, so that a tap beside it reaches the app.
  place: { position: 'absolute', alignSelf: 'center', maxWidth: '90%' },
  toast: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: Colors.primary,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
  message: { color: Colors.white, fontSize: 16, textAlign: 'center' },
});
