/*
 * Fetches the daily missions and reports one as done, both through the CMS client. The answers
 * pass through shared converters, so callers get a list or a record and not the raw response.
 */
import type { DailyMissionRecord } from '@/foundation/records/missions';
import type { EntityId } from '@/foundation/records/paging';
import type { CRMReturnResult } from '@/foundation/records/rewards';

import { toList, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi } from './clients';

export const DailyMissionService = {
  getListDailyMission: () => CmsApi.get(ApiEndPoint.getListMission).then(toList<DailyMissionRecord>),
  /** Reports one interaction; its `ReturnStatus` says whether it counted. */
  letsCompleteDailyMission: (missionId: EntityId) =>
    CmsApi.post(ApiEndPoint.postCompleteMission, { entity_id: missionId }).then(toRecord<CRMReturnResult>),
};
