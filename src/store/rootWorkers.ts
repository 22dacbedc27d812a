/*
 * Gathers the workers of the features into one list and hands it to watch.
 */
import { accountWorkers } from './account/workers';
import { appWorkers } from './app/workers';
import { authWorkers } from './auth/workers';
import { watch } from './latest';
import { myArticleWorkers } from './myArticle/workers';
import { myRecipeWorkers } from './myRecipe/workers';
import { recipeWorkers } from './recipes/workers';
import { savedItemWorkers } from './savedItems';
import { cartWorkers } from './shop/cartWorkers';

/**
 * A worker answers nothing until its list is spread in here, so a new feature needs its entry as
 * well as its reducer.
 */
const watchers = [
  ...appWorkers,
  ...authWorkers,
  ...accountWorkers,
  ...cartWorkers,
  ...recipeWorkers,
  ...myRecipeWorkers,
  ...myArticleWorkers,
  ...savedItemWorkers,
];

/** Answers the actions of the whole app for the life of the process. */
export const rootWorkers = () => watch(watchers);
