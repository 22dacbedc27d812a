import type { EntityId, ListPager, PageInfo } from '../records/paging';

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
