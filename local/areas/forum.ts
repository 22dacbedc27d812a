/*
 * Serves groups and discussions: lists, search, details, new topics, counters and the choices for
 * the topic form. Public lists start from the published topics and pass through listed, which
 * pages them and builds the records. A member's own list also shows topics in other states, while
 * saved topics and joined groups are read from marks. New topics and counts change the stored
 * topics directly.
 */
import { found, page, refuse, signedIn } from '../answers';
import { groups, type Topic } from '../data/forum';
import { terms } from '../data/terms';
import { now } from '../dates';
import { markedBy } from '../marks';
import { members } from '../members';
import { fileOf } from '../records/file';
import { findGroup, findTopic, groupRecord, topicDetail, topicItem, topics } from '../records/forum';
import type { Call, Routes } from '../routes';
import { hasWords } from '../hasWords';

/** What the service calls the states of an own discussion. */
const STATES = { published: 'Approved', draft: 'Pending', archived: 'Denied' };

const published = ({ world }: Call) => topics(world).filter(({ state }) => state === 'published');

/**
 * The fields from "more" are spread last and so win over those of the topic item; by default
 * nothing is added.
 */
const listed = (call: Call, list: Topic[], more: (topic: Topic) => object = () => ({})) => {
  const { results, pager } = page(list, call.query);
  return { results: results.map((topic) => ({ ...topicItem(call, topic), ...more(topic) })), pager };
};

export const findTopics = (call: Call) =>
  published(call).filter(({ title }) => hasWords(title, call.query.get('word')));

/**
 * Sorts the given list in place, so callers must pass a fresh array such as the one from
 * published, never the stored topics.
 */
const inOrder = ({ query }: Call, list: Topic[]) =>
  query.get('sort_by') === 'popular' ? list.sort((one, other) => other.likes - one.likes) : list;

const listedGroups = (call: Call, list: typeof groups) => {
  const { results, pager } = page(list, call.query);
  return { results: results.map((group) => groupRecord(call, group)), pager };
};

/** The groups of the member that the query names, or of whoever asks. */
const joined = (call: Call) => {
  const uid = call.query.get('uid');
  // With a uid the named member's groups are given without asking for a sign-in; an unknown uid
  // goes to found as undefined.
  const member = uid ? found(members(call.world).find(({ id }) => String(id) === uid)) : signedIn(call);
  return markedBy(call, 'join_group', member).map(findGroup);
};

/**
 * Other published topics of the same group. It reads only the id, so the route with tags gives the
 * same answer as the one without.
 */
const related = (call: Call) => {
  const { id, group } = findTopic(call.world, call.params.id);
  return listed(
    call,
    published(call).filter((topic) => topic.group === group && topic.id !== id),
  );
};

const create = (call: Call) => {
  const { id: author } = signedIn(call);
  // Files and tags may be left out and then count as empty lists, which the mapping below relies
  // on.
  const { subject, group, description, files = [], tags = [] } = call.body;
  if (!subject || !description) throw refuse(422, 'A discussion needs a subject and a description.');
  // The id is one above the highest in use, and at least 4001: with no topics it is 4001, with
  // 4007 as the highest it is 4008.
  const topic: Topic = {
    id: Math.max(4000, ...topics(call.world).map(({ id }) => id)) + 1,
    title: subject,
    body: description,
    author,
    group: findGroup(group).id,
    tags: tags.map(Number),
    files: files.map((id: unknown) => fileOf(call.world, id)),
    created: now(),
    likes: 0,
    views: 0,
    shares: 0,
    state: 'published',
  };
  // Put at the front, because lists without a sorting keep the stored order and should begin with
  // the new topic.
  topics(call.world).unshift(topic);
  const popup = {
    response_title: 'Posted!',
    response_content: 'Your discussion is open. We tell you when somebody answers.',
  };
  return { ...topicDetail(call, topic), response_pop_up_message: popup };
};

/** Groups and discussions. Their comments are reviews of the content service. */
export const forum: Routes = {
  'GET /forum/api/groups/trending': (call) => listedGroups(call, groups.slice(0, 5)),
  'GET /forum/api/groups/all': (call) => listedGroups(call, groups),
  'GET /forum/api/groups/my-groups': (call) => listedGroups(call, joined(call)),
  'GET /forum/api/forum/group/detail/:id': (call) => groupRecord(call, findGroup(call.params.id)),
  'GET /forum/api/topics/group/all': (call) => listed(call, inOrder(call, published(call))),
  'GET /forum/api/topics/group/:id': (call) =>
    listed(
      call,
      inOrder(
        call,
        published(call).filter(({ group }) => String(group) === call.params.id),
      ),
    ),
  'GET /forum/api/forum/topic/detail/:id': (call) => [topicDetail(call, findTopic(call.world, call.params.id))],
  'GET /forum/api/topic/related/:id': related,
  'GET /forum/api/topic/related/:id/:tags': related,
  'POST /forum/api/topic/create': create,
  'POST /forum/api/topic/count': ({ world, body }) => {
    const topic = findTopic(world, body.id);
    // The assignment is also the answer, so a share that raises 4 to 5 sends back 5. Any type
    // other than "share" counts as a view.
    return body.type === 'share' ? (topic.shares += 1) : (topic.views += 1);
  },
  'GET /forum/api/topic': (call) => {
    const { id } = signedIn(call);
    const state = call.query.get('state') ?? 'all';
    // "all" and an empty state match each own topic; otherwise the state must equal the stored
    // one. A query for "draft" finds drafts, which are then shown as "Pending".
    const own = topics(call.world).filter((topic) => topic.author === id && ['all', '', topic.state].includes(state));
    return listed(call, own, (topic) => ({ state: STATES[topic.state] }));
  },
  'GET /forum/api/topic/saved': (call) =>
    listed(
      call,
      markedBy(call, 'save_topic', signedIn(call)).map((id) => findTopic(call.world, id)),
    ),
  'GET /forum/api/search/topic': (call) => listed(call, findTopics(call)),
  'GET /forum/api/search/group': (call) =>
    listedGroups(
      call,
      groups.filter(({ name }) => hasWords(name, call.query.get('word'))),
    ),
  'GET /forum/api/topic/options/forums': ({ query }) =>
    page(
      groups.filter(({ name }) => hasWords(name, query.get('name'))).map(({ id, name }) => ({ tid: String(id), name })),
      query,
    ),
  'GET /forum/api/topic/options/tags': ({ query }) =>
    page(
      terms
        .filter(({ vocabulary, name }) => vocabulary === 'tags' && hasWords(name, query.get('name')))
        .map(({ id, name }) => ({ tid: String(id), name })),
      query,
    ),
};
