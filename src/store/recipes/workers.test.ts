/*
 * Drives the recipe workers through a real store against a test server that answers by path or
 * with a set status. The tests dispatch actions as a screen would, then check the state, the
 * callbacks and the requests the server received. Workers finish on their own time, so a test
 * waits for a callback or polls with until before it looks.
 */
import { actions } from '../actions';
import { until } from '../testApp';
import { startTestStore } from '../testStore';

type Given = Awaited<ReturnType<typeof startTestStore>>;
let given: Given;
// A new store and server for each test, so held pages, errors and received requests do not leak
// from one into the next.
beforeEach(async () => {
  given = await startTestStore();
});
afterEach(async () => {
  await given.server.stop();
});

const recipe = (entity_id: number) => ({ entity_id: String(entity_id), title: `Recipe ${entity_id}` });
/**
 * The pager always claims 50 pages of 2, so the list never looks finished, however few ids are
 * passed.
 */
const page = (current_page: number, ...ids: number[]) => ({
  results: ids.map(recipe),
  pager: { count: 100, items_per_page: 2, current_page, pages: 50 },
});
/**
 * Undefined until a first page has been merged.
 */
const held = ({ getState }: Given) => getState().recipes.recipesMore.data?.map(({ entity_id }) => entity_id);

test('a section that fails leaves its neighbours alone, and the tab hears of it', async () => {
  const { dispatch, getState, answerPaths } = given;
  // The category path is left out on purpose: the server refuses it, and that is the one failure
  // this test needs.
  answerPaths({
    'api/en/recipe/featured': page(0, 1, 2),
    'api/en/recipe/more-recipe': page(0, 3, 4),
    'api/en/search': page(0, 5),
    'api/en/carousel/recipe': { results: [{ field_carousel_items: [recipe(6)] }] },
  });
  const outcome = await new Promise((resolve) =>
    dispatch(actions.getFullRecipesRequest({ callback: (...heard) => resolve(heard) })),
  );
  expect(outcome).toEqual([false, 'Refused: api/en/recipe/category']);
  const { categories, topBanners, featured, communityRecipes, recommends } = getState().recipes.recipesList;
  // Recommendations are an empty array rather than undefined because the store has no signed-in
  // user, and guests get an empty list without a request.
  expect([categories, topBanners?.length, featured?.length, communityRecipes?.length, recommends]).toEqual([
    undefined,
    1,
    2,
    1,
    [],
  ]);
  expect(held(given)).toEqual(['3', '4']);
  // The ad banner is asked for after the callback has run, so it has to be awaited separately.
  await until(() => getState().recipes.recipesList.adBanners);
});

test('the list goes on after what it holds, and a page from before a refresh is dropped', async () => {
  const { dispatch, answerPaths, server } = given;
  const loadMore = (...ids: number[]) => {
    // The first id also gives the page: loadMore(2, 12) answers with current_page 1 and recipes 2
    // and 12.
    answerPaths({ 'api/en/recipe/more-recipe': page(ids[0]! - 1, ...ids) });
    return new Promise((resolve) => dispatch(actions.getMoreRecipeListRequest({ callback: resolve })));
  };
  await loadMore(1, 11);
  await loadMore(2, 12);
  // No page was passed, so the numbers come from the state: -1 + 1 is 0, then 0 + 1 is 1.
  expect(server.received.map(({ path }) => path)).toEqual([
    '/api/en/recipe/more-recipe?Items_per_page=20&page=0',
    '/api/en/recipe/more-recipe?Items_per_page=20&page=1',
  ]);
  const arrive = ({ results, pager }: ReturnType<typeof page>) =>
    dispatch(actions.getMoreRecipesSuccess({ data: results, pager }));
  // Page 0 starts the list over, as a refresh does, and drops what pages 0 and 1 had brought.
  arrive(page(0, 7, 8));
  // After page 0 the list can only go on with page 1, so page 2 belongs to the list from before
  // and must not be merged.
  arrive(page(2, 3, 13));
  expect(held(given)).toEqual(['7', '8']);
});

test('a review stays as it is when it is liked already; any other refusal is told', async () => {
  const { dispatch, getState, server } = given;
  const review = { ex_entity_id: 5, entity_flag_like: { count: 4, flagged: 0 } };
  dispatch(actions.recipeReviewsListUpdated({ lstReview: [review] }));
  const like = async (status: number, message = '') => {
    server.answer(status, { message: { message } });
    const before = server.received.length;
    dispatch(actions.recipeReviewsLiekReview(review));
    // Counts from before the dispatch, because the server keeps the requests of earlier calls.
    await until(() => server.received.length > before);
    // The request has only reached the server at this point; the pause lets the answer travel back
    // into the store.
    await new Promise((resolve) => setTimeout(resolve, 20));
    const { recipeReview, error } = getState().recipes;
    return [recipeReview.lstReview[0]?.entity_flag_like, error?.errorMessage];
  };
  // This refusal means the like is there already, so neither the count nor the error changes.
  expect(await like(400, 'The user has already flagged the entity with the flag.')).toEqual([
    { count: 4, flagged: 0 },
    undefined,
  ]);
  // A like that goes through adds one, 4 to 5, and sets flagged to 1.
  expect(await like(200)).toEqual([{ count: 5, flagged: 1 }, undefined]);
  expect((await like(400, 'Reviews are closed.'))[1]).toBe('Reviews are closed.');
});

test('a refused folder request is told and stays until it is read; a new folder loads the list anew', async () => {
  const { dispatch, getState, answerPaths } = given;
  // No answer has been set for the folder path yet, so this first request is refused.
  dispatch(actions.recipeFolderCreateNew({ folderName: 'Soups' }));
  await until(() => getState().myRecipe.error);
  answerPaths({
    'api/en/collection/recipe': { data: { collection_id: 9 } },
    'api/en/collection/recipe/all': [{ collection_id: 9, collection_name: 'Soups', count: 0 }],
  });
  const id = await new Promise((onCompleted) =>
    dispatch(actions.recipeFolderCreateNew({ folderName: 'Soups', onCompleted })),
  );
  await until(() => getState().myRecipe.recipeFolders.lstFolders.length);
  expect(id).toBe(9);
  // The new folder succeeded, yet the earlier error is still held: success does not clear it.
  expect(getState().myRecipe.error?.errorMessage).toMatch(/^Something went wrong/);
  // An empty message is how the error is cleared.
  dispatch(actions.recipeFolderHasProblem(''));
  expect(getState().myRecipe.error).toBeUndefined();
});
