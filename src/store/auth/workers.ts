import { AppConstants } from '@/foundation/constants/AppConstants';
import { accountRequests } from '@/services/accountRequests';

import { answer, ask, askLoading, whileLoading } from '../ask';
import { call } from '../effects';
import { latest } from '../latest';
import * as actions from './actions';
import { forgetCredential } from './forgetCredential';
import { refreshMember } from './refreshMember';
import { signIn } from './signIn';
import { signOut } from './signOut';
import { signInSocially } from './socialSignIn';

const nothing = () => undefined;

const session = [
  latest(actions.loginRequest, signIn),
  latest(actions.loginSocialRequest, signInSocially),
  latest(actions.getUserInfoRequest, refreshMember),
  latest(actions.logoutRequest, signOut),
];

const registration = [
  latest(actions.checkExistAccountRequest, ({ callback, ...fields }) =>
    answer(callback, () => whileLoading(() => accountRequests.checkExistAccount(fields).then(() => fields))),
  ),
  latest(actions.registerAccountRequest, ({ callback, ...fields }) =>
    answer(callback, () => whileLoading(() => accountRequests.registerAccount(fields))),
  ),
];

const codes = [
  latest(actions.sendOTPRequest, ({ type, data, callback }) =>
    answer(callback, () => accountRequests.sendOTP(type, data)),
  ),
  latest(actions.resendOTPRequest, ({ data, callback }) =>
    answer(callback, () => whileLoading(() => accountRequests.resendOTP(data))),
  ),
  latest(actions.verifyOTPRequest, ({ data, otp, type, callback }) => {
    const fields = { otp, g_recaptcha: data.g_recaptcha, type };
    return answer(callback, () =>
      whileLoading(() => accountRequests.verifyOTP(data, fields).then((session) => ({ data: session }))),
    );
  }),
];

const settings = [
  latest(actions.updateInfoCurrentUserRequest, ({ submitData, apiType, onSuccess = nothing, onError = nothing }) => {
    const update = apiType === 'aliasOnly' ? accountRequests.updateCurrentUserAlias : accountRequests.updateCurrentUser;
    return askLoading(
      () => update(submitData),
      onSuccess,
      (reason) => onError(reason),
    );
  }),
  latest(actions.updateNotificationRequest, ({ submitData, onError = nothing }) =>
    askLoading(
      function* () {
        yield* call(accountRequests.settingNotification, submitData);
        yield* refreshMember();
      },
      nothing,
      (reason) => onError(reason),
    ),
  ),
  latest(actions.unLinkSocialRequest, ({ socialTypeKey, securePassword, onError = nothing }) =>
    askLoading(
      function* () {
        yield* call(accountRequests.unLinkSocial, socialTypeKey, securePassword);
        yield* refreshMember();
      },
      nothing,
      (reason) => onError(reason),
    ),
  ),
  latest(actions.checkPasswordRequest, ({ submitData, callback }) =>
    askLoading(
      () => accountRequests.checkPassword(submitData.password),
      () => callback(),
      // Called with nothing it would mean that the password was right.
      (reason = AppConstants.UNKNOW_ERROR_MESSAGE) => callback(reason),
    ),
  ),
];

const deletion = [
  latest(actions.getReasonDeleteAccountRequest, ({ onSuccess = nothing, onError = nothing }) =>
    ask(accountRequests.getReasonDeleteAccount, onSuccess, (reason) => onError(reason)),
  ),
  latest(actions.deleteAccountRequest, ({ onSuccess = nothing, onError = nothing }) =>
    ask(
      accountRequests.deleteAccount,
      ({ message = '' }) => onSuccess(message),
      (reason) => onError(reason),
    ),
  ),
  latest(actions.confirmDeleteAccountRequest, ({ submitData, onSuccess = nothing, onError = nothing }) =>
    askLoading(
      function* () {
        yield* call(accountRequests.confirmDeleteAccount, submitData);
        yield* forgetCredential();
      },
      onSuccess,
      (reason) => onError(reason),
    ),
  ),
];

export const authWorkers = [...session, ...registration, ...codes, ...settings, ...deletion];
