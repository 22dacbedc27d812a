/*
 * Offers daily missions, credits the points they bring and ranks members by points earned. How
 * often a mission was done is kept per world; the list reads that count and completing a mission
 * raises it. Completing looks the mission up in the same list, so limit and count are the ones the
 * member sees. `creditPoints` writes to the member's profile, which is where the leaderboard takes
 * its totals from.
 */
import type { DailyMissionRecord } from '@/foundation/records/missions';

import { done, found, refuse, signedIn } from '../answers';
import { missions as rows } from '../data/missions';
import { now } from '../dates';
import { type Member, members } from '../members';
import { picture } from '../records/picture';
import type { Call, Routes } from '../routes';
import { kept } from '../world';

/** How often somebody has done something on one (UTC) day: "member day mission". */
const counts = kept(() => new Map<string, number>());

/**
 * The day is part of the key, so a new day starts at zero without any reset.
 */
const dayKey = ({ id }: Member, what: string) => `${id} ${now().slice(0, 10)} ${what}`;

/** Adds points and says so as the loyalty server does. */
export const creditPoints = (member: Member, points: number) => {
  // `??=` stores the new object on the profile; with a plain default the points would be lost
  // after the call.
  const loyalty = (member.profile.user_loyalty ??= {});
  loyalty.PointsBAL = (loyalty.PointsBAL ?? 0) + points;
  loyalty.CMCEarnedPoints = (loyalty.CMCEarnedPoints ?? 0) + points;
  // Stops at zero: with 30 points to go, a credit of 50 leaves 0, not -20.
  loyalty.PointsToNextTier = Math.max(0, (loyalty.PointsToNextTier ?? 0) - points);
  return {
    ReturnStatus: 1,
    ReturnMessage: '',
    TransactionReferenceInfo: { MovementLists: [{ PointsRebateValue: points }] },
  };
};

const list = (call: Call): DailyMissionRecord[] => {
  const member = signedIn(call);
  // Ids follow from the position in the data, the first being 801. Reordering the rows would
  // attach today's counts to other missions.
  return rows.map(([type, title, about, points, times, icon, path], index) => ({
    entity_id: 801 + index,
    title,
    field_description: `<p>${about}</p>`,
    field_mission_image_icon: picture(icon, '?plain&w=160&h=160'),
    field_points_description: `+${points} points`,
    field_mission_type: { field_interaction_type: type },
    is_available: 1,
    field_num_of_interact: counts(call.world).get(dayKey(member, String(801 + index))) ?? 0,
    field_maximum_times_per_day: times,
    field_url_redirect: `/site/${path}`,
  }));
};

/** Daily missions and the points that they bring. */
export const missions: Routes = {
  'GET /content/api/user-streak': list,
  'POST /content/api/missions': (call) => {
    const member = signedIn(call);
    const mission = found(list(call).find(({ entity_id }) => String(entity_id) === String(call.body.entity_id)));
    const count = mission.field_num_of_interact! + 1;
    if (count > mission.field_maximum_times_per_day!) return { ReturnStatus: 2, ReturnMessage: 'Done for today.' };
    counts(call.world).set(dayKey(member, String(mission.entity_id)), count);
    // The record holds the points only as text such as "+20 points", so the number comes from the
    // row: id 803 leads back to row 2.
    return creditPoints(member, rows[Number(mission.entity_id) - 801]![3]);
  },
  'POST /identity/api/crm/daily-engagement': (call) => {
    if (!call.body.entity_id) throw refuse(400, 'What was looked at?');
    signedIn(call);
    return done();
  },
  'GET /identity/api/campaign/leaderboard': (call) => {
    const self = signedIn(call);
    // `map` makes a new array, so sorting it leaves the world's own member order alone.
    const ranked = members(call.world)
      .map(({ id, profile }) => ({ id, profile, points: profile.user_loyalty?.CMCEarnedPoints ?? 0 }))
      .sort((one, other) => other.points - one.points)
      .map(({ id, profile, points }, index) => ({
        uid: String(id),
        rank: index + 1,
        points,
        name: profile.field_u_alias || profile.field_first_name,
        user_picture: profile.user_picture,
      }));
    // The caller is looked up in the full ranking, so somebody at rank 60 still gets a rank
    // although the list ends at 50.
    return { results: ranked.slice(0, 50), user_info: ranked.find(({ uid }) => uid === String(self.id)) };
  },
};
