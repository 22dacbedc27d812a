/*
 * Names what can happen in the forum part of the store. Requests ask for work and may carry
 * callbacks or list options; the forum reducer ignores them and answers only what comes back, the
 * actions ending in Success, Changed or NeedUpdate. A paged answer travels whole, with its pager,
 * because the reducer needs the pager to place the page. Flag changes travel as a bare id, which
 * the reducer looks up in its lists.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ForumEvent, ForumGroup, ForumMemberProfile, ForumTopic } from '@/foundation/records/forum';
import type { PagedResponse } from '@/foundation/records/paging';

import type * as payloads from './types';

/**
 * Fixes the payload to undefined and leaves the creator without parameters. A plain creator puts
 * its first argument into the payload, so one used directly as a press handler would send the
 * press event through the store.
 */
const withoutPayload = () => ({ payload: undefined });

/**
 * The callback is optional but the object is not: a caller without one passes {}.
 */
export const getFullForumListRequest = createAction<{ onSuccess?: (done: boolean) => void }>(
  'GET_FULL_FORUM_LIST_REQUEST',
);

// Groups and members.
export const getTopTrendingSuccess = createAction<PagedResponse<ForumGroup>>('GET_TRENDING_GROUP_SUCCESS');
export const getMyGroupRequest = createAction('GET_MY_GROUP_REQUEST', withoutPayload);
export const getMyGroupSuccess = createAction<PagedResponse<ForumGroup>>('GET_MY_GROUP_SUCCESS');
export const getAllGroupRequest = createAction('GET_ALL_GROUPS_REQUEST', withoutPayload);
export const getAllGroupSuccess = createAction<PagedResponse<ForumGroup>>('GET_ALL_GROUPS_SUCCESS');
export const joinGroupRequest = createAction<payloads.ForumFlagPayload>('JOIN_GROUP_REQUEST');
/**
 * Sent with an id alone; the reducer sets the flag to 'true' and rebuilds the member's own groups
 * from the full list.
 */
export const joinGroupChanged = createAction<payloads.ChangedItem>('POST_JOIN_GROUP_CHANGED');
export const leaveGroupRequest = createAction<payloads.ForumFlagPayload>('LEAVE_GROUP_REQUEST');
export const leaveGroupChanged = createAction<payloads.ChangedItem>('LEAVE_GROUP_CHANGED');
export const getActiveUserListRequest = createAction<payloads.ForumListOptions>('GET_ACTIVE_USER_LIST_REQUEST');
export const getActiveUserSuccess = createAction<PagedResponse<ForumMemberProfile>>('GET_LIST_ACTIVE_USER_SUCCESS');
export const blockUser = createAction<payloads.ForumFlagPayload>('BLOCK_USER');
export const unblockUser = createAction<payloads.ForumFlagPayload>('UNBLOCK_USER');

// Discussions.
export const getTopicListRequest = createAction<payloads.ForumListOptions>('GET_TOPIC_LIST_REQUEST');
export const getTopicListSuccess = createAction<PagedResponse<ForumTopic>>('GET_TOPIC_LIST_SUCCESS');
/**
 * Its answer replaces the held discussions, while that of the plain list request is merged in as a
 * page.
 */
export const getTopicListFilterRequest = createAction<payloads.ForumListOptions>('GET_TOPIC_LIST_FILTER_REQUEST');
export const getTopicListFilterSuccess = createAction<PagedResponse<ForumTopic>>('GET_TOPIC_LIST_FILTER_SUCCESS');
export const createTopicRequest = createAction<payloads.NewTopicPayload>('CREATE_TOPIC_REQUEST');
export const createTopicSuccess = createAction<ForumTopic>('CREATE_TOPIC_SUCCESS');
export const saveTopicRequest = createAction<payloads.ForumFlagPayload>('SAVE_TOPIC_REQUEST');
export const saveTopicChanged = createAction<payloads.ChangedItem>('SAVE_TOPIC_CHANGED');
export const removeTopicRequest = createAction<payloads.ForumFlagPayload>('REMOVE_TOPIC_REQUEST');
export const removeTopicChanged = createAction<payloads.ChangedItem>('REMOVE_TOPIC_CHANGED');
export const likeTopicRequest = createAction<payloads.ForumFlagPayload>('LIKE_TOPIC_REQUEST');
export const likeTopicSuccess = createAction<payloads.ChangedItem>('LIKE_TOPIC_SUCCESS');
export const unlikeTopicRequest = createAction<payloads.ForumFlagPayload>('UNLIKE_TOPIC_REQUEST');
export const unlikeTopicSuccess = createAction<payloads.ChangedItem>('UNLIKE_TOPIC_SUCCESS');
/**
 * The type string has no _REQUEST ending, unlike the creator's name, so match on the creator and
 * not on a spelled-out string.
 */
export const reportTopicRequest = createAction<payloads.ReportTopicPayload>('REPORT_TOPIC');
/** A discussion changed: every list and screen that shows it takes the new copy over. */
export const topicNeedUpdate = createAction<ForumTopic>('TOPIC_NEED_UPDATE');

// Events.
export const getEventListLiveRequest = createAction<payloads.ForumListOptions>('GET_EVENT_REQUEST_LIVE');
/**
 * Events come as a bare array without a pager, so each load takes the place of the one before.
 */
export const getEventListLiveSuccess = createAction<ForumEvent[]>('GET_EVENT_SUCCESS_LIVE');
export const getEventListUpcommingRequest = createAction<payloads.ForumListOptions>('GET_EVENT_REQUEST_UPCOMMING');
export const getEventListUpcommingSuccess = createAction<ForumEvent[]>('GET_EVENT_SUCCESS_UPCOMMING');
export const eventNeedUpdate = createAction<ForumEvent>('EVENT_NEED_UPDATE');

// Polls.
export const submitVoteRequest = createAction<payloads.VotePayload>('SUBMIT_VOTE_REQUEST');
export const submitReVoteRequest = createAction<payloads.VotePayload>('SUBMIT_REVOTE_REQUEST');
/**
 * Besides id and callback the payload takes further keys of any name, which carry the answers.
 */
export const submitCompetitionPollRequest = createAction<payloads.CompetitionPollPayload>(
  'SUBMIT_COMPETITION_POLL_REQUEST',
);
