/*
 * Draws what stands above the endless recipe list, from banners down to the heading of that list.
 * The content comes from the store, while the parent passes in a loading problem and the way to
 * retry. A section that is undefined hasn't arrived yet, and for banners and categories that
 * decides between placeholder and content. The smaller sections simply stay away until they have
 * recipes.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  AdBanner,
  LoadProblem,
  PlaceHolderGrid,
  PlaceHolderList,
  RecipesList,
  ResourceCard,
  Text,
  TouchableText,
} from '@/components';
import type { RecipeItem } from '@/foundation/records/recipes';
import { I18n } from '@/foundation/texts/I18n';
import { Fonts } from '@/foundation/theme/Fonts';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import { useAppSelector } from '@/store/hooks';
import { RecipesSelector } from '@/store/selectors';

import { RecipeCategoryGrid } from './RecipeCategoryGrid';
import { RecipeTopBannerCarousel } from './RecipeTopBannerCarousel';

const { RECIPES_STACK, RECIPES_ALL, RECIPE_MADE_FOR_YOU } = ROUTE_NAMES;

const openMadeForYou = () => AppNavigator.navigate(RECIPES_STACK, { screen: RECIPE_MADE_FOR_YOU });
/**
 * The name is translated at the moment of the tap, not when the module loads, so it follows the
 * language in use by then.
 */
const openCelebrities = () =>
  AppNavigator.navigate(RECIPES_STACK, {
    screen: RECIPES_ALL,
    params: { name: I18n.t('Celebrity_Specials'), req: { role1: 'chef', type: 'recipe' } },
  });

interface Props {
  /** Why something didn't come. */
  problem?: string;
  onRetry: () => void;
}

/** What the tab shows before its endless list. Each section keeps its last content until the next comes. */
export const RecipesHomeSections = memo(function RecipesHomeSections({ problem, onRetry }: Props) {
  const sections = useAppSelector(RecipesSelector.getRecipesList);
  // Undefined before the first page and 0 for an empty one; both leave out the heading of the
  // endless list.
  const hasMore = useAppSelector(RecipesSelector.getMoreRecipeData).data?.length;
  // With a problem and no banners, the carousel gets an empty list, whose strip leaves room for
  // the header. The message follows, and missing categories give way to nothing instead of a
  // placeholder that would seem to be loading. Sections that did arrive stay visible beside the
  // message.
  const { topBanners, categories, adBanners, recommends } = sections;
  return (
    <>
      {topBanners || problem ? <RecipeTopBannerCarousel data={topBanners ?? []} /> : <PlaceHolderList />}
      {problem ? <LoadProblem message={problem} onRetry={onRetry} /> : null}
      {categories ? <RecipeCategoryGrid data={categories} /> : problem ? null : <PlaceHolderGrid />}
      <AdBanner data={adBanners?.[0]} />
      {recommends && recommends.length > 0 ? (
        <Section title={I18n.t('Made_for_You')} onViewAll={openMadeForYou}>
          <View style={styles.grid}>
            {recommends.map((recipe) => (
              <ResourceCard key={recipe.entity_id} item={recipe} type="recipe" style={styles.card} />
            ))}
          </View>
        </Section>
      ) : null}
      <Row title={I18n.t('Featured_Recipes')} recipes={sections.featured} />
      <Row title={I18n.t('Celebrity_Specials')} recipes={sections.communityRecipes} onViewAll={openCelebrities} />
      <Row title={I18n.t('Community_Recipes')} recipes={sections.featuredCommunityRecipes} />
      {hasMore ? <Title>{I18n.t('More_Recipes')}</Title> : null}
    </>
  );
});

/**
 * Missing and empty lists are treated alike: the heading goes as well, so no title stands over
 * nothing.
 */
const Row = ({ title, recipes, onViewAll }: { title: string; recipes?: RecipeItem[]; onViewAll?: () => void }) =>
  recipes && recipes.length > 0 ? (
    <Section title={title} onViewAll={onViewAll}>
      <RecipesList layout="row" type="recipe" data={recipes} />
    </Section>
  ) : null;

const Section = ({ title, onViewAll, children }: { title: string; onViewAll?: () => void; children: ReactNode }) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Title>{title}</Title>
      {onViewAll ? <TouchableText text={I18n.t('View_all')} onTapped={onViewAll} /> : null}
    </View>
    {children}
  </View>
);

const Title = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.title}>
    {children}
  </Text>
);

/**
 * Two cards fit in a row, since three would need 120% before margins. In a grid 400 wide, 384
 * remain within the padding; each card starts at 153.6 plus 16 of margin and grows to 176. An odd
 * last card fills its row.
 */
const styles = StyleSheet.create({
  section: { paddingTop: 10, paddingBottom: 15 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingRight: 16 },
  title: { paddingHorizontal: 16, paddingVertical: 12, fontFamily: Fonts.Urbanist_SemiBold, fontSize: 18 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 },
  card: { height: 256, flexBasis: '40%', flexGrow: 1, margin: 8 },
});
