import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';

import { useDebouncer } from '@/foundation/hooks/useDebouncer';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { useLateFocus } from '../forms/useLateFocus';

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
  const [text, setText] = useState(valueInput);
  const [given, setGiven] = useState(valueInput);
  if (given !== valueInput) {
    setGiven(valueInput);
    setText(valueInput);
  }
  const { debounce } = useDebouncer({ delayTimeInMiliSeconds: 500 });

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
        autoFocus={focusesItself}
        autoCorrect={false}
        maxLength={maxLengthOfSearchText}
        placeholderTextColor={Colors.grey2}
        value={text ?? ''}
        onChangeText={(typed) => {
          setText(typed);
          debounce(() => onSearchChange?.(typed));
        }}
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
