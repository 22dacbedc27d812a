/*
 * Calls closeDialog after three seconds; a new function identity starts the wait again, so callers
 * should pass a stable one.
 */
import { useEffect } from 'react';

const NOTICE_TIME = 3000;

/** Closes a notice by itself. */
export const useSelfClosing = (closeDialog: () => void) => {
  useEffect(() => {
    const timer = setTimeout(closeDialog, NOTICE_TIME);
    return () => clearTimeout(timer);
  }, [closeDialog]);
};
