/*
 * Puts the recipes tab together: one long list whose header holds the sections and whose rows are
 * the endless recipes. Opening the tab requests the sections, and a stale flag in the store asks
 * for a refresh. Failures of that first request show in the header, those of later pages in the
 * footer, each with its own retry. The title bar, the link to the full list and the location popup
 * lie over the list.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderScreenMainTab, ListFooter, LocationPopupView, RecipesList, TouchableText } from '@/components';
import { POPUP_LOCATION_TYPE } from '@/foundation/constants/POPUP_LOCATION_TYPE';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { useVisitMission } from '@/store/missions/useVisitMission';
import { AppSelector, RecipesSelector } from '@/store/selectors';

import { RecipesHomeSections } from './RecipesHomeSections';
import { useMoreRecipes } from './useMoreRecipes';

const openSearch = () => AppNavigator.navigate(ROUTE_NAMES.RECIPES_STACK, { screen: ROUTE_NAMES.RECIPES_SEARCH });
/**
 * The flag tells the opened screen that this is the whole list: it shows no advertisement there
 * and adds the filter by recipe owner.
 */
const openAll = () =>
  AppNavigator.navigate(ROUTE_NAMES.RECIPES_STACK, {
    screen: ROUTE_NAMES.RECIPES_ALL,
    params: { isRecipesMore: true },
  });

/** How much of the list's end the link over it covers. */
const SEE_MORE = 50;

/** The recipes tab: sections of the best, then everything else without end. */
export const RecipesScreen = () => {
  const { getFullRecipesRequest, getRefreshRecipeListsAll } = useAction(actions);
  const isStale = useAppSelector(RecipesSelector.getIsRecipeListNeedRefresh);
  const bottomSpace = useAppSelector(AppSelector.getMainTabSafeBottomSpace);
  const [problem, setProblem] = useState<string>();
  const more = useMoreRecipes();
  // Viewable items are the list's rows, not its header, so the link stays hidden while just the
  // sections are in sight.
  const [isAmongCards, setIsAmongCards] = useState(false);

  // A callback without a reason clears an earlier problem.
  const load = () => getFullRecipesRequest({ callback: (_isDone, reason) => setProblem(reason) });
  const begin = useEffectEvent(load);
  // Runs once, on mounting. The void keeps the request's result from being returned, as React
  // would take it for a cleanup.
  useEffect(() => void begin(), []);
  // The problem is cleared before asking again, so missing banners and categories show
  // placeholders while the answer is on its way.
  const retry = () => {
    setProblem(undefined);
    load();
  };
  useEffect(() => {
    if (isStale) getRefreshRecipeListsAll();
  }, [isStale, getRefreshRecipeListsAll]);
  // Matches paths that end in /recipes or /recipes/, but not /recipes/12.
  useVisitMission(/\/recipes\/?$/);

  return (
    <View style={styles.page}>
      <RecipesList
        layout="more"
        type="recipe"
        data={more.data ?? []}
        onLoadMore={more.loadMore}
        onViewableItemsChanged={({ viewableItems }) => setIsAmongCards(viewableItems.length > 0)}
        header={<RecipesHomeSections problem={problem} onRetry={retry} />}
        footer={
          <View style={{ paddingBottom: bottomSpace + SEE_MORE }}>
            <ListFooter isLoading={more.isLoading} problem={more.problem} onRetry={more.loadMore} />
          </View>
        }
      />
      <HeaderScreenMainTab title={I18n.t('RECIPE.HOME_SECTION')} onTappedSearch={openSearch} />
      {isAmongCards ? (
        <View style={[styles.seeMore, { bottom: bottomSpace }]}>
          <TouchableText text={I18n.t('See_more')} onTapped={openAll} containerStyle={styles.pill} />
        </View>
      ) : null}
      <LocationPopupView location={POPUP_LOCATION_TYPE.RECIPE} />
    </View>
  );
};

/**
 * With box-none the strip itself lets touches through to the cards beneath it, while the link
 * inside still receives them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  seeMore: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  pill: {
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
});
