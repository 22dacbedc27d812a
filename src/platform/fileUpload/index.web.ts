/*
 * Reads the local file into a blob, then posts it. The timeout covers only the post, and an error
 * status still resolves as an answer.
 */
import type { UploadFile } from './types';

export const uploadFile: UploadFile = async ({ address, uri, headers, timeout }) => {
  const file = await fetch(uri);
  const answer = await fetch(address, {
    method: 'POST',
    headers,
    body: await file.blob(),
    signal: timeout ? AbortSignal.timeout(timeout) : undefined,
  });
  return { status: answer.status, headers: Object.fromEntries(answer.headers), body: await answer.text() };
};
