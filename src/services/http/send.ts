import { AppConstants } from '@/foundation/constants/AppConstants';

export type Headers = Record<string, string>;

export interface Message {
  method: 'GET' | 'POST' | 'PATCH' | 'DELETE';
  address: string;
  headers: Headers;
  body?: string | FormData;
}

export interface Answer {
  status: number;
  /** What the JSON says, a text when it is none, nothing when it is empty. */
  body: unknown;
}

/** Sends exactly what it is given and reads the answer to its end; rejects when that doesn't arrive in time. */
export const send = async ({ address, ...message }: Message): Promise<Answer> => {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), AppConstants.DEFAULT_REQUEST_TIME_OUT);
  try {
    const answer = await fetch(address, { ...message, signal: controller.signal });
    return { status: answer.status, body: read(await answer.text()) };
  } finally {
    clearTimeout(timer);
  }
};

export const read = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text || undefined;
  }
};
