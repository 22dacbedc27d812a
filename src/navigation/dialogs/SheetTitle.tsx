/*
 * Draws a centred heading with a close button over its right end. The button only calls
 * closeDialog, so no choice is reported.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/basics/Pressable';
import { Text } from '@/components/basics/Text';
import { AppConstants } from '@/foundation/constants/AppConstants';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import type { ClosableDialog } from './DialogOptions';

/** The head of a sheet that can be left without a choice. */
export const SheetTitle = ({ title, closeDialog }: { title: string } & ClosableDialog) => (
  <View style={styles.head}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Pressable aria-label="Close" hitSlop={AppConstants.hitSlop} onPress={closeDialog} style={styles.close}>
      <ImageSvgs.ClearGrey />
    </Pressable>
  </View>
);

/**
 * The button stands outside the layout and so can't push the title off centre. The title's margins
 * of 40 on both sides keep a long text from running under it.
 */
const styles = StyleSheet.create({
  head: { justifyContent: 'center', marginHorizontal: 17 },
  title: { marginHorizontal: 40, fontFamily: Fonts.Urbanist_Bold, fontSize: 17, textAlign: 'center' },
  close: { position: 'absolute', right: 0 },
});
