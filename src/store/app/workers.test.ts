// First, for it puts the phone in place.
import { startTestApp, until } from '../testApp';

import type { ResourceComment } from '@/foundation/records/comments';

import { actions } from '../actions';

const MARIA = { email: 'maria@tav.example', phone: '', password: 'Adobo123!', fcm_token: '', type: 'password' };

let app: Awaited<ReturnType<typeof startTestApp>>;
// A new app is started before each test, so the sign-in of the comment test can't turn the guest
// of the poll test into a member.
beforeEach(async () => {
  app = await startTestApp();
});
afterEach(() => app.stop());

test('a comment is written, changed, liked and taken away', async () => {
  await app.ask(actions.loginRequest, MARIA);
  const text = (value: string) => [{ value, format: 'basic_html' }];
  const entity_id = [{ target_id: 1 }];
  // The answer is the list of arguments that the screen's callback received: a flag first, then
  // the new comment or, on failure, the reason.
  const [isDone, comment] = await app.ask(actions.submitCommentRequest, { entity_id, comment_body: text('Sarap!') });
  expect(isDone).toBe(true);

  const { ex_entity_id } = comment as ResourceComment;
  expect(await app.ask(actions.editComment, { ex_entity_id, comment_body: text('Masarap!') })).toEqual([true]);
  expect(await app.ask(actions.submitLikeCommentRequest, { ex_entity_id })).toEqual([true]);
  expect(await app.ask(actions.submitUnLikeCommentRequest, { ex_entity_id })).toEqual([true]);
  expect(await app.ask(actions.deleteComment, { ex_entity_id })).toEqual([true]);
  // The same id is deleted twice on purpose. The refusal the second time shows that the first call
  // really took the comment away.
  expect(await app.ask(actions.deleteComment, { ex_entity_id })).toEqual([false, expect.any(String)]);
});

test('a guest gets open polls only when asked for by force', async () => {
  const polls = () => app.store.getState().app.pollData;
  app.store.dispatch(actions.getPollRequest());
  // A guest's unforced poll request ends without a callback, so there is nothing to wait for.
  // Awaiting another request gives a wrongly sent poll request time to show up in the store.
  await app.ask(actions.getSearchSuggestionRequest, { word: 'adobo' });
  expect(polls()).toEqual([]);
  app.store.dispatch(actions.getPollRequest(true));
  await until(() => polls().length > 0);
  // `every` is true for an empty list, so this proves something only because the line above waited
  // for at least one poll.
  expect(polls().every(({ poll_detail_object }) => poll_detail_object.voted === 0)).toBe(true);
});

test('suggestions name what a word would find', async () => {
  const [suggestions] = await app.ask(actions.getSearchSuggestionRequest, { word: 'adobo' });
  expect(suggestions).toContainEqual({
    title: 'Recipes',
    value: 'adobo',
    key: 'recipe',
    totalResult: expect.any(Number),
  });
});
