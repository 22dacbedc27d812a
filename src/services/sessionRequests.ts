import type { SignInBody, UserRecordReply } from '@/foundation/records/account';
import type { ApiError } from '@/foundation/records/api';

import { toDone, toRecord, toText } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { IndentifyApi } from './clients';
import { withQuery } from './http/addresses';

/** A refusal can come as an answer without a token. */
const toSession = (body: unknown): SignInBody => {
  const session = toRecord<SignInBody>(body);
  if (!session.access_token) throw session as ApiError;
  return session;
};

/** The service wants a fresh token before it changes anything. Without one it says itself what is missing. */
const fetchSessionToken = async (): Promise<string | undefined> => {
  try {
    const token = toText((await IndentifyApi.post(ApiEndPoint.getSessionToken)) ?? '');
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

  logout: (pushToken: string) =>
    withSessionToken(() => IndentifyApi.post(ApiEndPoint.logout, { fcm_token: pushToken }).then(toDone)),

  /** The member's own record. An authorization of its own asks for the record of a new account. */
  getCurrentUser: (authorization?: string) =>
    IndentifyApi.get(
      ApiEndPoint.getCurrentUser,
      {},
      { headers: authorization ? { Authorization: authorization } : {} },
    ).then(toRecord<UserRecordReply>),
};
