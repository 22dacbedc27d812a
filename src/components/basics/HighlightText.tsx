import type { StyleProp, TextProps, TextStyle } from 'react-native';

import { Text } from './Text';

interface Props extends TextProps {
  text: string;
  /** Drawn in the other style wherever they occur, in any letter case. */
  words?: string | readonly string[];
  highlightStyle: StyleProp<TextStyle>;
}

const escaped = (word: string) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Splits the text so that every second part is one of the words. */
const splitAt = (text: string, words: readonly string[]) => {
  // The longest first: "chicken soup" isn't found where "chicken" was.
  const searched = words
    .filter(Boolean)
    .sort((one, other) => other.length - one.length)
    .map(escaped);
  return searched.length > 0 ? text.split(new RegExp(`(${searched.join('|')})`, 'gi')) : [text];
};

export const HighlightText = ({ text, words = [], highlightStyle, style, ...rest }: Props) => (
  <Text {...rest} style={style}>
    {splitAt(text, typeof words === 'string' ? [words] : words).map((part, index) =>
      index % 2 === 1 ? (
        <Text key={index} style={[style, highlightStyle]}>
          {part}
        </Text>
      ) : (
        part
      ),
    )}
  </Text>
);
