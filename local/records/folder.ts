/*
 * Keeps each member's folders and the ids saved in them. Saving and removing first settle which
 * folders are meant, then refuse when there is nothing to change, and only then replace the item
 * lists.
 */
import { found, refuse } from '../answers';
import { type Member } from '../members';
import type { Call } from '../routes';
import { kept } from '../world';

export type Kind = 'recipe' | 'article';

/** A member's folder of saved recipes or articles. */
export interface Folder {
  id: number;
  owner: number;
  kind: Kind;
  name: string;
  /** Ids of recipes or articles, the latest first. */
  items: number[];
}

const DEFAULT_NAME = 'My favorites';

export const folders = kept((): Folder[] => [
  { id: 1, owner: 1, kind: 'recipe', name: 'Weeknight dinners', items: [2025, 2006, 2009] },
  { id: 2, owner: 1, kind: 'recipe', name: 'Noche Buena', items: [2012] },
  { id: 3, owner: 1, kind: 'article', name: 'Read again', items: [3012] },
]);

export const foldersOf = ({ world }: Call, { id }: Member, kind?: Kind) =>
  folders(world).filter((folder) => folder.owner === id && (!kind || folder.kind === kind));

export const addFolder = ({ world }: Call, member: Member, kind: Kind, name: string): Folder => {
  const folder = {
    id: Math.max(0, ...folders(world).map(({ id }) => id)) + 1,
    owner: member.id,
    kind,
    name,
    items: [],
  };
  folders(world).push(folder);
  return folder;
};

/**
 * A visitor without a member has saved nothing; for a member, one folder holding the item is
 * enough.
 */
export const isSaved = (call: Call, item: number) =>
  call.member !== undefined && foldersOf(call, call.member).some(({ items }) => items.includes(item));

/** The folders that a save or removal names; a plain bookmark (1 or nothing) means the member's first one. */
const named = (call: Call, member: Member, kind: Kind, ids: unknown): Folder[] => {
  // Only the member's own folders of this kind can be named, so an id of somebody else's folder is
  // not found. A plain bookmark creates the default folder when the member has none.
  const own = foldersOf(call, member, kind);
  if (!Array.isArray(ids)) return [own[0] ?? addFolder(call, member, kind, DEFAULT_NAME)];
  return ids.map((id) => found(own.find((folder) => String(folder.id) === String(id))));
};

export const saveInto = (call: Call, member: Member, kind: Kind, item: number, ids: unknown) => {
  const chosen = named(call, member, kind, ids);
  // Refused only when all chosen folders hold the item already; an empty list of ids ends here
  // too, as every is true for no folders.
  if (chosen.every(({ items }) => items.includes(item))) {
    throw refuse(400, 'The user has already flagged the entity with the flag.');
  }
  // Taking the item out before putting it in front avoids duplicates: saving 5 into [3, 5] gives
  // [5, 3].
  for (const folder of chosen) folder.items = [item, ...folder.items.filter((one) => one !== item)];
};

export const removeFrom = (call: Call, member: Member, kind: Kind, item: number, ids: unknown) => {
  // Without a list of ids the item leaves all folders of this kind, not just the first one that a
  // plain bookmark fills. Going round named also keeps a removal from creating a folder.
  const chosen = Array.isArray(ids) ? named(call, member, kind, ids) : foldersOf(call, member, kind);
  if (!chosen.some(({ items }) => items.includes(item))) throw refuse(400, 'The entity is not flagged by the user.');
  for (const folder of chosen) folder.items = folder.items.filter((one) => one !== item);
};
