/*
 * Answers requests about a member's account out of the records of the world. Handlers that concern
 * the caller begin with `signedIn`, whose thrown refusal ends the call before anything is changed;
 * the lookups by uid or name and the problem report do without it. Changes are written straight
 * into the member's record, so the next request sees them.
 */
import { done, found, signedIn } from '../answers';
import { endSessions, members, withFormToken } from '../members';
import { checkContact, textBoolean, updateProfile } from '../records/profile';
import type { Routes } from '../routes';

const SWITCH = /^field_u_noti_/;

/** The member's own account: profile, notification switches, its end. */
export const account: Routes = {
  'POST /identity/api/user/edit': withFormToken((call) => {
    const member = signedIn(call);
    // Its result isn't used, so only a throw can stop the update below; it has to come before the
    // profile is touched.
    checkContact(call.world, call.body, member);
    updateProfile(call.world, member, call.body);
    member.profile.field_u_first_login = 'false';
    return done();
  }),
  'PATCH /identity/api/user-info/alias': withFormToken((call) => {
    signedIn(call).profile.field_u_alias = String(call.body.alias ?? '');
    return done();
  }),
  'PATCH /identity/api/notification/user/get': (call) => {
    const { profile } = signedIn(call);
    const { turn_on_all_notification: all, ...switches } = call.body;
    // Without the common switch the names come from the request, otherwise from the profile. The
    // filter below then lets only notification fields through, so a request can't write
    // `field_u_alias` here.
    const names = all === undefined ? Object.keys(switches) : Object.keys(profile);
    for (const name of names.filter((one) => SWITCH.test(one))) {
      Object.assign(profile, { [name]: textBoolean(all ?? switches[name]) });
    }
    return done();
  },
  // The first request warns, the confirmed one deletes.
  'DELETE /identity/api/user/delete': (call) => {
    const member = signedIn(call);
    // Anything but the exact text "true" gets the warning and changes nothing.
    if (call.query.get('confirmed') !== 'true') {
      const { PointsBAL = 0 } = member.profile.user_loyalty ?? {};
      return done(null, `Your recipes, folders and ${PointsBAL} points will be gone for good. Delete the account?`);
    }
    endSessions(call.world, member);
    // Removes the member from the world's own array; a filtered copy would leave the account in
    // place.
    members(call.world).splice(members(call.world).indexOf(member), 1);
    return done();
  },
  'GET /identity/api/user/is-popup': (call) => {
    if (signedIn(call).profile.field_cooking_level) return {};
    const message = 'Tell us what you like to cook and earn 100 points.';
    return { message: { title: 'Complete your profile', message } };
  },
  'GET /identity/api/user/:uid/food-references': ({ world, params }) => {
    // Ids are compared as text because the path gives `uid` as a string; an unknown one ends in a
    // 404.
    const { profile } = found(members(world).find(({ id }) => String(id) === params.uid));
    const { field_cuisine_types = [], field_key_ingredients = [] } = profile;
    return done({ field_cuisine_types, field_key_ingredients, field_special_tags: [] });
  },
  'GET /identity/api/users/options': ({ world, query }) => {
    // Sought without regard to case in first and last name joined by a space, so "a lu" finds Ana
    // Luna.
    const word = (query.get('name') ?? '').toLowerCase();
    return members(world)
      .map(({ id, profile }) => ({
        uid: String(id),
        first_name: profile.field_first_name ?? '',
        last_name: profile.field_last_name ?? '',
      }))
      .filter(({ first_name, last_name }) => `${first_name} ${last_name}`.toLowerCase().includes(word))
      .slice(0, 20);
  },
  'POST /identity/api/issue/report': ({ world, body }) => {
    world.say(`A problem was reported: ${body.body}`);
    return done();
  },
};
