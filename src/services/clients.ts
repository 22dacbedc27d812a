import { settings } from '@/foundation/settings';

import { createClient } from './http/createClient';

// How a request is added:
// 1. Its path goes into `ApiEndPoint`.
// 2. The request module of its area gets a function that names the client, the path and the shape of the answer. It has
//    the key of its path as a name, unless a better one is in use:
//      getArticleDetail: (id: EntityId) =>
//        CmsApi.get(pathOf(ApiEndPoint.getArticleDetail, { id })).then(toFirst<ArticleDetail>),
// 3. A worker calls it, `yield* call(articleRequests.getArticleDetail, id)`, or a screen awaits it.
//
// Whatever goes wrong, the caller catches an `ApiError`; `getErrorMessage` makes the member's text of it. For session
// loss, blocked accounts, maintenance and outages the client itself opens the dialog or page. The error is an empty record
// when it has ended the session: there is nothing left to say.

/** Identity and loyalty. */
export const IndentifyApi = createClient('IndentifyApi', {
  sendsCredentials: true,
  leavesGuestsAlone: true,
  blocksAccounts: false,
  explainsForbidden: true,
  keepsAgent: false,
});

/** Recipes, articles and everything around them. */
export const CmsApi = createClient('CmsApi', {
  sendsCredentials: false,
  leavesGuestsAlone: false,
  blocksAccounts: true,
  explainsForbidden: false,
  keepsAgent: true,
});

/** The shop. */
export const EcomApi = createClient('EcomApi', {
  sendsCredentials: true,
  leavesGuestsAlone: false,
  blocksAccounts: true,
  explainsForbidden: false,
  keepsAgent: false,
});

/** Groups, discussions, events and chat. */
export const ForumApi = createClient('ForumApi', {
  sendsCredentials: true,
  leavesGuestsAlone: false,
  blocksAccounts: true,
  explainsForbidden: true,
  keepsAgent: false,
});

const clients = [IndentifyApi, CmsApi, EcomApi, ForumApi];

/** Every later request speaks for this member: token type, a blank, token. */
export const authorizeClients = (authorization: string) =>
  clients.forEach((client) => client.setHeaderToken(authorization));

export const clearClients = () => clients.forEach((client) => client.clearHeaderToken());

/** For whom requests speak: a member, a guest by the cart, or nobody. */
export interface Speaker {
  authorization?: string;
  cartToken?: string;
}

export const speakFor = ({ authorization, cartToken }: Speaker) => {
  if (authorization) authorizeClients(authorization);
  else if (cartToken) EcomApi.setHeaderToken(cartToken, true);
  else clearClients();
};

export const initClients = (speaker: Speaker) => {
  IndentifyApi.init(settings.INDENTIFY_URL);
  CmsApi.init(settings.CMS_URL);
  EcomApi.init(settings.ECOM_URL);
  ForumApi.init(settings.FORUM_URL);
  if (speaker.authorization || speaker.cartToken) speakFor(speaker);
};
