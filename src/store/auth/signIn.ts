import { spawn } from 'redux-saga/effects';

import { LOGIN_TYPE } from '@/foundation/constants/LOGIN_TYPE';
import { AppsflyerHelper } from '@/foundation/helpers/AppsflyerHelper';
import type { SignInBody, UserInfo, UserRecordReply } from '@/foundation/records/account';
import type { ApiError } from '@/foundation/records/api';
import { I18n } from '@/foundation/texts/I18n';
import { notificationRequests } from '@/services/notificationRequests';
import { authorizationOf, sessionRequests } from '@/services/sessionRequests';
import { userRequests } from '@/services/userRequests';

import { getPollRequest } from '../app/actions';
import { call, put, select, type Worker } from '../effects';
import { askLoading } from '../ask';
import { DailyMissionHelper } from '../missions/DailyMissionHelper';
import { getNotificationSuccess } from '../notification/actions';
import { getCartInfoRequest } from '../shop/actions';
import { checkWevo } from '../wevo/checkWevo';
import * as actions from './actions';
import { forgetCredential } from './forgetCredential';
import { AuthSelector } from './selectors';
import type { SignInPayload } from './types';

function* recordLastLogin(user: UserInfo): Worker {
  if (DailyMissionHelper.checkIfFirstLoginToday(yield* select(AuthSelector.getLastLoginInfo), user)) {
    void DailyMissionHelper.sendDailyMissionNotification(
      I18n.t('__Earn_Everyday_Points__Unlock_Rewards___'),
      I18n.t(
        'Ready_to_boost_your_points__Complete_daily_tasks__engage_with_content__and_earn_rewards_along_the_way__Start_earning_now_',
      ),
    );
  }
  yield* put(actions.saveLastLogin({ timeStamp: Date.now(), userId: user.entity_id }));
}

/**
 * Begins a session, the only way there is. All that can fail comes first and under the new session's own authorization:
 * until everything is there, store and clients know nothing of it.
 */
export function* beginSession(session: SignInBody, type: LOGIN_TYPE, known?: UserRecordReply): Worker {
  const authorization = authorizationOf(session);
  const [record, notice, inbox] = yield* call(() =>
    Promise.all([
      known ?? sessionRequests.getCurrentUser(authorization),
      userRequests.checkUpdateProfileCampaign(authorization),
      notificationRequests.getListNotificationRequest({}, authorization),
    ]),
  );

  yield* put(actions.loginSuccess({ userInfo: session }));
  yield* put(actions.getUserInfoSuccess(record));
  yield* put(actions.onSaveLoginType(type));
  yield* put(actions.updateNeedShowCompleteProfileCampaignMessage(notice.message ? notice : undefined));
  yield* put(getNotificationSuccess(inbox));
  yield* put(getCartInfoRequest());
  yield* put(getPollRequest(true));
  yield spawn(checkWevo);
  AppsflyerHelper.startUserSession(record.data.entity_id);
  yield* recordLastLogin(record.data);
}

/** By a typed password, or by the one behind the biometric prompt. */
export const signIn = ({ callback, ...fields }: SignInPayload): Worker =>
  askLoading(
    function* () {
      const session = yield* call(sessionRequests.loginPassword, fields);
      if (fields.type !== LOGIN_TYPE.BIOMETRIC) yield* forgetCredential();
      yield* beginSession(session, fields.type);
      return session;
    },
    callback,
    (reason, error) => callback(null, reason ? (error as ApiError) : undefined),
  );
