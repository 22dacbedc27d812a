import { AppDialog } from './screen';

/** Milliseconds in which the loading overlay closes before the dialog opens. */
const PAUSE = 300;

let isWaiting = false;

/** However many requests learn it at once, the member is told once. */
export const endSession = (tell: () => void) => {
  AppDialog.hideLoading();
  if (isWaiting) return;
  isWaiting = true;
  setTimeout(() => {
    isWaiting = false;
    tell();
  }, PAUSE);
};
