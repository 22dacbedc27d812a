/*
 * Shows members to one another: the most active ones, single profiles, and those whom the caller
 * follows or has blocked. Follows and blocks are marks that hold only ids, so the lists turn each
 * id back into a member with `find` and into a record with `entry`. That record tells about
 * blocking in both directions, and the profile page takes its two block fields from it. Nothing is
 * written here; the routes only read marks, members and topics.
 */
import { found, page, signedIn } from '../answers';
import { countMarks, isMarked, markedBy, marks } from '../marks';
import { asAuthor, type Member, members } from '../members';
import { topics } from '../records/forum';
import type { Call, Handler, Routes } from '../routes';
import { hasWords } from '../hasWords';

/**
 * Compares as strings, since ids arrive as numbers from records and as text from routes and marks.
 */
const find = ({ world }: Call, id: unknown) => found(members(world).find((member) => String(member.id) === String(id)));

/**
 * Whether `who` has blocked `whom`. Marks are kept under the one who is blocked, with the ids of
 * those who did it: if member 3 blocks member 7, "block_user 7" holds 3. Without `whom`, as for a
 * visitor who is not signed in, the answer is false.
 */
const hasBlocked = ({ world }: Call, who: Member, whom?: Member) =>
  Boolean(whom && marks(world).get(`block_user ${whom.id}`)?.has(who.id));

const entry = (call: Call, member: Member) => ({
  ...asAuthor(call.world, member.id),
  uid: String(member.id),
  is_block: isMarked(call, 'block_user', member.id) ? '1' : '0',
  is_block_by_other_user: hasBlocked(call, member, call.member) ? '1' : '0',
});

/**
 * Takes the flag and gives back a handler, so following and blocking differ only in the routes
 * below.
 */
const marked =
  (flag: string): Handler =>
  (call) =>
    markedBy(call, flag, signedIn(call)).map((id) => entry(call, find(call, id)));

/**
 * Like `marked`, but narrowed by name. The names are on the profile, so ids become members before
 * the filter, and each result is wrapped in `uid`.
 */
const search =
  (flag: string): Handler =>
  (call) =>
    markedBy(call, flag, signedIn(call))
      .map((id) => find(call, id))
      .filter(({ profile }) => {
        const { field_u_alias, field_first_name, field_last_name } = profile;
        return hasWords(`${field_u_alias} ${field_first_name} ${field_last_name}`, call.query.get('word'));
      })
      .map((member) => ({ uid: entry(call, member) }));

const activity = ({ profile }: Member) =>
  Number(profile.field_u_forum_topic_count) + Number(profile.field_u_forum_comment_count);

/** Members as others see them: the most active, profiles, whom one follows and blocks. */
export const people: Routes = {
  'GET /forum/api/user-profiles': (call) => {
    // `filter` returns a new array, so the sort does not disturb the world's member list.
    const active = members(call.world)
      .filter((member) => member.state === 'active' && activity(member) > 0)
      .sort((one, other) => activity(other) - activity(one));
    const { results, pager } = page(active, call.query);
    return {
      results: results.map(({ id, profile }) => ({
        entity_id: String(6500 + id),
        uid: asAuthor(call.world, id),
        field_u_forum_topic_count: profile.field_u_forum_topic_count,
        field_u_forum_comment_count: profile.field_u_forum_comment_count,
      })),
      pager,
    };
  },
  'GET /forum/api/user/profile/:id': (call) => {
    const member = find(call, call.params.id);
    const { is_block, is_block_by_other_user } = entry(call, member);
    // Followers are made up from activity plus real marks: 10 topics and comments with 2 follows
    // give 10 * 3 + 2 = 32. The number of those followed is the plain count of marks.
    return {
      followed: String(isMarked(call, 'follow_user', member.id)),
      followers: activity(member) * 3 + countMarks(call, 'follow_user', member.id),
      following: markedBy(call, 'follow_user', member).length,
      number_of_posts: topics(call.world).filter(({ author }) => author === member.id).length,
      is_block,
      is_block_by_other_user,
      remote_data: {
        ...asAuthor(call.world, member.id),
        field_u_profile_description: member.profile.field_u_profile_description,
      },
    };
  },
  'GET /forum/api/people/follow': marked('follow_user'),
  'GET /forum/api/people/block': marked('block_user'),
  'GET /forum/api/search/people': search('follow_user'),
  'GET /forum/api/search/people-block': search('block_user'),
};
