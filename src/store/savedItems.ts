/*
 * Passes bookmark changes on to screens that keep lists outside the store. Workers turn the recipe
 * and article actions into calls to the listeners, and the hook edits the matching items of its
 * screen.
 */
import { useEffect, useEffectEvent } from 'react';

import { sameId } from '@/foundation/helpers/lists';
import { createListeners } from '@/platform/listeners';

import { bookmarkArticleChanged } from './articles/actions';
import { latest } from './latest';
import { bookmarkRecipeChanged } from './recipes/actions';
import type { BookmarkChange } from './recipes/types';
import { type SavedItem, savedAs } from './savedMark';

/**
 * Shared by the whole module: the workers tell, mounted screens listen.
 */
const changes = createListeners<BookmarkChange>();

function* tell(change: BookmarkChange) {
  changes.tell(change);
}

export const savedItemWorkers = [latest(bookmarkRecipeChanged, tell), latest(bookmarkArticleChanged, tell)];

/** Keeps the save marks of a list that a screen holds itself, whoever changes them. */
export const useSavedItems = <Item extends SavedItem>(changeItems: (edit: (item: Item) => Item) => void) => {
  // An effect event sees the changeItems of the latest render, so the subscription below need not
  // be renewed when it changes.
  const follow = useEffectEvent(({ changedItemId, isSaved }: BookmarkChange) =>
    changeItems((item) =>
      sameId(item.entity_id, changedItemId) ? { ...item, content_saved: savedAs(isSaved) } : item,
    ),
  );
  // Subscribes once per mount; what add returns serves as the effect's cleanup.
  useEffect(() => changes.add((change) => follow(change)), []);
};
