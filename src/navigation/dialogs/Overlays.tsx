/*
 * Draws the dialogs in list order, so later ones lie over earlier ones, and the toast after them
 * all.
 */
import { DialogLayer } from './DialogLayer';
import type { OnScreen } from './dialogHost';
import { ToastView } from './ToastView';

export const Overlays = ({ dialogs, toast, hideToast }: OnScreen & { hideToast: () => void }) => {
  // Leaving dialogs are passed over, so the one beneath is in front at once.
  const inFront = dialogs.findLast(({ isLeaving }) => !isLeaving);
  return (
    <>
      {dialogs.map((dialog) => (
        <DialogLayer key={dialog.layer} dialog={dialog} isInFront={dialog === inFront} />
      ))}
      {toast && <ToastView {...toast} onTapped={hideToast} />}
    </>
  );
};
