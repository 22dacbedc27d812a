import type { ArticleItem } from '@/foundation/records/articles';
import type { ResourceType } from '@/foundation/records/content';
import type { RecipeItem } from '@/foundation/records/recipes';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

/** Opens the page of a recipe or article. */
export const openResource = (data: RecipeItem | ArticleItem, type: ResourceType) =>
  type === 'article'
    ? AppNavigator.navigate(ROUTE_NAMES.ARTICLE_STACK, { screen: ROUTE_NAMES.ARTICLE_DETAIL, params: { data } })
    : AppNavigator.navigate(ROUTE_NAMES.RECIPES_STACK, { screen: ROUTE_NAMES.RECIPES_DETAIL, params: { data } });
