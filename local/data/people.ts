import type { Member } from '../members';
import { termIds } from './terms';

// To sign in with, all with the password "Adobo123!":
//   maria@tav.example  or mobile number 9171234567   an old hand: saved recipes, own uploads, messages, points
//   jose@tav.example   or mobile number 9181234567   signed in for the first time: nothing of his own yet
//   lola@tav.example   or mobile number 9191234567   never entered her code: the app asks for it
const PASSWORD = 'Adobo123!';

const SWITCHES = {
  field_u_noti_message_chat: 'True',
  field_u_noti_message_recipe: 'True',
  field_u_noti_message_article: 'True',
  field_u_noti_message_event: 'True',
  field_u_noti_message_shop: 'False',
  field_u_noti_mentions_replies: 'True',
  field_u_noti_comments_on_post: 'True',
  field_u_noti_new_followers: 'True',
  field_u_noti_new_posts_of_users: 'False',
  field_u_noti_point_earned_redemp: 'True',
};

const TIERS = [
  { TierCode: 'Bronze', PointsBAL: 240, PointsToNextTier: 760, CMCEarnedPoints: 240 },
  { TierCode: 'Silver', PointsBAL: 1850, PointsToNextTier: 1150, CMCEarnedPoints: 2350 },
  { TierCode: 'Gold', PointsBAL: 6420, PointsToNextTier: 0, CMCEarnedPoints: 8120 },
];

type Row = [
  first: string,
  last: string,
  alias: string,
  picture: string,
  tier: number,
  topics: number,
  comments: number,
];

// Their ids count from 1, in this order.
const ROWS: Row[] = [
  ['Maria', 'Santos', 'Marya Luto', 'woman-medium', 1, 14, 86],
  ['Jose', 'Reyes', '', 'man-medium', 0, 0, 0],
  ['Corazon', 'Bautista', 'Lola Cora', 'old-woman-medium', 2, 2, 11],
  ['Andres', 'Villanueva', 'Chef Andoy', 'man-cook-medium', 2, 41, 260],
  ['Liza', 'Mendoza', 'Kusina ni Liza', 'woman-cook-medium', 2, 37, 212],
  ['Ramon', 'Cruz', 'Mang Ramon', 'man-beard-medium', 1, 22, 143],
  ['Teresa', 'Garcia', 'Tess Bakes', 'woman-curly-hair-medium', 1, 19, 97],
  ['Paolo', 'Aquino', 'Pao', 'man-curly-hair-medium', 0, 8, 51],
  ['Ines', 'Navarro', 'Ilonggo Ines', 'woman-with-headscarf-medium', 1, 17, 74],
  ['Miguel', 'Torres', 'Grill Master Migs', 'man-bald-medium', 1, 12, 66],
  ['Grace', 'Lim', 'Gracie Wok', 'woman-student-medium', 0, 9, 38],
  ['Benjie', 'Ocampo', 'Benjie Bagnet', 'man-farmer-medium', 0, 6, 33],
  ['Sofia', 'Ramos', 'Sofi Sweets', 'girl-medium', 0, 5, 27],
  ['Ernesto', 'Dela Cruz', 'Tito Erning', 'old-man-medium', 1, 11, 58],
  ['Tav', 'Kitchen', 'Tav Kitchen', 'cook-medium', 2, 24, 40],
];

/** The house itself writes recipes and articles too. */
export const TAV = 15;

const CHEFS = [4, 5];

/** Whose recipes these are, in the words of the search. */
export const roleOf = (id: number) => (id === TAV ? 'tav' : CHEFS.includes(id) ? 'chef' : 'community');

const member = ([first, last, alias, picture, tier, topics, comments]: Row, index: number): Member => {
  const id = index + 1;
  const mail = `${first.toLowerCase()}@tav.example`;
  const phone = `+639${String(17 + index).padStart(2, '0')}1234567`;
  return {
    id,
    mail,
    phone,
    password: PASSWORD,
    state: 'active',
    social: {},
    profile: {
      entity_id: id,
      mail,
      field_first_name: first,
      field_last_name: last,
      field_u_alias: alias,
      field_u_gender: picture.includes('man') && !picture.includes('woman') ? 'male' : 'female',
      field_u_birth_date: `19${70 + index * 2}-0${(index % 9) + 1}-15`,
      field_mobile_number: { title: phone },
      field_is_verified_phone_number: 'True',
      field_country: 'Philippines',
      field_u_profile_description: '',
      user_picture: { absolute_url: `/site/pictures/${picture}.png?plain&w=240&h=240` },
      user_loyalty: { ...TIERS[tier], ExpiryDate: `${new Date().getFullYear()}-12-31` },
      field_u_play_game_times: 0,
      field_u_forum_topic_count: topics,
      field_u_forum_comment_count: comments,
      field_u_first_login: 'false',
      field_ascentis_member_id: `TAV${String(48210 + id * 37)}`,
      field_cuisine_types: [],
      field_key_ingredients: [],
      field_dietary_preferences: [],
      ...SWITCHES,
    },
  };
};

/** The community. Every server gets people of its own, who may change. */
export const people = (): Member[] => {
  const all = ROWS.map(member);
  all[2]!.mail = all[2]!.profile.mail = 'lola@tav.example';
  all[2]!.state = 'unverified';
  // The account behind the browser's Facebook window; those of Google and TikTok are new to the service.
  all[0]!.social = { social_auth_facebook: 'browser-facebook' };
  const [beginner, homeCook] = termIds('Beginner, Home cook');
  for (const { id, profile } of all) profile.field_cooking_level = id === 2 ? undefined : id % 2 ? homeCook : beginner;
  all[0]!.profile.field_cuisine_types = termIds('Filipino, Chinese');
  all[0]!.profile.field_key_ingredients = termIds('Chicken meat, Shrimp, Rice');
  all[0]!.profile.field_u_profile_description = 'Nanay of two. Weeknights are for adobo, Sundays for everything else.';
  return all;
};
