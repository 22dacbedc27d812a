import { useStore } from 'react-redux';

import type { MissionType } from '@/foundation/constants/MissionType';
import { getErrorMessage } from '@/foundation/helpers/errors';
import { sameId } from '@/foundation/helpers/lists';
import type { DailyMissionRecord } from '@/foundation/records/missions';
import { I18n } from '@/foundation/texts/I18n';
import { AppDialog } from '@/navigation/AppDialog';
import { DailyMissionService } from '@/services/DailyMissionService';

import { updateListDailyMission } from '../auth/actions';
import { AuthSelector } from '../auth/selectors';
import { useAppSelector } from '../hooks';
import type { RootState } from '../rootReducer';

const COUNTED_NOT = 2;

/** Missions change at midnight UTC. */
const today = () => new Date().toISOString().slice(0, 10);

/** Whether an interaction of this type still counts towards the mission. */
export const isOpenMission = (mission: DailyMissionRecord, type: MissionType) =>
  mission.field_mission_type?.field_interaction_type === type &&
  mission.is_available === 1 &&
  (mission.field_num_of_interact ?? 0) < (mission.field_maximum_times_per_day ?? 0);

const hasSomeProblemHere = (error: unknown) => {
  const lstDecisions = [{ title: 'OK', decisionType: 'positive' as const }];
  AppDialog.showDecisionBottomSheet(
    { title: I18n.t('Error'), desciption: getErrorMessage(error), lstDecisions },
    true,
    false,
  );
};

/** The missions that the member has started today; every screen reports here what counts towards them. */
export const useDailyMission = () => {
  const store = useStore<RootState>();
  const listDailyMission = useAppSelector(AuthSelector.getListDailyMission);

  // Always from the list as it stands: reports of several screens overlap.
  const change = (by: (started: DailyMissionRecord[]) => DailyMissionRecord[]) => {
    const started = AuthSelector.getListDailyMission(store.getState());
    store.dispatch(updateListDailyMission(by(started)));
  };

  return {
    listDailyMission,
    hasSomeProblemHere,

    /** Reports one interaction. Resolves with whether it counted, and never rejects. */
    async completeMission(type: MissionType): Promise<boolean> {
      const mission = AuthSelector.getListDailyMission(store.getState()).find(
        (one) => one.missionDate === today() && isOpenMission(one, type),
      );
      if (!mission) return false;
      try {
        const { ReturnStatus } = await DailyMissionService.letsCompleteDailyMission(mission.entity_id);
        change((started) =>
          started.map((one) =>
            sameId(one.entity_id, mission.entity_id)
              ? { ...one, field_num_of_interact: (one.field_num_of_interact ?? 0) + 1 }
              : one,
          ),
        );
        return ReturnStatus !== COUNTED_NOT;
      } catch (error) {
        hasSomeProblemHere(error);
        return false;
      }
    },

    startMission(mission: DailyMissionRecord) {
      change((started) =>
        started.some(({ entity_id }) => sameId(entity_id, mission.entity_id))
          ? started
          : [...started, { ...mission, missionDate: today() }],
      );
    },

    /** Takes the server's counts over, and drops what was started on another day or is offered no more. */
    updateDailyMissionData(offered: DailyMissionRecord[]) {
      change((started) =>
        started
          .filter(({ missionDate }) => missionDate === today())
          .flatMap(({ entity_id }) => offered.filter((one) => sameId(one.entity_id, entity_id)).slice(0, 1))
          .filter(({ is_available }) => is_available === 1)
          .map((mission) => ({ ...mission, missionDate: today() })),
      );
    },
  };
};
