import { Image } from 'react-native';

import type { MediaRecord } from '../records/media';
import { DateTimeHelper } from './DateTimeHelper';

/** The address of an uploaded file. */
export const getMediaFile = (media?: MediaRecord | null) =>
  media?.absolute_url || media?.field_media_image?.absolute_url || undefined;

export const checkMediaFileType = (mimeType?: string | null) => (mimeType?.includes('image') ? 'image' : 'video');

/** The file extension that belongs to a MIME type. */
export const getSpecificTypeFromMineType = (mimeType: string) =>
  (mimeType.split('/')[1] ?? mimeType).toLowerCase().replace('jpeg', 'jpg');

export const getMediaTypeFromMineType = (mimeType: string) => mimeType.split('/')[0] ?? '';

/** A name for a file to upload, as image_20240305140709.jpg. */
export const generateFileName = (mimeType: string) =>
  `${checkMediaFileType(mimeType)}_${DateTimeHelper.toString(new Date(), 'YYYYMMDDHHmmss')}.${getSpecificTypeFromMineType(mimeType)}`;

export const getImageSize = (address: string) => Image.getSize(address);
