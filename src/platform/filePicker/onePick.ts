import type { PickedFile } from './types';

type Files = PickedFile[] | undefined;

let endOpenPick = () => {};

/** Only one gallery can be open. One that never answered counts as cancelled when the next opens, so nobody waits for it. */
export const onePick = (open: () => Promise<Files>): Promise<Files> => {
  endOpenPick();
  return new Promise((resolve, reject) => {
    endOpenPick = () => resolve(undefined);
    open().then(resolve, reject);
  });
};
