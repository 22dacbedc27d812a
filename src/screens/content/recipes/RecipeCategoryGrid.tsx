/*
 * Lays out the recipe categories as tiles that each open the full recipe list. A community tile,
 * made on the device, is added after those from the data. It passes through the same steps as the
 * others, and a check on the category decides its query and its pictures. The query built here
 * also settles which filters the opened list will offer.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Pressable, Text } from '@/components';
import { CommunityRecipeHelper } from '@/foundation/helpers/CommunityRecipeHelper';
import { getMediaFile } from '@/foundation/helpers/media';
import type { ResourceQuery } from '@/foundation/records/contentRoutes';
import type { RecipeCategory } from '@/foundation/records/recipes';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { Images } from '@/foundation/theme/Images';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

const { declareCRCategory, isCRCategory } = CommunityRecipeHelper;

/**
 * The mapping names the one filter group that the opened list offers. Its fallback 'none' matches
 * no group in the tests, so no filter is offered; leaving the field out would offer all groups.
 * The community query does leave it out.
 */
const queryFor = (category: RecipeCategory): ResourceQuery =>
  isCRCategory(category)
    ? { role1: 'community', type: 'recipe' }
    : {
        'field_recipe_category[0]': category.entity_id,
        role1: 'tav',
        cat_filter_mapping: category.field_mapping_options ?? 'none',
        type: 'recipe',
      };

const open = (category: RecipeCategory) =>
  AppNavigator.navigate(ROUTE_NAMES.RECIPES_STACK, {
    screen: ROUTE_NAMES.RECIPES_ALL,
    params: { name: category.name, req: queryFor(category) },
  });

/** The categories, two in a row, and the members' own recipes as the last. An odd one out takes a whole row. */
export const RecipeCategoryGrid = ({ data }: { data: RecipeCategory[] }) => {
  // A new array, so the caller's data stays untouched. Four categories make five tiles, and the
  // last, at index 4, is wide; three make four tiles, and index 3 stays half a row. Without
  // categories the community tile stands alone and wide.
  const tiles = [...data, declareCRCategory()];
  return (
    <View style={styles.grid}>
      {tiles.map((category, index) => (
        <Tile key={category.entity_id} category={category} isWide={index === tiles.length - 1 && index % 2 === 0} />
      ))}
    </View>
  );
};

const Tile = ({ category, isWide }: { category: RecipeCategory; isWide: boolean }) => {
  const isOurs = isCRCategory(category);
  const picture = isOurs ? Images.CommunityRecipeCategoryThumbnail : getMediaFile(category.field_thumbnail);
  const icon = isOurs ? Images.CommunityRecipeCategoryIcon : getMediaFile(category.field_icon);
  return (
    <Pressable activeOpacity={0.9} onPress={() => open(category)} style={isWide ? styles.wide : styles.tile}>
      <Image source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.veil}>
        <Image source={icon} contentFit="contain" style={styles.icon} />
        <Text style={styles.name}>{category.name.toUpperCase()}</Text>
      </View>
    </Pressable>
  );
};

/**
 * Twice the width at twice the aspect ratio keeps the rows equally high: on a grid 400 wide, a
 * tile is 200 by 200 and the wide one 400 by 200. From 520 on, the maximum height of 260 holds for
 * both.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '50%', aspectRatio: 1, maxHeight: 260 },
  wide: { width: '100%', aspectRatio: 2, maxHeight: 260 },
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  icon: { width: 40, height: 40 },
  name: { textAlign: 'center', fontFamily: Fonts.Urbanist_Bold, fontSize: 16, color: Colors.white },
});
