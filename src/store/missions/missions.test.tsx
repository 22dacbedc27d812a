// First, for it puts the phone in place.
import { startTestApp } from '../testApp';

import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { MissionType } from '@/foundation/constants/MissionType';
import type { DailyMissionRecord } from '@/foundation/records/missions';
import { DailyMissionService } from '@/services/DailyMissionService';

import { updateListDailyMission } from '../auth/actions';
import { DailyMissionHelper } from './DailyMissionHelper';
import { useDailyMission } from './useDailyMission';

/**
 * Builds an available mission with a limit of 2 a day. With the default `done` of 0 it is open,
 * and with 2 it is full, so isOpenMission turns it down.
 */
const mission = (entity_id: number, type: string, done = 0): DailyMissionRecord => ({
  entity_id,
  is_available: 1,
  field_mission_type: { field_interaction_type: type },
  field_num_of_interact: done,
  field_maximum_times_per_day: 2,
});

let app: Awaited<ReturnType<typeof startTestApp>>;
beforeEach(async () => {
  app = await startTestApp();
});
afterEach(() => {
  app.stop();
  jest.restoreAllMocks();
});

/**
 * The functions taken from the closed hook still work because they read and dispatch through the
 * store at each call, not through the rendered component.
 */
const useMissions = () => {
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app.store}>{children}</Provider>;
  const { result, unmount } = renderHook(useDailyMission, { wrapper });
  // A report goes on after its screen has closed.
  unmount();
  return result.current;
};
const counts = () => app.auth().dailyMissions.map(({ field_num_of_interact }) => field_num_of_interact);

// Missions 1 and 2 are open, while mission 3 stands at 2 of 2 and never reaches the service.
// Mission 2 gets status 2, so its report resolves to false, yet its held count still rises from 0
// to 1.
test('reports that overlap keep each other’s counts', async () => {
  const answers: (() => void)[] = [];
  jest
    .spyOn(DailyMissionService, 'letsCompleteDailyMission')
    .mockImplementation(
      (id) => new Promise((resolve) => answers.push(() => resolve({ ReturnStatus: id === 1 ? 1 : 2 }))),
    );
  const { startMission, completeMission } = useMissions();
  startMission(mission(1, MissionType.ReadArticle));
  startMission(mission(2, MissionType.JoinGroup));
  startMission(mission(3, MissionType.FollowUser, 2));

  // completeMission calls the service before its first await, so both resolvers are already in
  // `answers` when the next line reverses them and lets mission 2 answer first.
  const reports = [MissionType.ReadArticle, MissionType.JoinGroup, MissionType.FollowUser].map(completeMission);
  answers.reverse().forEach((answer) => answer());
  expect(await Promise.all(reports)).toEqual([true, false, false]);
  expect(counts()).toEqual([1, 1, 2]);
});

test('a mission of yesterday counts no more, and goes with the next list of the service', async () => {
  const old = { ...mission(1, MissionType.ReadArticle), missionDate: '2020-02-29' };
  // Dispatched directly, since startMission would stamp today's date over the old one.
  app.store.dispatch(updateListDailyMission([old]));
  const { startMission, completeMission, updateDailyMissionData } = useMissions();
  expect(await completeMission(MissionType.ReadArticle)).toBe(false);

  startMission(mission(2, MissionType.JoinGroup));
  startMission(mission(3, MissionType.FollowUser));
  const gone = { ...mission(3, MissionType.FollowUser), is_available: 0 };
  // The old mission falls out by its date although it is offered again, mission 3 by is_available
  // 0, and mission 2 takes over the offered count of 1.
  updateDailyMissionData([old, mission(2, MissionType.JoinGroup, 1), gone]);
  expect(counts()).toEqual([1]);
});

test('the first sign-in of a day is that of the device’s day and of this member', () => {
  // setHours works in local time and returns the timestamp of the day's start.
  const midnight = new Date().setHours(0, 0, 0, 0);
  const isFirst = (timeStamp: number, userId = 1) =>
    DailyMissionHelper.checkIfFirstLoginToday({ timeStamp, userId }, { entity_id: 1 });
  expect([isFirst(midnight - 1), isFirst(midnight), isFirst(midnight, 2)]).toEqual([true, false, true]);
});
