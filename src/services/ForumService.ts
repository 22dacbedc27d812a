/*
 * Reads the forum's groups, members and discussions and sends new discussions and their files. The
 * methods keep no state: each builds its query, calls the forum client and converts the answer to
 * a page, a single record or a file id. Lists that can be paged send their paging through
 * `pageQuery`, next to their own search or sort fields.
 */
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import type { ForumGroup, ForumMemberProfile, ForumTopic } from '@/foundation/records/forum';
import type { EntityId } from '@/foundation/records/paging';

import { toFileId, toFirst, toPage, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { ForumApi } from './clients';
import { pathOf, type Query } from './http/addresses';
import type { UploadItem } from './http/createClient';
import { type PageRequest, pageQuery } from './pageQuery';

interface SortedPage extends PageRequest {
  sortBy?: string;
  sortOrder?: string;
}

interface NewTopic {
  subject: string;
  group: EntityId;
  /** HTML. */
  description: string;
  /**
   * Ids and not the files themselves, so `uploadFileForTopics` has to finish before the topic is
   * created.
   */
  files: EntityId[];
  tags: EntityId[];
}

/** A discussion that was just changed must not come from a cache. */
const FRESH = { headers: { 'Cache-Control': 'no-cache' } };

/** Groups, members and discussions of the forum. */
export const ForumService = {
  trendingGroup: () => ForumApi.get(ApiEndPoint.trendingGroup).then(toPage<ForumGroup>),
  allGroup: () => ForumApi.get(ApiEndPoint.allGroup).then(toPage<ForumGroup>),
  myGroup: () => ForumApi.get(ApiEndPoint.myGroup).then(toPage<ForumGroup>),
  searchInGroup: (word: string, page?: PageRequest) =>
    ForumApi.get(ApiEndPoint.searchGroup, { word, ...pageQuery(page) }).then(toPage<ForumGroup>),

  userListProfile: (query?: Query) => ForumApi.get(ApiEndPoint.userListProfile, query).then(toPage<ForumMemberProfile>),

  // The sort fields are taken out first, so that only the paging is left in `page`. Called without
  // arguments it asks for the most recent topics of all groups in descending order.
  getListForumTopicRequest: ({ sortBy = 'most_recent', sortOrder = 'DESC', ...page }: SortedPage = {}) =>
    ForumApi.get(
      pathOf(ApiEndPoint.listTopic, { group: 'all' }),
      { ...pageQuery(page), sort_by: sortBy, sort_order: sortOrder },
      FRESH,
    ).then(toPage<ForumTopic>),
  searchInTopic: (word: string, page?: PageRequest) =>
    ForumApi.get(ApiEndPoint.searchTopic, { word, ...pageQuery(page) }).then(toPage<ForumTopic>),
  // Unlike the list of all topics, this one has no default for `sortBy`.
  getSavedTopics: ({ sortBy, sortOrder = 'DESC', ...page }: SortedPage = {}) =>
    ForumApi.get(ApiEndPoint.getMyFavoriteDiscussion, {
      ...pageQuery(page),
      sort_by: sortBy,
      sort_order: sortOrder,
    }).then(toPage<ForumTopic>),
  /** The member's own, in one state of moderation or "all". */
  getUploadedTopics: ({ state, sortOrder = 'DESC', ...page }: SortedPage & { state?: string } = {}) =>
    ForumApi.get(ApiEndPoint.getMyUploadedDiscussion, { ...pageQuery(page), state, sort_order: sortOrder }).then(
      toPage<ForumTopic>,
    ),

  // The id is part of the path. The empty query only fills its place, as the headers are the third
  // argument.
  forumTopicDetail: (id: EntityId) =>
    ForumApi.get(pathOf(ApiEndPoint.forumTopicDetail, { id }), {}, FRESH).then(toFirst<ForumTopic>),
  createTopic: (topic: NewTopic) => ForumApi.post(ApiEndPoint.createTopic, topic).then(toRecord<ForumTopic>),
  uploadFileForTopics: ({ fileName, ...file }: UploadItem & { fileName?: string }) => {
    // A file without a type is taken for a JPEG: 'image/jpeg' gives "jpeg", 'image/png' gives
    // "png".
    const extension = (file.mineType ?? 'image/jpeg').split('/')[1];
    // Only iOS keeps the given name. Elsewhere, or without one, the name is the current time in
    // milliseconds plus the extension, such as "1700000000000.png".
    const name = (DeviceHelper.isIOS() && fileName) || `${Date.now()}.${extension}`;
    return ForumApi.uploadMedia(ApiEndPoint.updloadFileTopic, file, name).then(toFileId);
  },
};
