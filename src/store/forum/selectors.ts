/*
 * Reads the forum slice from the root state. Each function returns the held field as it is,
 * without building a new object, so useSelector sees a change only when the reducer has really put
 * something new there.
 */
import type { RootState } from '../rootReducer';

export const ForumSelector = {
  getDataTrendingGroup: ({ forum }: RootState) => forum.trendingGroupList,
  getListActiveUser: ({ forum }: RootState) => forum.userActiveList,
  getDataMyGroup: ({ forum }: RootState) => forum.myGroupList,
  getDataAllGroup: ({ forum }: RootState) => forum.groupList,
  getDataTopicList: ({ forum }: RootState) => forum.topicList,
  getTotalTopicList: ({ forum }: RootState) => forum.totalTopicList,
  getEventListLive: ({ forum }: RootState) => forum.eventLivelist,
  getEventListUpcomming: ({ forum }: RootState) => forum.eventUpcommingList,
  getEventNeedUpdate: ({ forum }: RootState) => forum.itemNeedUpdate,
  getTopicNeedUpdate: ({ forum }: RootState) => forum.topicItemNeedUpdate,
  getTopTopicList: ({ forum }: RootState) => forum.topTopicList,
};
