import { useEffect, useEffectEvent } from 'react';

import type { EntityId, PagedResponse } from '../records/paging';
import { useAnswer } from './useAnswer';

interface Pages<Item> {
  items: readonly Item[];
  /** The page that came last, from 0. */
  page: number;
  isComplete: boolean;
}

type IdOf<Item> = (item: Item) => EntityId | undefined;

const entityId = (item: unknown) => (item as { entity_id?: EntityId }).entity_id;

/** Lists move on the server between two pages: what is held already doesn't come twice. */
const withoutHeld = <Item>(items: readonly Item[], held: readonly Item[], idOf: IdOf<Item>) => {
  const ids = new Set(held.map((item) => String(idOf(item))));
  return items.filter((item) => idOf(item) === undefined || !ids.has(String(idOf(item))));
};

const addPage = <Item>(
  held: readonly Item[],
  page: number,
  { results = [], pager: { count = Infinity, items_per_page: size = results.length } = {} }: PagedResponse<Item>,
  idOf: IdOf<Item>,
): Pages<Item> => ({
  items: [...held, ...withoutHeld(results, held, idOf)],
  page,
  isComplete: results.length === 0 || (page + 1) * size >= count,
});

const none: readonly never[] = [];

/**
 * A list that comes in pages: `usePagedList(query, (page) => recipeRequests.search('recipe', { ...query, page }))`. The
 * first page is asked for at once, and anew when the question changes. One page is on the way at a time.
 */
export const usePagedList = <Item>(
  question: unknown,
  ask: (page: number) => Promise<PagedResponse<Item>>,
  idOf: IdOf<Item> = entityId,
) => {
  const { answer, data, isLoading, problem } = useAnswer<Pages<Item>>(question);

  const load = (page: number) =>
    void answer.load(async () => {
      const response = await ask(page);
      const held = page > 0 ? answer.read().data?.items : undefined;
      return addPage(held ?? none, page, response, idOf);
    });
  /** The page after the last that came. After a failure that is the same one again. */
  const loadMore = () => {
    const { data: pages, isLoading: isOnTheWay } = answer.read();
    if (!isOnTheWay && !pages?.isComplete) load(pages ? pages.page + 1 : 0);
  };

  const begin = useEffectEvent(loadMore);
  useEffect(() => begin(), [answer]);

  return {
    /** Nothing before the first page has come. */
    items: data?.items,
    isLoading,
    problem,
    loadMore,
    /** Starts afresh; what is held stays until the first page has come. */
    refresh: () => load(0),
    changeItems: (edit: (item: Item) => Item) => answer.change((pages) => ({ ...pages, items: pages.items.map(edit) })),
  };
};
