import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { useLateFocus } from '../forms/useLateFocus';

/** How long somebody rests before the text counts as typed. */
const REST = 500;

interface Props {
  /** Called half a second after the last letter. */
  onSearchChange?: (text: string) => void;
  /** Written into the field whenever it changes; the person's own text stays otherwise. */
  valueInput?: string;
  autoFocus?: boolean;
  enable?: boolean;
  maxLengthOfSearchText?: number;
  inputProps?: TextInputProps;
  containerStyle?: StyleProp<ViewStyle>;
}

export const SearchBar = ({
  onSearchChange,
  valueInput,
  autoFocus = false,
  enable = true,
  maxLengthOfSearchText = 50,
  inputProps,
  containerStyle,
}: Props) => {
  const input = useRef<TextInput>(null);
  const focusesItself = useLateFocus(input, autoFocus);
  const [text, setText] = useState(valueInput ?? '');
  /** What the owner knows: the text that it was told last or has written itself. */
  const [known, setKnown] = useState(text);
  const [given, setGiven] = useState(valueInput);
  if (given !== valueInput) {
    setGiven(valueInput);
    // What only comes back from here doesn't touch the letters typed since.
    if (valueInput !== known) {
      setKnown(valueInput ?? '');
      setText(valueInput ?? '');
    }
  }
  const tell = useEffectEvent(() => {
    setKnown(text);
    onSearchChange?.(text);
  });
  useEffect(() => {
    if (text === known) return;
    const timer = setTimeout(() => tell(), REST);
    return () => clearTimeout(timer);
  }, [text, known]);

  return (
    <View style={[styles.box, containerStyle]}>
      <View style={styles.icon}>
        <ImageSvgs.SearchGrey />
      </View>
      <TextInput
        ref={input}
        aria-label={inputProps?.placeholder ? undefined : 'Search'}
        allowFontScaling={false}
        editable={enable}
        tabIndex={enable ? undefined : -1}
        autoFocus={focusesItself}
        autoCorrect={false}
        maxLength={maxLengthOfSearchText}
        placeholderTextColor={Colors.grey2}
        value={text}
        onChangeText={setText}
        {...inputProps}
        style={styles.input}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    height: 40,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.grey5,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  icon: { position: 'absolute', left: 17, pointerEvents: 'none' },
  input: {
    height: 38,
    paddingVertical: 0,
    paddingLeft: 47,
    paddingRight: 17,
    fontFamily: Fonts.Urbanist_Regular,
    fontSize: 16,
    color: Colors.black,
    // A browser frames the focused field.
    borderRadius: 9,
    outlineColor: Colors.primary,
  },
});
