/*
 * Shows earlier search words until the trimmed text has three characters, and then the first
 * results for it. Typing and tapping an old word both go through `search`, which sets the text and
 * so the key of the request. Submitting goes through `showAll`, which opens the full list with the
 * same query. Results, a problem and the spinner exclude each other, in that order.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';

import { EmptyRecipes, HeaderApp, LoadProblem, openResource, RowItemSearch } from '@/components';
import { useRequest } from '@/foundation/hooks/useRequest';
import type { ResourceQuery } from '@/foundation/records/contentRoutes';
import { Colors } from '@/foundation/theme/Colors';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';
import { recipeRequests } from '@/services/recipeRequests';
import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { RecipesSelector } from '@/store/selectors';

/**
 * Counted after trimming: " ab " has two characters and starts no search.
 */
const SHORTEST = 3;

/** Searches recipes or articles while somebody types, and within a list when it was opened from one. */
export const RecipesSearchScreen = ({ route }: ScreenProps<typeof ROUTE_NAMES.RECIPES_SEARCH>) => {
  // The screen can be opened without parameters, hence the empty fallback.
  const { isArticles = false, req } = route.params ?? {};
  const type = isArticles ? 'article' : 'recipe';
  const { getHistoriesSearch, updateHistoriesSearch, removeKeywordHistoriesToSearch } = useAction(actions);
  const words = useAppSelector(RecipesSelector.getHistoriesSearch) ?? [];
  // Loads the words again when the kind changes, as recipes and articles are asked for separately.
  useEffect(() => {
    getHistoriesSearch({ isArticles });
  }, [getHistoriesSearch, isArticles]);

  const [typed, setTyped] = useState('');
  const word = typed.trim();
  const isSearching = word.length >= SHORTEST;
  // The restrictions of the list come first, so that the kind, the page size and the word set here
  // win over equal keys in `req`.
  const queryFor = (text: string): ResourceQuery => ({
    ...req,
    type,
    items_per_page: 10,
    word: text,
    goFrom: 'recipeSearch',
  });
  // For short text the first part of the key is false whatever was typed, so "a" and "ab" give the
  // same key.
  const {
    data: found,
    problem,
    retry,
  } = useRequest([isSearching && word, type], async () => {
    // Short text is answered with an empty list and costs no request.
    if (!isSearching) return [];
    const { results } = await recipeRequests.searchRecipes(type, { ...queryFor(word), page: 0 });
    return results;
  });

  // The field keeps the text as typed, or else a space between two words would vanish while
  // typing. The history gets the trimmed text.
  const search = (text: string) => {
    setTyped(text);
    const data = text.trim();
    if (data.length >= SHORTEST) updateHistoriesSearch({ data, isArticles });
  };
  // Stays here when the search for this very text is known to have found nothing. If "soup" gave
  // an empty list, submitting "soup" does nothing; while its answer is still pending, `found` is
  // not an empty list and the full list opens.
  const showAll = (text: string) => {
    const isFruitless = text === typed && found?.length === 0;
    if (text.trim().length >= SHORTEST && !isFruitless) {
      AppNavigator.navigate(ROUTE_NAMES.RECIPES_ALL, { ...route.params, req: queryFor(text) });
    }
  };

  return (
    <View style={styles.page}>
      <HeaderApp
        type="search"
        valueInput={typed}
        autoFocusSearchBar
        onSearchChange={search}
        inputSearchProps={{ returnKeyType: 'search', onSubmitEditing: ({ nativeEvent }) => showAll(nativeEvent.text) }}
      />
      {!isSearching ? (
        <FlatList
          data={words}
          keyExtractor={(entry) => entry}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
          ListEmptyComponent={EmptyRecipes}
          renderItem={({ item }) => (
            <RowItemSearch
              history
              data={item}
              searchKey={typed}
              onTapped={search}
              onTappedRemove={(data) => removeKeywordHistoriesToSearch({ data, isArticles })}
            />
          )}
        />
      ) : found ? (
        <FlatList
          data={found}
          keyExtractor={({ entity_id }) => String(entity_id)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
          ListEmptyComponent={EmptyRecipes}
          renderItem={({ item }) => (
            <RowItemSearch data={item} searchKey={word} onTapped={(data) => openResource(data, type)} />
          )}
        />
      ) : problem ? (
        <LoadProblem message={problem} onRetry={retry} />
      ) : (
        <ActivityIndicator color={Colors.primary} style={styles.busy} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  list: { flexGrow: 1, paddingVertical: 8 },
  busy: { marginTop: 20 },
});
