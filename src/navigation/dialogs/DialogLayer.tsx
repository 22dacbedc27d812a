import { createElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/foundation/theme/Colors';

import { contentOf } from './contents';
import type { OpenDialog } from './dialogHost';

/** One dialog: what it dims, its frame and its content. */
export const DialogLayer = ({ dialog: { options, close, isLeaving } }: { dialog: OpenDialog }) => {
  const { top, bottom } = useSafeAreaInsets();
  const { screen, dialogType, canCancel, customContainerStyle, customModalStyle, backdropOpacity = 0.25 } = options;
  if (isLeaving) return null;
  return (
    <View role="dialog" aria-modal style={[styles.layer, customModalStyle]}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={canCancel ? close : undefined}
        style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: backdropOpacity }]}
      />
      <View
        style={[
          dialogType === 'bottom' ? [styles.sheet, { paddingTop: top + 20, paddingBottom: bottom }] : styles.card,
          customContainerStyle,
        ]}
      >
        {createElement(contentOf(screen), { ...options, closeDialog: close })}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  backdrop: { backgroundColor: Colors.black },
  sheet: {
    alignSelf: 'flex-end',
    width: '100%',
    backgroundColor: Colors.white,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  card: { width: '90%', backgroundColor: Colors.white, borderRadius: 8 },
});
