import { AppConstants } from '@/foundation/constants/AppConstants';
import type { SignInBody, UserRecordReply } from '@/foundation/records/account';
import type { ApiError } from '@/foundation/records/api';

import { toDone, toRecord, toText } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { IndentifyApi } from './clients';
import { withQuery } from './http/addresses';

/** A refusal can come as an answer without a token. */
const toSession = (body: unknown): SignInBody => {
  const session = toRecord<SignInBody>(body);
  if (!session.access_token) throw { message: AppConstants.UNKNOW_ERROR_MESSAGE, ...session } satisfies ApiError;
  return session;
};

const toMember = (body: unknown): UserRecordReply => {
  const reply = toRecord<UserRecordReply>(body);
  toRecord(reply.data);
  return reply;
};

/** By what the services know the session. */
export const authorizationOf = ({ token_type, access_token }: Pick<SignInBody, 'token_type' | 'access_token'>) =>
  `${token_type} ${access_token}`;

const getSessionToken = async (authorization?: string) =>
  toText((await IndentifyApi.post(ApiEndPoint.getSessionToken, undefined, { authorization, isAuthor: true })) ?? '');

/** The service wants a fresh token before it changes anything. Without one it says itself what is missing. */
const fetchSessionToken = async (): Promise<string | undefined> => {
  try {
    const token = await getSessionToken();
    IndentifyApi.setHeaderSessionToke(token);
    return token;
  } catch {
    return undefined;
  }
};

/** Sends what needs a session token. */
export const withSessionToken = async <Answer>(send: (token?: string) => Promise<Answer>): Promise<Answer> =>
  send(await fetchSessionToken());

export const sessionRequests = {
  /** One of e-mail address and phone is empty. */
  loginPassword: (fields: { email: string; phone: string; password: string; fcm_token: string; type: string }) =>
    withSessionToken(() => IndentifyApi.post(ApiEndPoint.loginPassword, fields).then(toSession)),

  /** Exchanges what a login provider gave for a session of the app. */
  exchangeSocialToken: (fields: Record<string, string>) =>
    withSessionToken((token) => {
      const form = new FormData();
      Object.entries(fields).forEach(([name, value]) => form.append(name, value));
      const state = fields.type === 'tiktok' ? (token ?? '') : undefined;
      return IndentifyApi.post(withQuery(ApiEndPoint.login, { state }), form).then(toSession);
    }),

  /** Ends a session that the app itself has left already. */
  logout: async (pushToken: string, authorization: string) => {
    const token = await getSessionToken(authorization).catch(() => '');
    const options = { headers: { 'X-CSRF-Token': token }, authorization, isAuthor: true };
    return IndentifyApi.post(ApiEndPoint.logout, { fcm_token: pushToken }, options).then(toDone);
  },

  /** The record of the member who is signed in, or of the one whose authorization is given. */
  getCurrentUser: (authorization?: string) =>
    IndentifyApi.get(ApiEndPoint.getCurrentUser, {}, { authorization }).then(toMember),
};
