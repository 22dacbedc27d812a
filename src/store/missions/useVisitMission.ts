/*
 * On mount, looks in the started missions for an open one of type ReadSpecificContent and reports
 * it if the member is signed in and its redirect address matches the page. The date is checked
 * afterwards by completeMission.
 */
import { useEffect, useEffectEvent } from 'react';

import { MissionType } from '@/foundation/constants/MissionType';

import { useAppSelector } from '../hooks';
import { AuthSelector } from '../selectors';
import { isOpenMission, useDailyMission } from './useDailyMission';

/** Reports, once, that the page was opened to which today's mission leads. */
export const useVisitMission = (page: RegExp) => {
  const isSignedIn = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const { listDailyMission, completeMission } = useDailyMission();
  const report = useEffectEvent(() => {
    const mission = listDailyMission.find((one) => isOpenMission(one, MissionType.ReadSpecificContent));
    if (isSignedIn && page.test(mission?.field_url_redirect ?? ''))
      void completeMission(MissionType.ReadSpecificContent);
  });
  // Empty dependencies run this once per mount.
  useEffect(() => report(), []);
};
