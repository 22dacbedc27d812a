import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import type { OtpRequestData, SignInBody, SocialLinkKey } from '@/foundation/records/account';
import type { ApiError, ApiResponse } from '@/foundation/records/api';
import type { EntityId } from '@/foundation/records/paging';
import { I18n } from '@/foundation/texts/I18n';

import { agreed, toAgreement, toData, toFileId, toList, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { IndentifyApi } from './clients';
import { pathOf, withQuery } from './http/addresses';
import type { UploadItem } from './http/createClient';
import { authorizationOf, withSessionToken } from './sessionRequests';

type Fields = Record<string, unknown>;
type Account = Pick<OtpRequestData, 'uid' | 'hash'>;

const platform = () => ({ field_user_register_platform: DeviceHelper.isAndroid() ? 'ANDROID' : 'IOS' });

const notVerified = (): ApiError => ({
  message: I18n.t('There_is_an_issue_with_OTP_veryfying__Please_try_again_later_'),
});

const toVerified = (body: unknown): SignInBody => {
  const session = toRecord<SignInBody>(agreed(body));
  if (session.message) throw notVerified();
  return session;
};

const toAccount = (body: unknown): OtpRequestData => toRecord(toData(body));

/** A service that tells nothing about the code has sent it all the same. */
const toSentCode = (body: unknown): Partial<OtpRequestData> => toData<Partial<OtpRequestData> | null>(body) ?? {};

/** Registration, one-time codes, passwords and the settings of an account. A refusal rejects with the server's reason. */
export const accountRequests = {
  /** Whether e-mail address and phone number are free; rejects when they aren't. */
  checkExistAccount: (fields: Fields) =>
    withSessionToken(() => IndentifyApi.post(ApiEndPoint.registerAccount, fields).then(toAgreement)),
  registerAccount: (fields: Fields) =>
    withSessionToken(() =>
      IndentifyApi.post(ApiEndPoint.registerAccount, { ...fields, ...platform() }).then(toAccount),
    ),

  sendOTP: (type: 'email' | 'sms', { uid, hash, g_recaptcha = '' }: OtpRequestData) => {
    const template = type === 'email' ? ApiEndPoint.sendOTPEmail : ApiEndPoint.sendOTPMobile;
    const path = withQuery(pathOf(template, { uid, hash }), { g_recaptcha });
    return withSessionToken(() => IndentifyApi.post(path, {}).then(toSentCode));
  },
  /** A right code authorizes what comes next: its answer is a session. */
  verifyOTP: ({ uid, hash }: Account, fields: { otp: string; type: string; g_recaptcha?: string }) =>
    withSessionToken(() =>
      IndentifyApi.post(pathOf(ApiEndPoint.verifyOTP, { uid, hash }), fields).then(toVerified, (error: ApiError) => {
        throw error.code === 401 ? notVerified() : error;
      }),
    ),
  resendOTP: ({ uid, hash }: Account) =>
    withSessionToken(() => IndentifyApi.post(pathOf(ApiEndPoint.resendOTP, { uid, hash })).then(toSentCode)),

  forgotPass: (fields: { email: string; phone: string }) =>
    withSessionToken(() => IndentifyApi.post(ApiEndPoint.forgotPass, fields).then(toAccount)),
  /** With `data`, the answer to a right code, it resets a forgotten password; else it changes the member's own. */
  resetPass: (fields: { pass: string; pass_confirm: string; pass_current?: string; data?: SignInBody }) =>
    withSessionToken(() =>
      IndentifyApi.post(ApiEndPoint.resetPass, fields, {
        isAuthor: true,
        authorization: fields.data && authorizationOf(fields.data),
      }).then(toAgreement),
    ),
  /** Rejects when the password isn't the member's. */
  checkPassword: (password: string) =>
    IndentifyApi.post(ApiEndPoint.checkPassword, { password }, { isAuthor: true, isNotTransform: true }).then(
      toAgreement,
    ),

  isValidReferralCode: (code: string) =>
    withSessionToken(() =>
      IndentifyApi.post(ApiEndPoint.checkValidReferralCode, { code }).then(
        (body) => toRecord<ApiResponse>(body).message === 'Valid',
      ),
    ),

  updateCurrentUser: (fields: Fields) =>
    withSessionToken(() => IndentifyApi.post(ApiEndPoint.updateCurrentUser, fields).then(toAgreement)),
  updateCurrentUserAlias: (fields: Fields) =>
    withSessionToken(() => IndentifyApi.patch(ApiEndPoint.updateCurrentUserAlias, fields).then(toAgreement)),
  /** Fills in the profile of a new account, which has an authorization of its own until its member signs in. */
  completeProfile: (fields: Fields, authorization?: string) =>
    withSessionToken(() =>
      IndentifyApi.post(
        ApiEndPoint.updateCurrentUser,
        { ...fields, ...platform() },
        { isNotTransform: true, authorization },
      ).then(toAgreement),
    ),
  uploadUserPicture: (file: UploadItem) => IndentifyApi.uploadMedia(ApiEndPoint.uploadUserPicture, file).then(toFileId),

  settingNotification: (fields: Fields) =>
    IndentifyApi.patch(ApiEndPoint.settingNotification, fields, { isNotTransform: true }).then(toAgreement),
  unLinkSocial: (kind: SocialLinkKey, password: string) =>
    IndentifyApi.patch(pathOf(ApiEndPoint.unLinkSocial, { kind }), { pass_current: password }).then(toAgreement),

  getReasonDeleteAccount: () =>
    IndentifyApi.get(ApiEndPoint.getReasonDeleteAccount).then(toList<{ tid: EntityId; name: string }>),
  /** Asks first; the answer's `message` is what the member has to confirm. */
  deleteAccount: () =>
    IndentifyApi.deleteWithBody(ApiEndPoint.deleteAccount)
      .then(agreed)
      .then(toRecord<ApiResponse>),
  confirmDeleteAccount: (fields: { reason: EntityId; other_text?: string }) =>
    IndentifyApi.deleteWithBody(ApiEndPoint.confirmDeleteAccount, fields, { isNotTransform: true }).then(toAgreement),
};
