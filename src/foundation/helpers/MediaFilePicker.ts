import { galleryPicker } from './galleryPicker';

/** Photos and videos from the gallery. */
export const MediaFilePicker = galleryPicker(['mediaImages', 'mediaVideo'], {
  mediaType: 'mixed',
  quality: 0.4,
  selectionLimit: 5,
});
