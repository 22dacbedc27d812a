import { galleryPicker } from './galleryPicker';

/** Photos from the gallery. */
export const ImagePicker = galleryPicker(['mediaImages'], { mediaType: 'photo', quality: 0.4 });
