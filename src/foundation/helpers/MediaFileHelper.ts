/*
 * Checks a selection of photos and videos against optional limits and converts files between the
 * picker's form and the attachment form. `validateMediaUploadLimitation` turns the picked files
 * into attachments, joins them to those already attached and runs the type, count, size and total
 * checks in that order. Each check returns a text on failure and `undefined` otherwise, so the
 * first text ends the chain. Limits are given in megabytes, file sizes in bytes.
 */
import type { PickedFile } from '@/platform/filePicker/types';

import type { AttachedMediaFileType, MediaKindLimitation, MediaUploadLimitation } from '../records/attachments';
import { checkMediaFileType } from './media';
import { generateUniqueId } from './random';

const MEGABYTE = 1024 * 1024;

type Files = readonly AttachedMediaFileType[];
type Kind = AttachedMediaFileType['type'];
/** The text that tells the member what is wrong, or nothing. */
type Failure = string | undefined;

/**
 * Strictly less, and a missing size counts as 0: such a file passes an upper limit but fails a
 * lower one.
 */
const isLessThanTheMB = (bytes: number | null | undefined, megabytes: number) => (bytes ?? 0) / MEGABYTE < megabytes;

/**
 * Reaching the limit is allowed, exceeding it is not. A limit of 0 or none switches the check off,
 * and an empty own text falls back to the standard one.
 */
const countOf = (files: Files, kind: Kind, { maxCount, maxCountMessage }: MediaKindLimitation = {}): Failure => {
  if (!maxCount || files.length <= maxCount) return undefined;
  return maxCountMessage || `You can only upload maximum ${maxCount} ${kind}${maxCount === 1 ? '' : 's'}`;
};

/** Names the kinds that have a limit of their own, and their limits. */
const tooLarge = ({ image, video }: MediaUploadLimitation) => {
  // With 15 for images and 25 for videos the text ends in [15MB/25MB]; with a limit for images
  // alone it names only images.
  const limited = [
    { name: 'Image', maxSize: image?.maxSize },
    { name: 'Video', maxSize: video?.maxSize },
  ].filter(({ maxSize }) => maxSize);
  const names = limited.map(({ name }) => name).join('/');
  return `${names} is too large. Allowed maximum size is [${limited.map(({ maxSize }) => `${maxSize}MB`).join('/')}]`;
};

/**
 * A size equal to the minimum passes, one equal to the maximum fails. Without an entry for this
 * kind the file passes.
 */
const sizeOf = ({ fileSize }: PickedFile, kind: Kind, limitation: MediaUploadLimitation): Failure => {
  const { minSize, maxSize, minSizeMessage, maxSizeMessage } = limitation[kind] ?? {};
  if (minSize && isLessThanTheMB(fileSize, minSize)) {
    const name = kind === 'image' ? 'Image' : 'Video';
    return minSizeMessage || `${name} does not meet the minimum size (${minSize}MB)!`;
  }
  return maxSize && !isLessThanTheMB(fileSize, maxSize) ? maxSizeMessage || tooLarge(limitation) : undefined;
};

/** Turns picked files into attachments, and tells why a selection can't be uploaded before anything is sent. */
export const MediaFileHelper = {
  checkMediaFileType,
  isLessThanTheMB,

  generateAttachedMediaFileFromAsset: ({ uri, fileSize, type }: PickedFile, id?: string): AttachedMediaFileType => ({
    id: id ?? String(generateUniqueId()),
    uri: uri ?? '',
    size: fileSize ?? 0,
    type: checkMediaFileType(type),
    mineType: type,
  }),

  convertAttachedMediaFileToAsset: ({ uri, size, type }: AttachedMediaFileType): PickedFile => ({
    uri,
    fileSize: size,
    type: `${type}/${uri.split('.').at(-1)}`,
  }),

  filesTypeValidation(files: Files, { total }: MediaUploadLimitation): Failure {
    const accepted = total?.acceptTypes;
    // Without a list of types everything passes; with one, a file that has no type fails.
    if (!accepted?.length || files.every(({ mineType }) => mineType && accepted.includes(mineType))) return undefined;
    return total?.acceptTypeMessage || 'Sorry, file type is not supported.';
  },

  imagesCountLimitValidation: (images: Files, { image }: MediaUploadLimitation) => countOf(images, 'image', image),
  videosCountLimitValidation: (videos: Files, { video }: MediaUploadLimitation) => countOf(videos, 'video', video),

  filesCountLimitValidation(files: Files, limitation: MediaUploadLimitation): Failure {
    const [images, videos] = [
      files.filter(({ type }) => type === 'image'),
      files.filter(({ type }) => type === 'video'),
    ];
    return (
      MediaFileHelper.imagesCountLimitValidation(images, limitation) ??
      MediaFileHelper.videosCountLimitValidation(videos, limitation)
    );
  },

  imageSizeLimitValidation: (asset: PickedFile, limitation: MediaUploadLimitation) =>
    sizeOf(asset, 'image', limitation),
  videoSizeLimitValidation: (asset: PickedFile, limitation: MediaUploadLimitation) =>
    sizeOf(asset, 'video', limitation),
  fileSizeLimitValidation: (asset: PickedFile, limitation: MediaUploadLimitation) =>
    sizeOf(asset, checkMediaFileType(asset.type), limitation),

  totalLimitValidation(files: Files, { total }: MediaUploadLimitation): Failure {
    const { maxCount, maxSize, maxCountMessage, maxSizeMessage } = total ?? {};
    if (maxCount && files.length > maxCount) {
      return maxCountMessage || `Sorry, You can only upload maximum ${maxCount} images/videos`;
    }
    // The sum must stay below the limit, so 1 MB and 9 MB together already fail against 10.
    const size = files.reduce((sum, file) => sum + (file.size ?? 0), 0);
    if (!maxSize || isLessThanTheMB(size, maxSize)) return undefined;
    return maxSizeMessage || `Maximum total size of file size is ${maxSize}MB`;
  },

  /** The first failure of picked files beside those that are attached already. */
  validateMediaUploadLimitation(picked: readonly PickedFile[], attached: Files, limitation: MediaUploadLimitation) {
    // Attached files count towards type, number and sum. The ids generated here go no further than
    // these checks.
    const files = [...attached, ...picked.map((asset) => MediaFileHelper.generateAttachedMediaFileFromAsset(asset))];
    // Kept as a function so that it runs only when the type and count checks have passed. It
    // measures the picked files alone, not those attached before.
    const findSizeFailure = () => {
      for (const asset of picked) {
        const failure = MediaFileHelper.fileSizeLimitValidation(asset, limitation);
        if (failure) return failure;
      }
      return undefined;
    };
    return (
      MediaFileHelper.filesTypeValidation(files, limitation) ??
      MediaFileHelper.filesCountLimitValidation(files, limitation) ??
      findSizeFailure() ??
      MediaFileHelper.totalLimitValidation(files, limitation)
    );
  },
};
