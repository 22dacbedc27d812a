/*
 * Builds the server query for a list of recipes or articles and opens the sheet and the screen
 * that change it. The query is put together anew on each render from the route parameters, the
 * sort entries and the filter held in state. The two openers hand the state setters over as
 * callbacks, so a choice made there leads to a new render and a new query.
 */
import { useState } from 'react';

import { OtherMetaDataType } from '@/foundation/constants/OtherMetaDataType';
import { DataDefault } from '@/foundation/data/DataDefault';
import type { RecipesAllParams, ResourceQuery } from '@/foundation/records/contentRoutes';
import type { RecipeFilterGroup } from '@/foundation/records/recipes';
import { AppDialog } from '@/navigation/AppDialog';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import { useMetaData } from '@/store/metaData/useMetaData';

import { filterQuery, offeredGroups } from './filterQuery';

/**
 * The 'combined_time' order is left out for articles; recipes keep the full list.
 */
const sortOptions = (isArticles: boolean) => {
  const all = DataDefault.dataSortRecipe();
  return isArticles ? all.filter(({ value }) => value !== 'combined_time') : all;
};

/** What a list asks the server: its own restrictions, the chosen order and the chosen filter. */
export const useListQuery = (params: RecipesAllParams) => {
  // Without flags the list counts as one of recipes.
  const { isArticles = false, isRecipesMore = false, req } = params;
  const [sorts, setSorts] = useState(() => sortOptions(isArticles));
  const [isSorted, setIsSorted] = useState(false);
  const [filter, setFilter] = useState<RecipeFilterGroup[] | null>(null);

  const { dataFilterRecipe, dataFilterRecipeMapKey, articleCategory } = useMetaData([
    OtherMetaDataType.DATA_FILTER_RECIPE,
    OtherMetaDataType.ARTICLE_CATEGORY,
  ]);
  const groups = offeredGroups(params, dataFilterRecipe, articleCategory);

  // Until the sheet has been confirmed once, no order is sent, even if an entry is already marked
  // as selected.
  const sort = isSorted ? sorts.find(({ selected }) => selected) : undefined;
  // Later spreads win: the filter can replace a key of `req`, and the order can replace both. The
  // default `type` is used only when there is no `req`.
  const query: ResourceQuery = {
    ...(req ?? { type: isArticles ? 'article' : 'recipe' }),
    ...filterQuery(filter ?? [], dataFilterRecipeMapKey ?? {}),
    ...(sort && { sort_by: sort.value, sort_order: sort.key }),
  };

  return {
    query,
    canFilter: groups.length > 0,
    openSort: () =>
      AppDialog.showBottomSheet('Choosing', {
        data: sorts,
        canCancel: true,
        // The sheet's entries replace the old ones as a whole, because the `selected` mark read
        // above sits on them.
        onDone(_chosen, entries) {
          setSorts(entries);
          setIsSorted(true);
        },
      }),
    // A filter chosen earlier is opened again for editing, while `dataOrigin` carries the
    // untouched groups.
    openFilter: () =>
      AppNavigator.push(ROUTE_NAMES.FILTER_RECIPES, {
        data: filter ?? groups,
        dataOrigin: groups,
        hasSelected: !!filter,
        defaultFilter: isArticles
          ? req?.['field_article_category[0]']
          : isRecipesMore
            ? undefined
            : req?.['field_recipe_category[0]'],
        onUpdateFilter: setFilter,
      }),
  };
};
