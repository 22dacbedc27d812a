/*
 * Keeps files that signed-in members upload and serves them back by their number. The upload
 * routes differ only in the shape of the answer: a field record with the file id and type, or a
 * media record.
 */
import { file, signedIn } from '../answers';
import { fileNumbered, keepFile } from '../records/file';
import type { Call, Routes } from '../routes';

const asField = (call: Call) => {
  signedIn(call);
  const { id, type, address } = keepFile(call);
  return { fid: [{ value: id }], absolute_url: address, url: address, filemime: type };
};

/**
 * Gives the same address under two keys and, unlike `asField`, a plain id and no file type.
 */
const asMedia = (call: Call) => {
  signedIn(call);
  const { id, address } = keepFile(call);
  return { media: { id, absolute: address, absolute_url: address } };
};

/** Files come as the raw body of a request, and can be fetched again. */
export const uploads: Routes = {
  'POST /identity/file/upload/user/user/user_picture': asField,
  'POST /content/file/upload/rating_review/recipe/field_files': asField,
  'POST /content/file/upload/paragraph/direction/field_p_d_media': asField,
  'POST /content/file/upload/node/article/field_image': asField,
  'POST /content/api/media/recipe_thumbnail/add': asMedia,
  'POST /content/api/media/article_video/add': asMedia,
  'POST /forum/file/upload/node/forum/field_n_f_files': asField,
  'GET /site/files/:id/:name': ({ world, params }) => {
    const { bytes, type } = fileNumbered(world, params.id);
    return file(bytes, type);
  },
};
