/*
 * Ties the app-wide actions to the workers that carry them out. Work that a screen waits for goes
 * through `ask`, which ends in the callback of the action; polls and search history go into the
 * store through success actions instead. The search history lives in storage under one key, and
 * the store receives the list that each read or change returns. The comment workers are joined to
 * the same list at the end.
 */
import { AppConstants } from '@/foundation/constants/AppConstants';
import { searchHistory } from '@/foundation/helpers/searchHistory';
import { capitalizeLetter } from '@/foundation/helpers/people';
import { contentRequests } from '@/services/contentRequests';
import { pollRequests } from '@/services/pollRequests';

import { ask } from '../ask';
import { askForSession, getSpeaker } from '../auth/session';
import { call, put, select, type Worker } from '../effects';
import { latest } from '../latest';
import * as actions from './actions';
import { commentWorkers } from './commentWorkers';
import { startup } from './startup';

const { SEARCH_APP_KEY } = AppConstants;
/**
 * Stands in for the failure handler of suggestions: when that request fails, the screen's callback
 * isn't called at all.
 */
const nothing = () => undefined;

/** The polls on which nobody has voted yet. With `force` a guest gets them too. */
function* getOpenPolls(force?: boolean): Worker {
  if (!force && !(yield* select(getSpeaker)).authorization) return;
  try {
    const polls = yield* askForSession(pollRequests.getPoll);
    // The comparison is strict, so a poll without `poll_detail_object` yields undefined and is
    // dropped along with those already voted on.
    if (polls) yield* put(actions.getPollSuccess(polls.filter((poll) => poll.poll_detail_object?.voted === 0)));
  } catch {
    // Those of the last time stay.
  }
}

/**
 * Returns a generator function, not a running worker. Reading needs no payload and passes it on as
 * it is; adding and removing first close over `data` and then call the result at once, hence the
 * trailing `()`.
 */
const keepHistory = (change: () => Promise<string[] | null>) =>
  function* (): Worker {
    yield* put(actions.getAppHistoriesKeywordSearchSuccess(yield* call(change)));
  };

/**
 * Counts of `{ recipe: 3, article: 0 }` for the word adobo give one entry, titled Recipes with a
 * total of 3. `Number` makes a count sent as the text '0' drop out too, and missing counts give an
 * empty list.
 */
const suggestions = (word: string, counts: Record<string, number> = {}) =>
  Object.entries(counts)
    .filter(([, count]) => Number(count) !== 0)
    .map(([key, totalResult]) => ({ title: `${capitalizeLetter(key)}s`, value: word, key, totalResult }));

export const appWorkers = [
  latest(actions.startupRequest, startup),
  latest(actions.getPollRequest, getOpenPolls),
  latest(
    actions.trackingActionRequest,
    ({ type, action, id, callback }) =>
      ask(
        () => contentRequests.trackingAction(type, action, id),
        () => callback?.(true),
        (reason) => callback?.(false, reason),
      ),
    ({ type, action, id }) => `${action} ${type} ${id}`,
  ),
  latest(actions.getSearchSuggestionRequest, ({ word, callback }) =>
    ask(
      () => contentRequests.getSearchSuggestion(word),
      ({ result }) => callback(suggestions(word, result)),
      nothing,
    ),
  ),
  latest(
    actions.getAppHistoriesKeywordSearch,
    keepHistory(() => searchHistory.read(SEARCH_APP_KEY)),
  ),
  latest(actions.updateAppHistoriesKeywordSearch, ({ data }) =>
    keepHistory(() => searchHistory.add(SEARCH_APP_KEY, data))(),
  ),
  latest(actions.removeAppHistoriesKeywordSearch, ({ data }) =>
    keepHistory(() => searchHistory.remove(SEARCH_APP_KEY, data))(),
  ),
  ...commentWorkers,
];
