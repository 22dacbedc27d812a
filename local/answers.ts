import type { Member } from './members';
import type { Call } from './routes';

/** An answer that is more than "200 and this record". Return it, or throw it from anywhere below a handler. */
export class Answer {
  constructor(
    readonly status: number,
    readonly body: unknown,
    readonly headers: Record<string, string> = { 'Content-Type': 'application/json' },
  ) {}
}

/** The envelope of most identity answers. */
export const done = (data: unknown = null, message = '') => ({ status: 1, data, message });

/** `throw refuse(400, 'Wrong code', { errors: { otp: 'Wrong code' } })`: a refusal that its service puts into words. */
export const refuse = (status: number, message: string, more: object = {}) => new Refusal(status, message, more);

export class Refusal {
  constructor(
    readonly status: number,
    readonly message: string,
    readonly more: object,
  ) {}

  /** The identity service sends its envelope, the content service a record within `message`, the others the bare text. */
  inWordsOf(path: string): Answer {
    const words = { message: this.message, ...this.more };
    if (path.startsWith('/identity/')) return new Answer(this.status, { status: 0, ...words });
    return new Answer(this.status, path.startsWith('/content/') ? { message: words } : words);
  }
}

/** One page of a list, as `items_per_page` (also with a capital) and `page` of the query ask for it. */
export const page = <Item>(items: Item[], query: URLSearchParams) => {
  const count = (name: string, otherwise: number) => {
    const value = Number(query.get(name) ?? otherwise);
    return Number.isInteger(value) && value >= 0 ? value : otherwise;
  };
  const size = count('items_per_page', count('Items_per_page', 20)) || 20;
  const current = count('page', 0);
  return {
    results: items.slice(size * current, size * (current + 1)),
    pager: { count: items.length, items_per_page: size, current_page: current, pages: Math.ceil(items.length / size) },
  };
};

/** The signed-in member, or a refusal as the services give it. */
export const signedIn = ({ member }: Call): Member => {
  if (!member) throw refuse(401, 'The request is not authorized.');
  return member;
};

/** The item, or "not found". */
export const found = <Item>(item: Item | undefined): Item => {
  if (item === undefined) throw refuse(404, 'Not found.');
  return item;
};

export const html = (markup: string, status = 200) =>
  new Answer(status, markup, { 'Content-Type': 'text/html; charset=utf-8' });

export const file = (bytes: Buffer, type: string) =>
  new Answer(200, bytes, { 'Content-Type': type, 'Cache-Control': 'max-age=86400' });
