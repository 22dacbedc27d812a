/*
 * Plays each kind of result against a loyalty service that always fails, and checks which
 * callbacks and reports happen and in what order.
 */
import { IndentifyApi } from './clients';
import { handleGameResult } from './handleGameResult';

test.each([
  ['7 points', 'Gold', ['done', { code: 'Winning_Gold_7' }]],
  ['1 point', 'silver', ['done', { code: 'Winning_silver_1' }]],
  ['ZERO', 'Bronze', ['done', 'lost', { code: 'LOSE' }]],
  ['FREE SPIN', 'Gold', []],
] as const)('%s of a %s member', async (result, tier, expected) => {
  // Callbacks and the posted body share one list, so comparing it checks their order too.
  const happened: unknown[] = [];
  jest.spyOn(IndentifyApi, 'post').mockImplementation(async (path, body) => {
    expect(path).toBe('api/crm/win-game');
    happened.push(body);
    // The rejection shows that a failed report doesn't reach the game.
    throw new Error('The loyalty service is down');
  });
  handleGameResult(
    result,
    () => happened.push('done'),
    tier,
    () => happened.push('lost'),
  );
  await Promise.resolve();
  expect(happened).toEqual(expected);
});
