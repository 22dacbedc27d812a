/*
 * Lays out tiles in a scrolling panel and leads a tapped one either to a product page in the app
 * or to an external link. The isCate flag decides the title, the tile's look and the route's
 * parameters.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { NetWorkImage } from '@/components/basics/NetWorkImage';
import { Pressable } from '@/components/basics/Pressable';
import { Text } from '@/components/basics/Text';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { openExternalLink } from '@/foundation/helpers/links';
import type { BrandTile } from '@/foundation/records/shop';
import { I18n } from '@/foundation/texts/I18n';
import { Fonts } from '@/foundation/theme/Fonts';

import { AppNavigator } from '../AppNavigator';
import { ROUTE_NAMES } from '../routeNames';
import type { BrandsPopupProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';
import { SheetTitle } from './SheetTitle';

/** The shop's categories or brands as icons that lead to their page. */
export const BrandsPopup = ({ data, isCate = false, closeDialog }: BrandsPopupProps & ClosableDialog) => {
  // The popup closes first in both cases; navigate acts only after the current turn, so the page
  // opens once closeDialog has been called.
  const open = (tile: BrandTile) => {
    closeDialog();
    // Just brands follow their external link. A category that has one still opens inside the app.
    if (!isCate && tile.externalLink) openExternalLink(tile.externalLink);
    else {
      // Both kinds share one screen, and isBrand is what tells it that the tile is a brand; for a
      // category the flag is left out.
      AppNavigator.navigate(ROUTE_NAMES.PRODUCT_STACK, {
        screen: ROUTE_NAMES.PRODUCT_CATE_DETAIL,
        params: isCate ? { data: tile } : { data: tile, isBrand: true },
      });
    }
  };

  // Tiles are keyed by position, so entries with the same name don't clash. A brand shows its
  // picture alone, which makes the aria-label its only readable name.
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <SheetTitle title={I18n.t(isCate ? 'Categories' : 'Brands')} closeDialog={closeDialog} />
      </View>
      <ScrollView contentContainerStyle={styles.tiles}>
        {data.map((tile, index) => (
          <Pressable
            key={index}
            aria-label={tile.name}
            onPress={() => open(tile)}
            style={isCate ? styles.category : styles.brand}
          >
            <NetWorkImage source={{ uri: tile.field_icon }} contentFit="contain" style={styles.picture} />
            {isCate ? (
              <Text numberOfLines={2} style={styles.name}>
                {tile.name}
              </Text>
            ) : null}
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * A category is taller than a brand to leave room for two lines of name under the picture.
 */
const styles = StyleSheet.create({
  panel: { height: DeviceHelper.hp(50) },
  head: { marginHorizontal: 23, marginVertical: 20 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 20, padding: 20 },
  category: { width: 58, height: 132, alignItems: 'center' },
  brand: { width: 58, height: 39 },
  picture: { width: 59, height: 39 },
  name: { marginTop: 8, fontFamily: Fonts.Urbanist_SemiBold, fontSize: 14, textAlign: 'center' },
});
