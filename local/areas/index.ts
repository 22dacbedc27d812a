import type { Routes } from '../routes';
import { articles } from './articles';
import { cart } from './cart';
import { comments } from './comments';
import { flags } from './flags';
import { folders } from './folders';
import { recipes } from './recipes';
import { reviews } from './reviews';
import { search } from './search';
import { session } from './session';
import { site } from './site';
import { start } from './start';
import { uploads } from './uploads';
import { vocabularies } from './vocabularies';

/** Every area of the local server. A new one is a file beside this one and a line here. */
export const areas: Routes[] = [
  articles,
  cart,
  comments,
  flags,
  folders,
  recipes,
  reviews,
  search,
  session,
  site,
  start,
  uploads,
  vocabularies,
];
