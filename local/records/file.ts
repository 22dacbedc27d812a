/*
 * Holds uploads in memory, one list for each world, and hands out addresses under /site/files that
 * carry the id. Records keep that address, and fileIdOf reads the id back out of it.
 */
import { found, refuse } from '../answers';
import type { Call } from '../routes';
import { kept, type World } from '../world';

interface UploadedFile {
  id: number;
  bytes: Buffer;
  type: string;
}

/** What members have uploaded. */
export const files = kept((): UploadedFile[] => []);

const TYPES: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
  quicktime: 'video/quicktime',
  webm: 'video/webm',
};

const addressOf = (id: number, name: string) => `/site/files/${id}/${encodeURIComponent(name)}`;

/** Takes a file that came as the raw body; its name stands in the headers. */
export const keepFile = ({ world, headers, bytes }: Call) => {
  // Without a quoted filename in the header the upload counts as file.png. The type follows from
  // the ending alone, not from the bytes.
  const name = /filename="([^"]+)"/.exec(headers['content-disposition'] ?? '')?.[1] ?? 'file.png';
  const type = TYPES[name.split('.').pop()!.toLowerCase()];
  if (!type) throw refuse(422, 'Only pictures and videos can be uploaded.');
  if (bytes.length === 0) throw refuse(422, 'The file is empty.');
  // Ids follow the length of the list: the first is 7001, the third 7003. They stay unique as long
  // as no file is removed.
  const id = 7001 + files(world).length;
  files(world).push({ id, bytes, type });
  return { id, type, address: addressOf(id, name) };
};

export const fileNumbered = (world: World, id: unknown) =>
  found(files(world).find((file) => String(file.id) === String(id)));

/** The address of an uploaded file. */
export const fileOf = (world: World, id: unknown) => {
  // The original name is not stored, so the address gets one built from the type: video/quicktime
  // gives file.quicktime.
  const file = fileNumbered(world, id);
  return addressOf(file.id, `file.${file.type.split('/')[1]}`);
};
