import type { Routes } from '../routes';
import { account } from './account';
import { articles } from './articles';
import { banners } from './banners';
import { cart } from './cart';
import { comments } from './comments';
import { delivery } from './delivery';
import { events } from './events';
import { flags } from './flags';
import { folders } from './folders';
import { forum } from './forum';
import { forumPages } from './forumPages';
import { inbox } from './inbox';
import { missions } from './missions';
import { myContent } from './myContent';
import { passwords } from './passwords';
import { people } from './people';
import { polls } from './polls';
import { products } from './products';
import { recipes } from './recipes';
import { registration } from './registration';
import { reviews } from './reviews';
import { rewards } from './rewards';
import { search } from './search';
import { session } from './session';
import { shop } from './shop';
import { site } from './site';
import { social } from './social';
import { start } from './start';
import { uploads } from './uploads';
import { videoSite } from './videoSite';
import { vocabularies } from './vocabularies';
import { webShop } from './webShop';
import { wevo } from './wevo';

/** Every area of the local server. A new one is a file beside this one and a line here. */
export const areas: Routes[] = [
  account,
  articles,
  banners,
  cart,
  comments,
  delivery,
  events,
  flags,
  folders,
  forum,
  forumPages,
  inbox,
  missions,
  myContent,
  passwords,
  people,
  polls,
  products,
  recipes,
  registration,
  reviews,
  rewards,
  search,
  session,
  shop,
  site,
  social,
  start,
  uploads,
  videoSite,
  vocabularies,
  webShop,
  wevo,
];
