/*
 * Reads the auth slice field by field. Values come straight from the state, so an unchanged state
 * gives the same reference.
 */
import type { DailyMissionRecord } from '@/foundation/records/missions';

import type { RootState } from '../rootReducer';

/**
 * One shared array, because a new `[]` on each call would look like a change to whoever compares
 * results by reference.
 */
const noMissions: DailyMissionRecord[] = [];

export const AuthSelector = {
  getUserInfo: ({ auth }: RootState) => auth.user,
  getProductsInCart: ({ auth }: RootState) => auth.productsInCart,
  getUserGuestInfo: ({ auth }: RootState) => auth.guest,
  getIsBiometricPromptEnable: ({ auth }: RootState) => auth.isBiometricPromptEnable,
  getLastLoginType: ({ auth }: RootState) => auth.lastLoginType,
  getNeedShowCompleteProfileCampaignMessage: ({ auth }: RootState) => auth.needShowCompleteProfileCampaignMessage,
  getLastLoginInfo: ({ auth }: RootState) => auth.lastLoginInfo,
  getListDailyMission: ({ auth }: RootState) => auth.dailyMissions ?? noMissions,
};
