/*
 * Looks up events, groups and tags of the forum by the text typed so far, each answered as a page.
 */
import type { ForumEvent } from '@/foundation/records/forum';
import type { EntityId } from '@/foundation/records/paging';

import { toPage } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { ForumApi } from './clients';

/**
 * Groups and tags share this shape: the id to send and the name to show.
 */
interface Choice {
  tid: EntityId;
  name: string;
}

/** What search boxes and pickers offer while somebody types. */
export const ForumSearchService = {
  // Events are searched by `word`, the other two by `name`.
  searchEventForumRequest: (word: string) => ForumApi.get(ApiEndPoint.searchEvent, { word }).then(toPage<ForumEvent>),
  searchGroupForumRequest: (name: string) => ForumApi.get(ApiEndPoint.searchGroupForum, { name }).then(toPage<Choice>),
  searchTagForumRequest: (name: string) => ForumApi.get(ApiEndPoint.searchTagsForum, { name }).then(toPage<Choice>),
};
