/*
 * Draws the coloured search bar in one of two modes. In "search" it holds a live `SearchBar` that
 * reports typing to the owner. In "touch" a disabled `SearchBar` serves as the backdrop, hidden
 * from screen readers, and a pressable layer over it shows the searched text with its words
 * highlighted. The bar keeps no search text itself.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { HighlightText } from '../basics/HighlightText';
import { Pressable } from '../basics/Pressable';
import { BackButton } from './BackButton';
import { SearchBar } from './SearchBar';
import { useHeaderInset } from './useHeaderInset';

interface Props {
  /** "touch" shows what is searched for, and a tap leads back to typing. */
  searchBarType?: 'search' | 'touch';
  /**
   * Shown in "touch" mode only, cut to one line.
   */
  searchTitle?: string;
  needHighlighTheseWordsInTitle?: readonly string[];
  /**
   * Has an effect in "touch" mode only, where the whole field is the tap target.
   */
  onSearchBarTapped?: () => void;
  /**
   * This, `onSearchTextChanged` and `placeholder` reach the field in "search" mode only.
   */
  autoFocus?: boolean;
  onSearchTextChanged?: (text: string) => void;
  placeholder?: string;
  hasBackButton?: boolean;
  /**
   * When it is left out, `BackButton` falls back to its own default and goes back.
   */
  onBackButtonTapped?: () => void;
}

/** The bar of the search screens. */
export const AppHeaderSearchBar = ({
  searchBarType = 'search',
  searchTitle = '',
  needHighlighTheseWordsInTitle,
  onSearchBarTapped,
  autoFocus,
  onSearchTextChanged,
  placeholder,
  hasBackButton = true,
  onBackButtonTapped,
}: Props) => {
  const paddingTop = useHeaderInset();
  return (
    <View style={[styles.bar, { paddingTop }]}>
      {hasBackButton ? <BackButton isWhite onTapped={onBackButtonTapped} /> : null}
      <View style={styles.search}>
        {searchBarType === 'search' ? (
          <SearchBar autoFocus={autoFocus} onSearchChange={onSearchTextChanged} inputProps={{ placeholder }} />
        ) : (
          <>
            <View aria-hidden>
              <SearchBar enable={false} />
            </View>
            <Pressable onPress={onSearchBarTapped} style={styles.summary}>
              <HighlightText
                text={searchTitle}
                words={needHighlighTheseWordsInTitle}
                numberOfLines={1}
                style={styles.title}
                highlightStyle={styles.emphasis}
              />
            </Pressable>
          </>
        )}
      </View>
    </View>
  );
};

/**
 * `summary` fills the `search` frame, so it covers the disabled field exactly and takes the taps
 * meant for it. Its side paddings are larger than the bar's, to set the text inside the field.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 10,
    backgroundColor: Colors.primary,
  },
  search: { flex: 1 },
  summary: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingLeft: 47, paddingRight: 25 },
  title: { fontSize: 13, color: Colors.grey3 },
  emphasis: { fontFamily: Fonts.Urbanist_SemiBold },
});
