import type { EntityId } from '@/foundation/records/paging';
import type { PollRecord } from '@/foundation/records/polls';

import { toDone, toList, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi, ForumApi } from './clients';
import { pathOf } from './http/addresses';

interface Vote {
  /** The poll. */
  id: EntityId;
  /** The chosen answer. */
  child: EntityId;
  [other: string]: unknown;
}

/** The polls of home and articles are kept by the content service, those of discussions and events by the forum. */
const keepers = { content: CmsApi, forum: ForumApi };
type Keeper = keyof typeof keepers;

export const pollRequests = {
  getPoll: () => CmsApi.get(ApiEndPoint.getPoll).then(toList<PollRecord>),
  getPollResult: <Result extends object>(keeper: Keeper, id: EntityId) =>
    keepers[keeper].get(pathOf(`${ApiEndPoint.getPoll}/{id}`, { id })).then(toRecord<{ result?: Result }>),
  submitPoll: (keeper: Keeper, vote: Vote) => keepers[keeper].post(ApiEndPoint.submitPoll, vote).then(toDone),
  /** Changes the vote in a poll of the forum. */
  submitAgain: (vote: Vote) => ForumApi.patch(ApiEndPoint.submitPoll, vote).then(toDone),
};
