import { all, fork } from 'redux-saga/effects';

import { accountWorkers } from './account/workers';
import { appWorkers } from './app/workers';
import { authWorkers } from './auth/workers';
import type { Worker } from './effects';
import { myArticleWorkers } from './myArticle/workers';
import { myRecipeWorkers } from './myRecipe/workers';
import { recipeWorkers } from './recipes/workers';
import { savedItemWorkers } from './savedItems';
import { cartWorkers } from './shop/cartWorkers';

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

/** Starts every watcher of the app; they run side by side for the life of the process. */
export function* rootWorkers(): Worker {
  yield all(watchers.map((watcher) => fork(watcher)));
}
