import type { IncomingMessage } from 'node:http';

import { refuse } from './answers';

const LIMIT = 300 * 1024 * 1024;

const readBytes = async (request: IncomingMessage) => {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > LIMIT) throw refuse(413, 'The file is too large.');
    parts.push(part);
  }
  return Buffer.concat(parts);
};

const readForm = async (bytes: Buffer, type: string) => {
  const form = await new Response(new Uint8Array(bytes), { headers: { 'Content-Type': type } }).formData();
  // The phone's types know no way to read a form.
  return Object.fromEntries(form as unknown as Iterable<[string, unknown]>);
};

/** The body as it came and, when it is JSON or a form, as a record. */
export const readBody = async (request: IncomingMessage): Promise<{ bytes: Buffer; body: any }> => {
  const bytes = await readBytes(request);
  const type = request.headers['content-type'] ?? '';
  if (bytes.length === 0) return { bytes, body: {} };
  try {
    if (/form/.test(type)) return { bytes, body: await readForm(bytes, type) };
    if (/json/.test(type)) return { bytes, body: JSON.parse(bytes.toString()) ?? {} };
  } catch {
    throw refuse(400, 'The body can not be read.');
  }
  return { bytes, body: {} };
};
