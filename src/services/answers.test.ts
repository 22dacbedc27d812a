/*
 * Feeds the readers bodies of the wrong shape and compares the thrown error in full, then checks
 * two irregular bodies that they accept. The table can hold readers of different kinds because
 * `failureOf` turns a throw into a plain value.
 */
import { I18n } from '@/foundation/texts/I18n';

import { toData, toDone, toFileId, toFirst, toList, toPage, toRecord, toText } from './answers';

const PROBLEM = { name: '', message: I18n.t('There_may_be_a_problem_with_the_server__Please_try_again!') };
/**
 * A `status` other than 1 makes `agreed` throw a copy of the body, and its own `message` is kept
 * because it isn't empty.
 */
const REFUSAL = { status: 0, message: 'This code is used', data: null };

/** What a reader throws. */
const failureOf = (read: (body: unknown) => unknown, body: unknown) => {
  try {
    // A reader that doesn't throw gives a wrapped value, which equals neither expected failure, so
    // the row fails.
    return { read: read(body) };
  } catch (error) {
    return error;
  }
};

it.each<[string, (body: unknown) => unknown, unknown, object]>([
  ['a text for a record', toRecord, 'Bad gateway', PROBLEM],
  ['nothing for a record', toRecord, undefined, PROBLEM],
  ['a record for a list', toList, { 0: 'a' }, PROBLEM],
  ['a page whose results are no list', toPage, { results: 'none' }, PROBLEM],
  ['a detail that is not there', toFirst, [], PROBLEM],
  ['an upload without an id', toFileId, { fid: [] }, PROBLEM],
  ['a text where only "done" was expected', toDone, 'Fatal error', PROBLEM],
  ['a record for a text', toText, { token: 1 }, PROBLEM],
  ['a refusal in the envelope', toData, REFUSAL, REFUSAL],
])('%s is a failure', (_what, read, body, failure) => {
  expect(failureOf(read, body)).toEqual(failure);
});

it('takes an empty page and a list with gaps as they are meant', () => {
  expect(toPage({ pager: { count: 0 } })).toEqual({ pager: { count: 0 }, results: [] });
  // Only null entries are dropped; the order of the others stays.
  expect(toList([{ id: 1 }, null, { id: 2 }])).toEqual([{ id: 1 }, { id: 2 }]);
});
