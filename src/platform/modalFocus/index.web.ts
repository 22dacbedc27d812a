import { useEffect, useState } from 'react';

import type { UseModalFocus } from './types';

const FOCUSABLE = 'a[href], button, input, textarea, select, iframe, [tabindex="0"]';

const canHaveFocus = (element: HTMLElement) =>
  element.getClientRects().length > 0 && element.getAttribute('aria-disabled') !== 'true';

/** Every frame that holds the focus, the newest last: an open drawer has to wait for the dialog above it. */
const holders: object[] = [];

/** The navigator's drawer closes when the Escape key comes up again, also when the key was meant for a dialog. */
const keepFromDrawer = (event: KeyboardEvent) => {
  if (event.key === 'Escape') event.stopPropagation();
};

export const useModalFocus: UseModalFocus = (frame, { content, isInFront, onEscape }) => {
  // Read while the dialog is first drawn: a field in it may take the focus before any effect runs.
  const [before] = useState(() => document.activeElement as HTMLElement | null);
  useEffect(
    () => () => {
      // Whoever has taken the focus meanwhile keeps it.
      if (document.activeElement === document.body) before?.focus({ preventScroll: true });
    },
    [before],
  );

  useEffect(() => {
    const inside = frame.current as unknown as HTMLElement | null;
    if (isInFront && inside && !inside.contains(document.activeElement)) inside.focus({ preventScroll: true });
  }, [frame, content, isInFront]);

  useEffect(() => {
    if (!isInFront) return;
    holders.push(frame);
    document.addEventListener('keyup', keepFromDrawer, true);
    return () => {
      holders.splice(holders.indexOf(frame), 1);
      if (holders.length === 0) document.removeEventListener('keyup', keepFromDrawer, true);
    };
  }, [frame, isInFront]);

  useEffect(() => {
    if (!isInFront) return;
    const onKeyDown = (event: KeyboardEvent) => {
      if (holders.at(-1) !== frame) return;
      const inside = frame.current as unknown as HTMLElement | null;
      if (event.key === 'Escape') onEscape();
      if (event.key !== 'Tab' || !inside) return;
      const stops = [...inside.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(canHaveFocus);
      const [first, last] = event.shiftKey ? [stops.at(-1), stops[0]] : [stops[0], stops.at(-1)];
      const focused = document.activeElement;
      if (focused && focused !== last && focused !== inside && inside.contains(focused)) return;
      event.preventDefault();
      (first ?? inside).focus();
    };
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  }, [frame, isInFront, onEscape]);
};
