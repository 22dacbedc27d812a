import { useEffect, useEffectEvent } from 'react';

import { useAnswer } from './useAnswer';

/**
 * What a screen asks a server itself: `useRequest(id, () => recipeRequests.getRecipeDetail(id))`. It is asked at once, and
 * anew when the question changes; `retry` asks again.
 */
export const useRequest = <Data>(question: unknown, ask: () => Promise<Data>) => {
  const { answer, ...state } = useAnswer<Data>(question);
  const retry = () => void answer.load(ask);
  const begin = useEffectEvent(retry);
  useEffect(() => begin(), [answer]);
  return { ...state, retry, change: answer.change };
};
