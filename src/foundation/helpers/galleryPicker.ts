import { filePicker } from '@/platform/filePicker';
import type { FilePickerOptions, PickedFile } from '@/platform/filePicker/types';
import type { Permission } from '@/platform/permissions/types';

import { PermissionHelper } from './PermissionHelper';

export interface GalleryOptions {
  mediaType?: FilePickerOptions['media'];
  selectionLimit?: number;
  /** Compression of pictures, 0 to 1. */
  quality?: number;
}

export interface GalleryAnswer {
  didCancel?: boolean;
  /** Empty when what was picked could not be read. */
  assets?: PickedFile[];
}

/** Makes a picker that asks for its permissions first. When they are refused, the callback isn't called. */
export const galleryPicker = (needed: readonly Permission[], defaults: GalleryOptions) => ({
  async selectFromGallery(callback: (answer: GalleryAnswer) => unknown, options: GalleryOptions = {}): Promise<void> {
    if (!(await PermissionHelper.requestPermission(needed))) return;
    const { mediaType = 'mixed', selectionLimit, quality } = { ...defaults, ...options };
    const assets = await filePicker.pick({ media: mediaType, limit: selectionLimit, quality }).catch(() => []);
    callback(assets ? { assets } : { didCancel: true });
  },
});
