/*
 * Shows one searchable, sortable list whose kind follows from the route params. The params become
 * a query, and the query feeds a paged loader that supplies the rows. The params also decide the
 * advertisement and the text in the search bar. The same loading function serves the next page and
 * the retry after a failure.
 */
import { StyleSheet, View } from 'react-native';

import {
  AdBanner,
  AppHeaderSearchBar,
  EmptyRecipes,
  ListFooter,
  LoadProblem,
  PlaceHolderList,
  RecipesList,
  SortFilterView,
  useResourceList,
} from '@/components';
import { AppConstants } from '@/foundation/constants/AppConstants';
import { useRequest } from '@/foundation/hooks/useRequest';
import type { RecipesAllParams } from '@/foundation/records/contentRoutes';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';
import { contentRequests } from '@/services/contentRequests';
import { recipeRequests } from '@/services/recipeRequests';

import { useListQuery } from './useListQuery';

/**
 * Kept outside the component so that a route without params yields the same object at each render.
 */
const NO_PARAMS: RecipesAllParams = {};

/** Which advertisement stands above a list; the whole list of recipes has none. */
const bannerSection = ({ isArticles, isRecipesMore, req }: RecipesAllParams) => {
  // A search word comes first: articles with a word give article_search, even where the list would
  // otherwise have no banner.
  const kind = isArticles ? 'article' : 'recipe';
  if (req?.word) return `${kind}_search`;
  return isRecipesMore ? undefined : `${kind}_list`;
};

/** Any list of recipes or of articles: a category, a tag, an owner, what a search found, or all. */
export const RecipesAllScreen = ({ route }: ScreenProps<typeof ROUTE_NAMES.RECIPES_ALL>) => {
  const params = route.params ?? NO_PARAMS;
  const { query, canFilter, openSort, openFilter } = useListQuery(params);
  // The page size falls back to the constant when the query has none. It's set again after the
  // query is spread below, since an undefined value there would otherwise win.
  const { type, items_per_page = AppConstants.DEFAULT_ITEMS_PER_PAGE } = query;

  const { items, isLoading, problem, loadMore } = useResourceList(query, (page) =>
    recipeRequests.searchRecipes(type, { ...query, items_per_page, page }),
  );
  const section = bannerSection(params);
  // Hooks can't be skipped, so a list without a section still passes through here and gets an
  // empty array without asking the server.
  const { data: banners } = useRequest(section, async () => (section ? contentRequests.getAdBanner(section) : []));

  // An empty array still counts as loaded and leads to the empty notice. The full-page problem
  // appears just while there are no items at all; once there are some, a failure shows in the
  // footer and the list remains.
  return (
    <View style={styles.page}>
      <SearchSummary params={params} />
      <AdBanner data={banners?.[0]} />
      <SortFilterView canFilter={canFilter} onTappedSort={openSort} onTappedFilter={openFilter} />
      {items ? (
        <RecipesList
          data={items}
          type={type}
          onLoadMore={loadMore}
          empty={<EmptyRecipes hasDescription />}
          footer={<ListFooter isLoading={isLoading} problem={problem} onRetry={loadMore} />}
        />
      ) : problem ? (
        <LoadProblem message={problem} onRetry={loadMore} />
      ) : (
        <PlaceHolderList />
      )}
    </View>
  );
};

/** Says what is listed. A tap on it searches within that. */
const SearchSummary = ({ params }: { params: RecipesAllParams }) => {
  const { name, isArticles, req } = params;
  const listName = name ?? I18n.t(isArticles ? 'ARTICLE.PLACEHOLDER_SEARCH' : 'RECIPE.PLACEHOLDER_SEARCH');
  const word = req?.word;
  // The first key includes the space before the quote, so that without a word the space goes too.
  // With the word pie, the inserted part is a space and then ''pie''.
  const text = I18n.fill(I18n.t("Search_'{x}'_in_{name}"), {
    " '{x}'": word ? ` ''${word}''` : '',
    '{name}': listName,
  });
  return (
    <AppHeaderSearchBar
      searchBarType="touch"
      searchTitle={text}
      needHighlighTheseWordsInTitle={word ? [listName, word] : [listName]}
      onSearchBarTapped={() => AppNavigator.navigate(ROUTE_NAMES.RECIPES_SEARCH, params)}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
