import type { EntityId, ListPager, PageInfo } from '../records/paging';
import { isEqual } from './values';

/** Ids come as numbers or as their digits: 12 and "12" name the same item, "012" another. */
export const sameId = (one: EntityId | null | undefined, other: EntityId | null | undefined) =>
  one != null && other != null && String(one) === String(other);

/**
 * Puts a page into a list at its own place: page 0 replaces the list, and a page that comes again replaces its earlier
 * copy and what followed it.
 */
export const processListData = <Item>(
  held: readonly Item[] | null | undefined,
  page: readonly Item[] | null | undefined,
  pager?: Partial<ListPager> | null,
): [PageInfo, Item[]] => {
  const { current_page: currentPage = 0, items_per_page: itemsPerPage = 0, count: total = 0 } = pager ?? {};
  const before = (held ?? []).slice(0, currentPage * itemsPerPage);
  return [{ currentPage, total, itemsPerPage }, [...before, ...(page ?? [])]];
};

export const isNonEmptyArray = <Item = unknown>(value: unknown): value is [Item, ...Item[]] =>
  Array.isArray(value) && value.length > 0;

export const isIncludesItem = (list: readonly unknown[], item: unknown) => list.some((other) => isEqual(other, item));

/** Keys the rows of a list by their position. */
export const handleKeyExtratorList = (_item: unknown, index: number) => String(index);

/** Cuts a list into pieces of a size; the last one may be shorter. */
export const chunkArray = <Item>(size: number, list: readonly Item[]): Item[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, piece) => list.slice(piece * size, (piece + 1) * size));
