/*
 * Checks contact data, writes profile forms into members and creates accounts. A member holds mail
 * and phone itself and again inside its profile, so updateProfile must change both together. It
 * does not check them: checkContact is a separate step that throws before anything is written if
 * called first. addMember leaves mail and phone empty for a later update to fill.
 */
import type { UserInfo } from '@/foundation/records/account';

import { refuse } from '../answers';
import { countryName } from '../data/countries';
import { findMember, type Member, members } from '../members';
import type { World } from '../world';
import { fileOf } from './file';

/** "True" in the records of the service, true in what the app sends. */
export const textBoolean = (value: unknown) => (String(value).toLowerCase() === 'true' ? 'True' : 'False');

/**
 * A plus sign and 8 to 15 digits, without spaces or dashes.
 */
const PHONE = /^\+\d{8,15}$/;
const MAIL = /^\S+@\S+\.\w{2,}$/;

/** Refuses an address or number that is no good or belongs to somebody else. */
export const checkContact = (world: World, { email, phone }: { email?: string; phone?: string }, self?: Member) => {
  const errors: Record<string, string> = {};
  // Free means that nobody is found or that the one found is self. Without self, as for a new
  // account, anybody found makes the contact taken.
  const taken = (contact: object) => ![undefined, self].includes(findMember(world, contact));
  if (email && !MAIL.test(email)) errors.email = 'The email address is not valid.';
  else if (email && taken({ email })) errors.email = `The email address ${email} is already taken.`;
  if (phone && !PHONE.test(phone)) errors.phone = 'The mobile number is not valid.';
  else if (phone && taken({ phone })) errors.phone = `The mobile number ${phone} is already taken.`;
  // The message is the first error, the email's before the phone's, while errors carries both for
  // the form. Contacts that are missing or empty are not checked.
  const [message] = Object.values(errors);
  if (message) throw refuse(400, message, { errors });
};

/** What registration and the profile forms send, by the field of the record that it fills. */
const FIELDS: Record<string, keyof UserInfo> = {
  first_name: 'field_first_name',
  last_name: 'field_last_name',
  alias: 'field_u_alias',
  field_u_alias: 'field_u_alias',
  gender: 'field_u_gender',
  birth_date: 'field_u_birth_date',
  profile_description: 'field_u_profile_description',
  cuisine_types: 'field_cuisine_types',
  key_ingredients: 'field_key_ingredients',
  dietary_preferences: 'field_dietary_preferences',
};

/** Writes the fields that a form has sent into the member's record. */
export const updateProfile = (world: World, member: Member, form: any) => {
  const { profile } = member;
  for (const [name, field] of Object.entries(FIELDS)) {
    // An empty text or null is written as well and so clears the field; only undefined leaves it
    // alone.
    if (form[name] !== undefined) Object.assign(profile, { [field]: form[name] });
  }
  if (form.email) member.mail = profile.mail = String(form.email).toLowerCase();
  if (form.phone) {
    // This has to come before member.phone is set, or the two would be equal and a new number
    // would keep the verification of the old one.
    if (form.phone !== member.phone) profile.field_is_verified_phone_number = 'False';
    member.phone = form.phone;
    profile.field_mobile_number = { title: form.phone };
  }
  // A country that countryName does not know leaves the old one in place.
  if (form.country) profile.field_country = countryName(form.country) ?? profile.field_country;
  // The level may come alone or in a list; the first entry is stored.
  if (form.cooking_level) [profile.field_cooking_level] = [form.cooking_level].flat();
  if (form.user_picture) profile.user_picture = { absolute_url: fileOf(world, form.user_picture) };
};

/** A new account with an empty record. */
export const addMember = (world: World, given: Pick<Member, 'password' | 'state' | 'social'>): Member => {
  // Needs at least one member in the world: for an empty list Math.max gives -Infinity.
  const id = Math.max(...members(world).map((one) => one.id)) + 1;
  // The membership number is derived from the id, so it differs for each account: id 2 gives
  // TAV48284.
  const profile: UserInfo = {
    entity_id: id,
    mail: '',
    field_country: 'Philippines',
    field_is_verified_phone_number: 'False',
    user_loyalty: { TierCode: 'Bronze', PointsBAL: 0, PointsToNextTier: 1000, CMCEarnedPoints: 0, ExpiryDate: '' },
    field_u_play_game_times: 0,
    field_u_forum_topic_count: 0,
    field_u_forum_comment_count: 0,
    field_ascentis_member_id: `TAV${48210 + id * 37}`,
  };
  const member: Member = { id, mail: '', phone: '', profile, ...given };
  members(world).push(member);
  return member;
};
