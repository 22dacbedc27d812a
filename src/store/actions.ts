import * as account from './account/actions';
import * as app from './app/actions';
import * as articles from './articles/actions';
import * as auth from './auth/actions';
import * as forum from './forum/actions';
import * as home from './home/actions';
import * as i18n from './i18n/actions';
import * as metaData from './metaData/actions';
import * as myArticle from './myArticle/actions';
import * as myRecipe from './myRecipe/actions';
import * as notification from './notification/actions';
import * as paymentAndAddress from './paymentAndAddress/actions';
import * as recipes from './recipes/actions';
import * as shop from './shop/actions';
import * as wevo from './wevo/actions';

/** Every action creator of the app. */
export const actions = {
  ...app,
  ...shop,
  ...i18n,
  ...auth,
  ...account,
  ...recipes,
  ...articles,
  ...home,
  ...myRecipe,
  ...forum,
  ...myArticle,
  ...paymentAndAddress,
  ...notification,
  ...metaData,
  ...wevo,
};
