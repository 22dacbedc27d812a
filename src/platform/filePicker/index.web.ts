/*
 * Picks files in a browser through a hidden file input that is made for each pick and removed once
 * it answers. Picked files are handed on as object URLs. `quality` has no effect here.
 */
import { onePick } from './onePick';
import type { FilePicker, FilePickerOptions, PickedFile } from './types';

const ACCEPTED = { photo: 'image/*', video: 'video/*', mixed: 'image/*,video/*' };

let openInput: HTMLInputElement | undefined;

export const filePicker: FilePicker = {
  pick: (options) => onePick(() => pickFromInput(options)),
};

const pickFromInput = ({ media, limit = 1 }: FilePickerOptions) =>
  new Promise<PickedFile[] | undefined>((resolve) => {
    // An input that fired neither event is still in the page; `onePick` has already settled its
    // promise.
    openInput?.remove();
    const input = document.createElement('input');
    openInput = input;
    input.type = 'file';
    input.accept = ACCEPTED[media];
    input.multiple = limit !== 1;
    input.hidden = true;
    const finish = (files?: PickedFile[]) => {
      input.remove();
      resolve(files);
    };
    input.onchange = () => {
      // `multiple` sets no maximum, so the limit is applied here: with 3, five files are cut to
      // the first three. A limit of 0 becomes undefined, which keeps them all.
      const files = [...(input.files ?? [])].slice(0, limit || undefined);
      finish(files.length > 0 ? files.map(toPickedFile) : undefined);
    };
    input.oncancel = () => finish();
    document.body.append(input);
    input.click();
  });

const toPickedFile = (file: File): PickedFile => ({
  uri: URL.createObjectURL(file),
  type: file.type,
  fileSize: file.size,
  fileName: file.name,
});
