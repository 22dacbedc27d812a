/*
 * Uploads a local file through expo-file-system, with an abort signal as the time limit.
 */
import type { UploadFile } from './types';

export const uploadFile: UploadFile = async ({ address, uri, headers, timeout }) => {
  const { File, UploadType } = require('expo-file-system') as typeof import('expo-file-system');
  // A timeout that is left out or 0 gives no signal, so no limit is set here.
  return new File(uri).upload(address, {
    headers,
    uploadType: UploadType.BINARY_CONTENT,
    signal: timeout ? limitedTo(timeout) : undefined,
  });
};

function limitedTo(milliseconds: number): AbortSignal {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), milliseconds);
  return controller.signal;
}
