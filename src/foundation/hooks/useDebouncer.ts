import { useRef } from 'react';

interface Options {
  delayTimeInMiliSeconds?: number;
}

/**
 * Of a burst of calls only the last function runs, the delay after the last call. It runs even when the screen has
 * closed meanwhile, so nothing that a member did gets lost.
 */
export const useDebouncer = ({ delayTimeInMiliSeconds = 800 }: Options = {}) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const debounce = (run: () => unknown) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(run, delayTimeInMiliSeconds);
  };

  return { debounce };
};
