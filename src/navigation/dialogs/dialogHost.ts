/*
 * Keeps the open dialogs and the toast outside React. Changes to what is shown go through update,
 * which makes a new snapshot and calls the listeners; a view reads it by getOnScreen. Beside the
 * list, the host remembers the top dialog and the one that holds the lock.
 */
import type { DialogHost, DialogOptions, Toast } from './DialogOptions';

/** Milliseconds that a dialog takes to leave the screen. */
export const EXIT_TIME = 100;
const CLOSED_CALLBACK_AFTER = 500;
const TOAST_TIME = 3500;

export interface OpenDialog {
  id: number;
  options: DialogOptions;
  /** A dialog that takes another's place stands in its layer, so nothing slides in again. */
  layer: number;
  isLeaving?: boolean;
  /** Closes this very dialog, whichever has its id by now. */
  close: () => void;
}

export interface OnScreen {
  /** The top dialog is the last one. */
  dialogs: readonly OpenDialog[];
  toast?: Toast;
}

/** Decides which dialogs are up; `DialogView` draws them. */
export const createDialogHost = () => {
  let onScreen: OnScreen = { dialogs: [] };
  let top: OpenDialog | undefined;
  let lockedBy: OpenDialog | undefined;
  let opened = 0;
  const listeners = new Set<() => void>();

  const update = (change: Partial<OnScreen>) => {
    onScreen = { ...onScreen, ...change };
    listeners.forEach((listener) => listener());
  };
  const replace = (dialog: OpenDialog, by: OpenDialog[]) =>
    update({ dialogs: onScreen.dialogs.flatMap((one) => (one === dialog ? by : [one])) });
  const findBelow = (id: number) => onScreen.dialogs.find((one) => one.id === id && one !== top && !one.isLeaving);

  const close = (dialog: OpenDialog) => {
    // Dialogs are told apart by object, so one that was replaced or is already leaving isn't
    // found, and a second close does nothing.
    if (!onScreen.dialogs.includes(dialog)) return;
    if (lockedBy === dialog) lockedBy = undefined;
    // The copy takes the dialog's place, so the timer has to remove the copy.
    const leaving = { ...dialog, isLeaving: true };
    replace(dialog, [leaving]);
    setTimeout(() => replace(leaving, []), EXIT_TIME);
    if (dialog !== top) return;
    top = undefined;
    const { onDialogClosed } = dialog.options;
    if (onDialogClosed) setTimeout(onDialogClosed, CLOSED_CALLBACK_AFTER);
  };

  const hideToast = () => update({ toast: undefined });

  const host: DialogHost = {
    showDialog(options) {
      if (lockedBy) return undefined;
      opened += 1;
      // The counter separates dialogs opened within the same millisecond.
      const id = options.modalId ?? Date.now() * 1000 + (opened % 1000);
      const isTop = options.isTopDialog !== false;
      const replaced = isTop ? top : findBelow(id);
      const dialog: OpenDialog = { id, options, layer: replaced?.layer ?? opened, close: () => close(dialog) };
      if (options.lockDialog === true) lockedBy = dialog;
      if (isTop) top = dialog;
      // A replacement keeps the old position, a new lower dialog goes right beneath the top, and
      // others go last. With [A, T] and T on top, a lower B gives [A, B, T].
      if (replaced) replace(replaced, [dialog]);
      else if (top && !isTop) replace(top, [dialog, top]);
      else update({ dialogs: [...onScreen.dialogs, dialog] });
      // A replaced dialog never passes through close, so its callback runs here.
      if (isTop) replaced?.options.onDialogClosed?.();
      return id;
    },
    closeDialog(id) {
      // Under a lock, a call without an id is ignored too.
      if (lockedBy && lockedBy.id !== id) return;
      const dialog = id === undefined || id === top?.id ? top : findBelow(id);
      if (dialog) close(dialog);
    },
    checkDialogIsLockingDown: () => lockedBy !== undefined,
    showToast(toast) {
      // The copy lets a timer know its own toast: the same one shown again after 2000 milliseconds
      // stays its full time.
      const own = { ...toast };
      update({ toast: own });
      setTimeout(() => onScreen.toast === own && hideToast(), TOAST_TIME);
    },
  };

  return {
    ...host,
    hideToast,
    getOnScreen: () => onScreen,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};
