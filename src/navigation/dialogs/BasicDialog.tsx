/*
 * Draws a dialog from its props alone: each part but the message appears only when its text is
 * given. The caller's handlers receive closeDialog, so they can decide when the dialog goes.
 */
import { StyleSheet, View } from 'react-native';

import { ButtonSubmit } from '@/components/buttons/ButtonSubmit';
import { Pressable } from '@/components/basics/Pressable';
import { Text } from '@/components/basics/Text';
import { normalize } from '@/foundation/helpers/DeviceHelper';
import { getErrorMessage } from '@/foundation/helpers/errors';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import type { BasicDialogProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';

/**
 * An object, such as a caught error, goes through getErrorMessage. Null and undefined give an
 * empty text, while 0 is still shown as '0'.
 */
const messageText = (message: unknown) =>
  message && typeof message === 'object' ? getErrorMessage(message) : String(message ?? '');

/** A title, a message and up to two buttons: every information and error dialog. */
export const BasicDialog = ({
  title,
  message,
  titleButton,
  onTappedButton,
  titleButtonCancel,
  customTextButtonCancel,
  noteText,
  noteTextNeedHighlight,
  onTappedHighlightText,
  descCustomStyle,
  buttonCustomStyle,
  closeDialog,
}: BasicDialogProps & ClosableDialog) => {
  // The dialog closes before the handler runs, and closes even without one. The main button
  // differs: its handler has to call closeDialog itself, or the dialog stays.
  const tapNote = () => {
    closeDialog();
    onTappedHighlightText?.(closeDialog);
  };
  // The conditions end in null rather than using &&, since an empty string left directly in a View
  // is an error in React Native. The highlighted words sit inside the note, so they need noteText
  // to show at all.
  return (
    <View style={styles.dialog}>
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Text style={[styles.message, descCustomStyle]}>{messageText(message)}</Text>
      {titleButton ? (
        <ButtonSubmit
          title={titleButton}
          onTapped={() => (onTappedButton ? onTappedButton(closeDialog) : closeDialog())}
          containerStyle={[styles.button, buttonCustomStyle]}
        />
      ) : null}
      {titleButtonCancel ? (
        <Pressable onPress={closeDialog} style={styles.cancel}>
          <Text style={[styles.cancelText, customTextButtonCancel]}>{titleButtonCancel}</Text>
        </Pressable>
      ) : null}
      {noteText ? (
        <Text style={styles.note}>
          {noteText}
          {noteTextNeedHighlight ? (
            <Text role="button" onPress={tapNote} style={styles.highlight}>
              {noteTextNeedHighlight}
            </Text>
          ) : null}
        </Text>
      ) : null}
    </View>
  );
};

/**
 * The caller's styles come after these in each array and win where both set the same property.
 */
const styles = StyleSheet.create({
  dialog: { padding: 12, paddingBottom: 30 },
  title: {
    paddingHorizontal: 40,
    marginBottom: 18,
    textAlign: 'center',
    fontFamily: Fonts.Urbanist_SemiBold,
    fontSize: normalize(17),
  },
  message: {
    paddingHorizontal: 36,
    marginTop: 24,
    textAlign: 'center',
    fontSize: normalize(16),
    lineHeight: normalize(21),
  },
  button: { width: '60%', alignSelf: 'center', marginTop: 36 },
  cancel: { width: '60%', height: 40, alignSelf: 'center', justifyContent: 'center', marginTop: 10 },
  cancelText: { textAlign: 'center', fontFamily: Fonts.Urbanist_Bold, fontSize: 16 },
  note: { marginTop: 10, textAlign: 'center', fontSize: normalize(16), color: Colors.black3 },
  highlight: { fontFamily: Fonts.Urbanist_Medium, color: Colors.primary, textDecorationLine: 'underline' },
});
