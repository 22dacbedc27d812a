import type { GameResult } from '@/foundation/helpers/generateRandomGameResult';

import { ApiEndPoint } from './ApiEndPoint';
import { IndentifyApi } from './clients';

/** The game goes on whatever the loyalty service answers. */
const report = (code: string) => void IndentifyApi.post(ApiEndPoint.winGamePlatform, { code }).catch(() => undefined);

/** Ends a game with the drawn prize and reports it. A free spin ends nothing: the member plays again. */
export const handleGameResult = (result: GameResult, onDone: () => void, tier: string, onLose?: () => void) => {
  if (result === 'FREE SPIN') return;
  onDone();
  if (result === 'ZERO') {
    onLose?.();
    report('LOSE');
  } else report(`Winning_${tier}_${result.charAt(0)}`);
};
