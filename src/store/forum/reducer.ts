/*
 * Holds the groups, members, discussions and events of the forum and changes them as answers
 * arrive. Lists are either replaced by a new load or extended page by page through withPage; flags
 * and like counts are changed in place on the item found by id. Writing in place works because
 * createReducer hands out Immer drafts, so the helpers here must be given the draft and not plain
 * store data.
 */
import { createReducer } from '@reduxjs/toolkit';

import { processListData, sameId } from '@/foundation/helpers/lists';
import type { ForumGroup, ForumTopic } from '@/foundation/records/forum';
import type { EntityId, PagedResponse } from '@/foundation/records/paging';

import { resetAllCachingData } from '../app/actions';
import { replaceItem } from '../pagedList';
import * as actions from './actions';
import type { ChangedItem, ForumState } from './types';

const initialState: ForumState = {
  trendingGroupList: [],
  myGroupList: [],
  groupList: [],
  userActiveList: [],
  topicList: [],
  topTopicList: [],
  totalTopicList: 0,
  eventLivelist: [],
  eventUpcommingList: [],
  itemNeedUpdate: undefined,
  topicItemNeedUpdate: undefined,
};

/** A further page. One that comes again, or after an item was put in front, takes its own place: nothing is repeated. */
const withPage = <Item>(held: Item[], { results = [], pager }: PagedResponse<Item>) =>
  pager?.items_per_page ? processListData(held, results, pager)[1] : [...held, ...results];

/**
 * Gives the draft item itself, not a copy, so writing to it changes the state; undefined when the
 * id isn't held.
 */
const find = <Item extends { entity_id: EntityId }>(list: Item[], id: EntityId) =>
  list.find(({ entity_id }) => sameId(entity_id, id));

/**
 * Marks the group first and then derives myGroupList from groupList, since the filter reads the
 * new flag. With groups 1 ('true') and 2 ('false') held, joining 2 gives a myGroupList of 1 and 2;
 * leaving 1 after that keeps only 2.
 */
const markJoined = (state: ForumState, { changedItemId }: ChangedItem, joined: 'true' | 'false') => {
  // The two lists are loaded separately and can each hold their own object for the same group, so
  // both need the mark.
  for (const group of [find(state.trendingGroupList, changedItemId), find(state.groupList, changedItemId)]) {
    if (group) group.joined_group = joined;
  }
  state.myGroupList = state.groupList.filter(({ joined_group }: ForumGroup) => joined_group === 'true');
};

const markLiked = (topic: ForumTopic | undefined, liked: boolean) => {
  if (!topic) return;
  topic.liked_topic = String(liked);
  // Number() keeps a count that came as text from being joined as text: '4' liked becomes 5, not
  // '41'. A missing or unreadable count starts from 0, so the first like gives 1.
  topic.topic_like_count = (Number(topic.topic_like_count) || 0) + (liked ? 1 : -1);
};

/**
 * On resetAllCachingData everything falls back to the initial state except topTopicList and
 * topicItemNeedUpdate, which are carried over.
 */
export const forumReducer = createReducer(initialState, (builder) =>
  builder
    // Groups and members.
    .addCase(actions.getTopTrendingSuccess, (state, { payload }) => {
      state.trendingGroupList = payload.results ?? [];
    })
    .addCase(actions.getMyGroupSuccess, (state, { payload }) => {
      state.myGroupList = payload.results ?? [];
    })
    .addCase(actions.getAllGroupSuccess, (state, { payload }) => {
      state.groupList = payload.results ?? [];
    })
    .addCase(actions.joinGroupChanged, (state, { payload }) => markJoined(state, payload, 'true'))
    .addCase(actions.leaveGroupChanged, (state, { payload }) => markJoined(state, payload, 'false'))
    .addCase(actions.getActiveUserSuccess, (state, { payload }) => {
      state.userActiveList = withPage(state.userActiveList, payload);
    })

    // Discussions.
    .addCase(actions.getTopicListSuccess, (state, { payload }) => {
      state.topicList = withPage(state.topicList, payload);
      // Becomes undefined when the answer has no pager.
      state.totalTopicList = payload.pager?.count;
    })
    .addCase(actions.getTopicListFilterSuccess, (state, { payload }) => {
      // Both lists start from this answer, but only topicList grows with later pages and new
      // discussions; topTopicList stays as loaded, apart from updates to single items.
      state.topicList = payload.results ?? [];
      state.topTopicList = payload.results ?? [];
      state.totalTopicList = payload.pager?.count;
    })
    .addCase(actions.createTopicSuccess, (state, { payload }) => {
      state.topicList.unshift(payload);
    })
    .addCase(actions.saveTopicChanged, (state, { payload }) => {
      const topic = find(state.topicList, payload.changedItemId);
      if (topic) topic.saved_topic = 'true';
    })
    .addCase(actions.removeTopicChanged, (state, { payload }) => {
      const topic = find(state.topicList, payload.changedItemId);
      if (topic) topic.saved_topic = 'false';
    })
    .addCase(actions.likeTopicSuccess, (state, { payload }) =>
      markLiked(find(state.topicList, payload.changedItemId), true),
    )
    .addCase(actions.unlikeTopicSuccess, (state, { payload }) =>
      markLiked(find(state.topicList, payload.changedItemId), false),
    )
    .addCase(actions.topicNeedUpdate, (state, { payload }) => {
      state.topicList = replaceItem(state.topicList, payload, 'entity_id');
      state.topTopicList = replaceItem(state.topTopicList, payload, 'entity_id');
      state.topicItemNeedUpdate = payload;
    })

    // Events.
    .addCase(actions.getEventListLiveSuccess, (state, { payload }) => {
      state.eventLivelist = payload;
    })
    .addCase(actions.getEventListUpcommingSuccess, (state, { payload }) => {
      state.eventUpcommingList = payload;
    })
    .addCase(actions.eventNeedUpdate, (state, { payload }) => {
      state.itemNeedUpdate = payload;
    })

    .addCase(resetAllCachingData, ({ topTopicList, topicItemNeedUpdate }) => ({
      ...initialState,
      topTopicList,
      topicItemNeedUpdate,
    })),
);
