/*
 * Ties the short names of the bottom sheets to the dialogs they show, and gives the box style that
 * some of them need. The types follow from the SHEETS table, so an entry added there becomes a
 * valid kind, with options of its own, without further typing.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

import type { DialogContents } from './DialogContents';
import type { DialogFrame, DialogName } from './DialogOptions';

/** Which dialog a named bottom sheet shows. */
export const SHEETS = {
  AddReminderSuccess: 'AddReminderSuccess',
  AddToCartSuccess: 'AddToCartSuccess',
  CustomBottomScreen: 'CustomBottomSuccess',
  InformationBottomSheet: 'InformationBottomSheet',
  SelectCountry: 'SelectCountryBottomSheet',
  BrandList: 'BrandsPopup',
  Choosing: 'ChoosingBottomSheet',
  ImagePicker: 'ImagePickerSheet',
} as const satisfies Record<string, DialogName>;

export type BottomSheetKind = keyof typeof SHEETS;
/**
 * For 'BrandList' the table gives 'BrandsPopup', so its options are those of the frame together
 * with the contents of BrandsPopup.
 */
export type BottomSheetOptions<Kind extends BottomSheetKind> = DialogFrame & DialogContents[(typeof SHEETS)[Kind]];

const styles = StyleSheet.create({
  notice: { paddingTop: 0, paddingBottom: 0, minHeight: 75, overflow: 'hidden' },
  errorNotice: { paddingTop: 0, paddingBottom: 0, minHeight: 90, overflow: 'hidden' },
  whole: { height: '100%' },
  arched: { paddingTop: 0, borderTopLeftRadius: 80, borderTopRightRadius: 80 },
  information: {
    paddingTop: 0,
    backgroundColor: Colors.blue3,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
});

/**
 * isError counts for the three notices alone, where it raises the least height from 75 to 90.
 */
export const sheetStyle = (kind: BottomSheetKind, isError?: boolean) => {
  switch (kind) {
    case 'AddReminderSuccess':
    case 'AddToCartSuccess':
    case 'CustomBottomScreen':
      return isError ? styles.errorNotice : styles.notice;
    case 'InformationBottomSheet':
      return styles.information;
    case 'SelectCountry':
      return styles.whole;
    case 'BrandList':
      return styles.arched;
    // Choosing and ImagePicker end here and add no style.
    default:
      return undefined;
  }
};
