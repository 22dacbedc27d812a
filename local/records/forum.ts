/*
 * Builds the records of forum groups and topics. Groups are one list for all worlds, while topics
 * are kept for each world. The page record of a topic extends its list record with group, tags and
 * counters, so changes to topicItem reach both. Joins, likes and saves come from marks, which are
 * added to the numbers that the data starts with.
 */
import type { ForumGroup, ForumTopic } from '@/foundation/records/forum';

import { found } from '../answers';
import { type Group, groups, type Topic, topics as samples } from '../data/forum';
import { termOf } from '../data/terms';
import { countMarks, isMarked } from '../marks';
import { asAuthor } from '../members';
import type { Call } from '../routes';
import { kept, stock, type World } from '../world';
import { countComments } from './comment';
import { media, upload } from './picture';
import { pollRecord } from './poll';

/**
 * Topics made from samples take ids from 40 000 up: number 12 becomes 40012 and has 12 at the end
 * of its title.
 */
export const topics = kept((world) =>
  stock(world, samples(), (topic, number) => ({ ...topic, id: 40_000 + number, title: `${topic.title} ${number}` })),
);

/**
 * Ids are compared as text, so the number 3 and the "3" of a request both match.
 */
export const findGroup = (id: unknown) => found(groups.find((group) => String(group.id) === String(id)));

export const findTopic = (world: World, id: unknown) =>
  found(topics(world).find((topic) => String(topic.id) === String(id)));

/**
 * The comment count is derived from the topics, 12 for each: a group with 3 topics shows 36. The
 * joined state is sent as text, not as a boolean.
 */
export const groupRecord = (call: Call, group: Group): ForumGroup => ({
  entity_id: String(group.id),
  name: group.name,
  description: `<p>${group.about}</p>`,
  field_t_f_thumbnail: media(group.icon, '?w=480&h=360'),
  group_join_count: group.joined + countMarks(call, 'join_group', group.id),
  field_comment_summary: { vote_count: topics(call.world).filter((topic) => topic.group === group.id).length * 12 },
  joined_group: String(isMarked(call, 'join_group', group.id)),
});

/** As lists show it. */
export const topicItem = (call: Call, topic: Topic): ForumTopic => ({
  entity_id: String(topic.id),
  title: topic.title,
  body: topic.body,
  created_timestamp: topic.created,
  uid: asAuthor(call.world, topic.author),
  field_n_f_files: topic.files.map(upload),
  field_n_f_comment_count: countComments(call, 'topic', topic.id),
  topic_like_count: topic.likes + countMarks(call, 'like_topic', topic.id),
  liked_topic: String(isMarked(call, 'like_topic', topic.id)),
  saved_topic: String(isMarked(call, 'save_topic', topic.id)),
  poll_detail_object: topic.poll ? pollRecord(call, topic.poll) : undefined,
});

/** As its page shows it. */
export const topicDetail = (call: Call, topic: Topic): ForumTopic => {
  // Only three fields of the group go along; its description and thumbnail stay out of the topic's
  // page.
  const { entity_id, name, group_join_count } = groupRecord(call, findGroup(topic.group));
  return {
    ...topicItem(call, topic),
    taxonomy_forums: { entity_id, name, group_join_count },
    field_forum_tag: topic.tags.flatMap((id) => {
      // A tag without a term is skipped: the empty array vanishes in flatMap and leaves no gap in
      // the list.
      const term = termOf(id);
      return term ? [{ entity_id: String(id), name: term.name }] : [];
    }),
    field_n_f_view_count: topic.views,
    field_n_f_share_count: topic.shares,
  };
};
