/*
 * Lists open polls, gives the result of one and takes votes, all through the poll records. The
 * content and forum routes share the same handlers, so a poll behaves alike in both.
 */
import { signedIn } from '../answers';
import { pollRecord, pollResult, polls as all, vote } from '../records/poll';
import type { Call, Handler, Routes } from '../routes';

const result: Handler = (call) => ({ result: pollResult(call, call.params.id) });

/**
 * `again` is true only for PATCH and tells `vote` that this is a changed vote; the caller has to
 * be signed in either way.
 */
const answer = (again: boolean) => (call: Call) => ({ result: vote(call, signedIn(call), call.body, again) });

/** Polls: the open ones of the articles tab, and those of discussions, whose votes may change. */
export const polls: Routes = {
  'GET /content/api/en/poll': (call) =>
    all(call.world)
      .filter(({ isOpen }) => isOpen)
      .map(({ id }) => ({ entity_id: String(id), poll_detail_object: pollRecord(call, id) })),
  'GET /content/api/en/poll/:id': result,
  'POST /content/api/poll': answer(false),
  'GET /forum/api/en/poll/:id': result,
  'POST /forum/api/poll': answer(false),
  'PATCH /forum/api/poll': answer(true),
};
