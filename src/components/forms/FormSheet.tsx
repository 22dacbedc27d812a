/*
 * Puts a title and an optional submit button in a fixed row, with the fields scrolling below it.
 * It knows nothing of the fields' values: the button just calls `onSubmit`, and the owner
 * validates. Taps on controls in the scrolling part work while the keyboard is open.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { Text } from '../basics/Text';
import { ButtonSubmit } from '../buttons/ButtonSubmit';

interface Props {
  title: string;
  /** Without it the form has buttons of its own. */
  titleButton?: string;
  /**
   * Called by the button in the header only, so without `titleButton` the children have to submit
   * the form themselves.
   */
  onSubmit: () => void;
}

/** A form on a bottom sheet. The button that submits it stands beside the title, above the keyboard. */
export const FormSheet = ({ title, titleButton, onSubmit, children }: PropsWithChildren<Props>) => (
  <View role="form" style={styles.sheet}>
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {titleButton ? (
        <ButtonSubmit
          title={titleButton}
          onTapped={onSubmit}
          containerStyle={styles.button}
          textStyle={styles.titleButton}
        />
      ) : null}
    </View>
    <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
  </View>
);

/**
 * The height is worked out once, when the module loads, and is at most 600. The title takes the
 * width left over, so a long one wraps instead of pushing the button out.
 */
const styles = StyleSheet.create({
  sheet: { height: Math.min(600, DeviceHelper.hp(75)), padding: 15 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, marginBottom: 30 },
  title: { flex: 1, fontFamily: Fonts.Urbanist_SemiBold, fontSize: 18, color: Colors.grey4 },
  button: { paddingHorizontal: 20, paddingVertical: 7 },
  titleButton: { fontSize: 16 },
});
