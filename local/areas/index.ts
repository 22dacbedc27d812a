import type { Routes } from '../routes';
import { articles } from './articles';
import { cart } from './cart';
import { recipes } from './recipes';
import { search } from './search';
import { session } from './session';
import { site } from './site';
import { start } from './start';
import { vocabularies } from './vocabularies';

/** Every area of the local server. A new one is a file beside this one and a line here. */
export const areas: Routes[] = [articles, cart, recipes, search, session, site, start, vocabularies];
