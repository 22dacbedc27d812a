/*
 * Checks the limits on picked files, each time beside one attached photo of 1 MB, and then the
 * conversion of a picked file into an attachment. The table gives the picked files, the limits and
 * the expected text, where `undefined` means that the selection passes.
 */
import type { PickedFile } from '@/platform/filePicker/types';

import type { MediaUploadLimitation } from '../records/attachments';
import { MediaFileHelper } from './MediaFileHelper';

const photo = (megabytes: number): PickedFile => ({
  uri: 'file:///a.jpg',
  type: 'image/jpeg',
  fileSize: megabytes * 1024 * 1024,
});
const video = (megabytes: number): PickedFile => ({ ...photo(megabytes), type: 'video/mp4' });
const unknown: PickedFile = { uri: 'file:///b' };

/**
 * The lower limit is inclusive and the upper one exclusive: 1 MB passes, 15 MB already fails.
 */
const SIZES = { image: { minSize: 1, maxSize: 15 }, video: { maxSize: 25 } };
const TOO_LARGE = 'Image/Video is too large. Allowed maximum size is [15MB/25MB]';

// The attached photo counts towards the numbers and the sum: two picked photos make three against
// a limit of 2, and 9 MB of video make 10 MB, which is no longer below 10. The last row breaks the
// count and the size limit at once and expects the text for the count.
test.each<[string, PickedFile[], MediaUploadLimitation, string | undefined]>([
  ['no limits', [photo(100), unknown], {}, undefined],
  ['a size at the lower limit', [photo(1)], SIZES, undefined],
  ['a size at the upper limit', [photo(15)], SIZES, TOO_LARGE],
  ['a long video', [photo(2), video(30)], SIZES, TOO_LARGE],
  ['a small photo', [photo(0.5)], SIZES, 'Image does not meet the minimum size (1MB)!'],
  ['photos only', [photo(16)], { image: { maxSize: 15 } }, 'Image is too large. Allowed maximum size is [15MB]'],
  ['videos only', [video(26)], { video: { maxSize: 25 } }, 'Video is too large. Allowed maximum size is [25MB]'],
  ['an own text', [photo(16)], { image: { maxSize: 15, maxSizeMessage: 'Too big' } }, 'Too big'],
  ['many photos', [photo(1), photo(1)], { image: { maxCount: 2 } }, 'You can only upload maximum 2 images'],
  ['many videos', [video(1), video(1)], { video: { maxCount: 1 } }, 'You can only upload maximum 1 video'],
  ['videos without a limit', [video(1), video(1)], { image: { maxCount: 1 } }, undefined],
  ['another type', [video(1)], { total: { acceptTypes: ['image/jpeg'] } }, 'Sorry, file type is not supported.'],
  ['no type', [unknown], { total: { acceptTypes: ['image/jpeg'] } }, 'Sorry, file type is not supported.'],
  ['many files', [video(1)], { total: { maxCount: 1 } }, 'Sorry, You can only upload maximum 1 images/videos'],
  ['a large sum', [video(9)], { total: { maxSize: 10 } }, 'Maximum total size of file size is 10MB'],
  [
    'the type before the count before the size',
    [photo(16), photo(16)],
    { image: { maxSize: 15, maxCount: 1 }, total: { acceptTypes: ['image/jpeg'] } },
    'You can only upload maximum 1 image',
  ],
])('files beside an attached photo of 1 MB: %s', (_, picked, limitation, failure) => {
  const attached = [MediaFileHelper.generateAttachedMediaFileFromAsset(photo(1), 'first')];
  expect(MediaFileHelper.validateMediaUploadLimitation(picked, attached, limitation)).toBe(failure);
});

test('an attachment names its kind and keeps the id that it is given', () => {
  const { generateAttachedMediaFileFromAsset } = MediaFileHelper;
  expect(generateAttachedMediaFileFromAsset(photo(1), 'mine')).toEqual({
    id: 'mine',
    uri: 'file:///a.jpg',
    size: 1024 * 1024,
    type: 'image',
    mineType: 'image/jpeg',
  });
  // Without an id, a generated one of 16 digits is expected; a file without a type counts as a
  // video, and an unknown size becomes 0.
  expect(generateAttachedMediaFileFromAsset(unknown)).toMatchObject({
    id: expect.stringMatching(/^\d{16}$/),
    size: 0,
    type: 'video',
  });
});
