/*
 * Joins the recipe workers of four modules into one list for the root.
 */
import { pageWorkers } from './pageWorkers';
import { reviewWorkers } from './reviewWorkers';
import { searchWorkers } from './searchWorkers';
import { tabWorkers } from './tabWorkers';

export const recipeWorkers = [...tabWorkers, ...searchWorkers, ...pageWorkers, ...reviewWorkers];
