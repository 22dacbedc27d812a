/*
 * Draws one line of a search list: the words of an entry with the matching parts emphasised and,
 * for an earlier search, a clock before it and a cross behind it. textOf turns the different forms
 * of an entry into one text and the words to emphasise, and HighlightText draws them. Taps hand
 * the entry back unchanged, in the form it came in. The cross is a Pressable beside the first one,
 * so clearing an entry does not also choose it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { HighlightText } from '../basics/HighlightText';
import { Pressable } from '../basics/Pressable';

/** A word, or something with a title; in the search of the whole app the title names a kind and `value` is the word. */
type Entry = string | { title?: string; value?: string };

/**
 * Row keeps the owner's own entry type, so onTapped and onTappedRemove get back the type that was
 * passed as data.
 */
interface Props<Row extends Entry> {
  data?: Row;
  index?: number;
  /** An earlier search, which can be forgotten. */
  history?: boolean;
  /** Emphasised wherever it occurs. */
  searchKey?: string;
  isSearchApp?: boolean;
  /**
   * Not called while data is undefined; an empty string still counts as an entry.
   */
  onTapped: (data: Row, index?: number) => void;
  onTappedRemove?: (data: Row) => void;
}

/**
 * In the search of the whole app, { title: 'Recipes', value: 'soup' } becomes "soup in Recipes"
 * with both words emphasised, and searchKey is not used. Elsewhere the same object shows "Recipes"
 * with searchKey emphasised. A plain string is its own text, and undefined gives an empty one.
 */
const textOf = (data: Entry | undefined, searchKey: string, isSearchApp: boolean) => {
  if (typeof data !== 'object') return { text: data ?? '', words: [searchKey] };
  const { title = '', value = '' } = data;
  return isSearchApp ? { text: `${value} in ${title}`, words: [title, value] } : { text: title, words: [searchKey] };
};

/** One earlier search or one suggestion while somebody types. */
const SearchRow = <Row extends Entry>({
  data,
  index,
  history = false,
  searchKey = '',
  isSearchApp = false,
  onTapped,
  onTappedRemove,
}: Props<Row>) => (
  <View style={styles.row}>
    <Pressable onPress={() => data !== undefined && onTapped(data, index)} style={styles.entry}>
      {history ? <ImageSvgs.HistoryGrey /> : null}
      <HighlightText
        {...textOf(data, searchKey, isSearchApp)}
        numberOfLines={2}
        style={styles.text}
        highlightStyle={styles.emphasis}
      />
    </Pressable>
    {history ? (
      <Pressable
        aria-label="Clear"
        hitSlop={AppConstants.hitSlopCloseButton}
        onPress={() => data !== undefined && onTappedRemove?.(data)}
        style={styles.remove}
      >
        <ImageSvgs.ClearGrey width={18} height={18} />
      </Pressable>
    ) : null}
  </View>
);

/**
 * memo loses the type parameter of a generic component; the cast brings it back, so owners still
 * get Row checked.
 */
export const RowItemSearch = memo(SearchRow) as typeof SearchRow;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10 },
  text: { flex: 1, fontSize: 15, color: Colors.black },
  emphasis: { fontFamily: Fonts.Urbanist_Bold },
  remove: { width: '10%', alignItems: 'flex-end' },
});
