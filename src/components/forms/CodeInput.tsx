/*
 * Shows a code as a row of one-character boxes, while the code itself is one string held by the
 * owner. `write` and `erase` work out the next string from the box touched, hand it to
 * `onChangeCode` and then move the focus.
 */
import { useEffect, useRef } from 'react';
import { TextInput as PlatformTextInput, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { useLateFocus } from './useLateFocus';

interface Props {
  /** How many characters there are to type. */
  length: number;
  /**
   * Digits without gaps: box `at` shows `code[at]`, and boxes past the end are empty.
   */
  code: string;
  onChangeCode: (code: string) => void;
  /**
   * Called by the keyboard's submit key, not by typing the last digit.
   */
  onSubmit: () => void;
  isWrong?: boolean;
  styleInput?: StyleProp<TextStyle>;
}

/** What was typed or pasted into a box that already shows a character. */
const newIn = (text: string, own: string) => {
  // One character replaces the old one and a longer text is a paste, so both are taken whole. With
  // two, the old digit is dropped: in a box with 3, both "39" and "93" give 9.
  if (!own || text.length !== 2) return text;
  return text.startsWith(own) ? text.slice(1) : text.slice(0, 1);
};

/** One box a character. A whole code can be pasted, or filled in by the phone from the message that brought it. */
export const CodeInput = ({ length, code, onChangeCode, onSubmit, isWrong, styleInput }: Props) => {
  const boxes = useRef<(PlatformTextInput | null)[]>([]);
  const first = useRef<PlatformTextInput>(null);
  const focusesItself = useLateFocus(first, true);
  // Runs when `isWrong` changes, so it has to turn false before a second error can bring the focus
  // back.
  useEffect(() => {
    if (isWrong) first.current?.focus();
  }, [isWrong]);

  // After the last digit the focus stays in the last box: a pasted code of six asks for position 6
  // and gets 5.
  const focus = (position: number) => boxes.current[Math.min(position, length - 1)]?.focus();

  const write = (text: string, at: number) => {
    // Keeps the code without gaps: with "12", a digit typed into the fifth box goes to position 2
    // and shows in the third.
    const position = Math.min(at, code.length);
    const typed = newIn(text.replace(/\D/g, ''), code[at] ?? '');
    // Emptied: what follows moves up.
    const taken = Math.max(typed.length, 1);
    // The typed digits replace as many old ones: emptying the second box of "123" gives "1" + "" +
    // "3". Whatever exceeds `length` is cut off.
    onChangeCode((code.slice(0, position) + typed + code.slice(position + taken)).slice(0, length));
    if (typed) focus(position + typed.length);
  };

  const erase = (at: number) => {
    // A filled box reports its erasing through `onChangeText`, and the first box has none before
    // it.
    if (code[at] || at === 0) return;
    // Removes the digit of the box before: from the empty fourth box, "123" becomes "12" and the
    // third gets the focus.
    onChangeCode(code.slice(0, at - 1) + code.slice(at));
    focus(at - 1);
  };

  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, at) => (
        <PlatformTextInput
          key={at}
          ref={(box) => {
            // React passes null when a box goes away, hence the `?.` at each focus.
            boxes.current[at] = box;
            if (at === 0) first.current = box;
          }}
          aria-label={`${I18n.t('Digit')} ${at + 1}`}
          value={code[at] ?? ''}
          onChangeText={(text) => write(text, at)}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && erase(at)}
          onSubmitEditing={onSubmit}
          keyboardType="number-pad"
          autoComplete={at === 0 ? 'one-time-code' : 'off'}
          textContentType="oneTimeCode"
          autoFocus={at === 0 && focusesItself}
          selectTextOnFocus
          allowFontScaling={false}
          style={[styles.box, isWrong && styles.wrong, styleInput]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 24, marginBottom: 16 },
  box: {
    width: 30,
    height: 45,
    padding: 0,
    borderBottomWidth: 1,
    borderColor: Colors.black3,
    fontFamily: Fonts.Urbanist_Medium,
    fontSize: 22,
    textAlign: 'center',
    color: Colors.black,
    outlineColor: Colors.primary,
  },
  wrong: { borderColor: Colors.red, color: Colors.red },
});
