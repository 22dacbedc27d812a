import { useEffect, useRef } from 'react';

/** What the value was when the screen was drawn before; nothing at the first time. */
export const usePrevious = <Value>(value: Value): Value | undefined => {
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  // eslint-disable-next-line react-hooks/refs -- the value of the drawing before is just what is wanted
  return previous.current;
};
