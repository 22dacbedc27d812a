/*
 * Lets the member pick from the phone's gallery and turns the picked assets into the app's own
 * file records. Each pick goes through `onePick`, which settles an earlier one that is still open.
 */
import { onePick } from './onePick';
import type { FilePicker, FilePickerOptions } from './types';

const sdk = () => require('expo-image-picker') as typeof import('expo-image-picker');

const MEDIA_TYPES = { photo: ['images'], video: ['videos'], mixed: ['images', 'videos'] } as const;

export const filePicker: FilePicker = {
  pick: (options) => onePick(() => pickFromLibrary(options)),
};

const pickFromLibrary = async ({ media, limit = 1, quality }: FilePickerOptions) => {
  // A limit of 0 allows several files and sets no bound, 1 allows a single file, and 3 allows up
  // to three.
  const { assets } = await sdk().launchImageLibraryAsync({
    mediaTypes: [...MEDIA_TYPES[media]],
    allowsMultipleSelection: limit !== 1,
    selectionLimit: limit,
    quality,
  });
  // Cancelling leaves `assets` null, so the result is undefined and not an empty list.
  return assets?.map(({ uri, mimeType, fileSize, fileName, width, height }) => ({
    uri,
    type: mimeType,
    fileSize,
    fileName: fileName ?? undefined,
    width,
    height,
  }));
};
