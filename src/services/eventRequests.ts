/*
 * Lists, searches and opens the forum's events, and reads or changes their viewer counts, all
 * through `ForumApi`. The answers differ in shape: a bare list, a page or a single record, each
 * with its matching reader.
 */
import type { ForumEvent } from '@/foundation/records/forum';
import type { EntityId } from '@/foundation/records/paging';

import { toDone, toList, toPage, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { ForumApi } from './clients';
import { pathOf, type Query } from './http/addresses';
import { type PageRequest, pageQuery } from './pageQuery';

interface EventSearch extends PageRequest {
  keySearch?: string;
  /**
   * These aren't the list request's values: it says `up_coming` where the search says
   * `upcoming_event`.
   */
  type?: 'live_now' | 'upcoming_event' | 'watch_again';
  sort_by?: string;
}

/** Live cooking. */
export const eventRequests = {
  /** Never from a cache: an event is live for minutes. */
  getListEventRequest: (type: 'up_coming' | 'live_now', query?: Query) =>
    ForumApi.get(ApiEndPoint.eventList, { type, t: Date.now(), ...query }).then((body) =>
      toList<ForumEvent>(body ?? []),
    ),
  // `keySearch` is sent as `word`; what remains after the named fields goes to `pageQuery`.
  searchEvent: ({ keySearch, type, sort_by, ...page }: EventSearch) =>
    ForumApi.get(ApiEndPoint.searchEvent, { word: keySearch, type, sort_by, ...pageQuery(page) }).then(
      toPage<ForumEvent>,
    ),
  getEventDetail: (id: EntityId) => ForumApi.get(pathOf(ApiEndPoint.eventDetail, { id })).then(toRecord<ForumEvent>),

  /** How many watch now. */
  getEventViewer: async (id: EntityId): Promise<number> => {
    const { results } = toPage<ForumEvent>(await ForumApi.get(pathOf(ApiEndPoint.getEventViewCount, { id })));
    // The count is taken from the first result, and `Number` turns a text such as '12' into 12. An
    // empty page counts as 0, but an unreadable body still rejects.
    return Number(results[0]?.field_n_el_count ?? 0);
  },
  /** A viewer comes (1) or goes (-1). */
  countViewEvent: (id: EntityId, count: 1 | -1) =>
    ForumApi.patch(pathOf(ApiEndPoint.countViewEvent, { id }), { count }).then(toDone),
};
