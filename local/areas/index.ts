import type { Routes } from '../routes';
import { cart } from './cart';
import { session } from './session';
import { site } from './site';
import { start } from './start';

/** Every area of the local server. A new one is a file beside this one and a line here. */
export const areas: Routes[] = [cart, session, site, start];
