/*
 * Shows recipes as large slides with page dots over them, or a plain coloured strip when there are
 * none. The carousel and the dots are given the same shared value, which links the dots to the
 * sliding. Tapping a slide opens its recipe.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { Carousel, NetWorkImage, openResource, Pagination, ResourceInfo, shade } from '@/components';
import { getMediaFile } from '@/foundation/helpers/media';
import type { RecipeItem } from '@/foundation/records/recipes';
import { Colors } from '@/foundation/theme/Colors';

const open = (recipe: RecipeItem) => openResource(recipe, 'recipe');

/** The recipes that slide by at the top of the tab. */
export const RecipeTopBannerCarousel = ({ data }: { data: RecipeItem[] }) => {
  // The height is the smaller of two limits. A window of 360 by 800 gives 600 from the width and
  // 616 from the height, so 600 holds; at 800 by 600 the height limits it to 462.
  const { width, height: screen } = useWindowDimensions();
  const animValue = useSharedValue(0);
  // Something of what follows stays in sight, also on a wide screen.
  const height = Math.min(width / 0.6, screen * 0.77);
  // This return has to stay below the hooks, which React needs in the same order at each render,
  // with or without data.
  if (data.length === 0) return <View style={styles.none} />;
  return (
    <View>
      <Carousel
        data={data}
        width={width}
        height={height}
        animValue={animValue}
        onTappedSlide={open}
        renderSlide={(recipe) => <Slide recipe={recipe} />}
      />
      <View style={styles.dots}>
        <Pagination data={data} animValue={animValue} />
      </View>
    </View>
  );
};

/**
 * The info block comes after the picture so that it's drawn over it.
 */
const Slide = ({ recipe }: { recipe: RecipeItem }) => (
  <>
    <NetWorkImage
      source={{ uri: getMediaFile(recipe.field_thumbnail) }}
      contentFit="cover"
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.info}>
      <ResourceInfo item={recipe} type="recipe" titleStyle={styles.title} />
    </View>
  </>
);

/**
 * The info's bottom padding of 36 keeps its text above the dots, which sit 10 from the edge.
 */
const styles = StyleSheet.create({
  /** Room for the header that lies over the tab. */
  none: { height: 90, backgroundColor: Colors.primary },
  dots: { position: 'absolute', left: 0, right: 0, bottom: 10 },
  info: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    paddingTop: 80,
    paddingHorizontal: 16,
    paddingBottom: 36,
    ...shade(0.85),
  },
  title: { fontSize: 26, lineHeight: 32 },
});
