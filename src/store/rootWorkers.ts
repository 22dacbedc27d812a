import { all, fork } from 'redux-saga/effects';

import { appWorkers } from './app/workers';
import type { Worker } from './effects';
import { myArticleWorkers } from './myArticle/workers';
import { myRecipeWorkers } from './myRecipe/workers';
import { recipeWorkers } from './recipes/workers';

/** Starts every watcher of the app; they run side by side for the life of the process. */
export function* rootWorkers(): Worker {
  yield all([...appWorkers, ...recipeWorkers, ...myRecipeWorkers, ...myArticleWorkers].map((watcher) => fork(watcher)));
}
