/*
 * Fills the search slot of `HeaderApp` with a row that takes no typing itself: a tap on the icon,
 * or on the box that looks like a field, calls `goToSearch`. The text in the box comes from the
 * owner and passes through `HighlightText`, which gets the words to emphasise and the style for
 * them. No state is held here, so what is shown changes only with the props.
 */
import { StyleSheet, View } from 'react-native';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { HighlightText } from '../basics/HighlightText';
import { Pressable } from '../basics/Pressable';
import { CartButton } from './CartButton';
import { HeaderApp } from './HeaderApp';

interface Props {
  /** Opens the search screen. */
  goToSearch: () => void;
  /** The text in the field, and the word in it that is emphasised. */
  textToHighLight?: string;
  /**
   * Has no effect while `showSearchIcon` is set, since the icon stands there without any text.
   */
  searchWords?: string;
  /** Only an icon instead of the field. */
  showSearchIcon?: boolean;
  /**
   * Puts the cart button at the end of the row, after the icon or the field.
   */
  hasCart?: boolean;
  isTransparentHeader?: boolean;
}

/** A bar whose search field leads to a search screen. */
export const HeaderSearch = ({
  goToSearch,
  textToHighLight = '',
  searchWords,
  showSearchIcon = false,
  hasCart = false,
  isTransparentHeader = false,
}: Props) => (
  <HeaderApp
    type="search"
    isTransparentHeader={isTransparentHeader}
    customSearchBar={
      <View style={styles.row}>
        {showSearchIcon ? (
          <Pressable aria-label="Search" hitSlop={AppConstants.hitSlop} onPress={goToSearch}>
            <ImageSvgs.SearchWhite />
          </Pressable>
        ) : (
          <Pressable aria-label="Search" activeOpacity={1} onPress={goToSearch} style={styles.field}>
            <HighlightText
              text={textToHighLight}
              words={searchWords}
              numberOfLines={1}
              highlightStyle={styles.emphasis}
            />
          </Pressable>
        )}
        {hasCart ? <CartButton /> : null}
      </View>
    }
  />
);

/**
 * `flex-end` matters for the icon, which doesn't grow and so sits at the right; the field fills
 * the row through `flex: 1`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 16, paddingRight: 4 },
  field: {
    flex: 1,
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.grey5,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  emphasis: { fontFamily: Fonts.Urbanist_SemiBold },
});
