import { sameId } from '@/foundation/helpers/lists';
import type { EntityId } from '@/foundation/records/paging';
import type { FilterTerm, RecipeFilterGroup } from '@/foundation/records/recipes';

/** One chosen thing: a term of a group, or a group that has none. */
export interface Choice {
  group: RecipeFilterGroup;
  term?: FilterTerm;
}

const hasTerms = ({ item }: RecipeFilterGroup) => !!item && item.length > 0;

/** Chooses a term, or gives it up. Without a term the group itself is meant. */
export const toggle = (groups: readonly RecipeFilterGroup[], { group, term }: Choice): RecipeFilterGroup[] =>
  groups.map((one) => {
    if (one !== group) return one;
    if (!term) return { ...one, selected: !one.selected };
    return { ...one, item: one.item?.map((other) => (other === term ? { ...term, selected: !term.selected } : other)) };
  });

export const choicesOf = (groups: readonly RecipeFilterGroup[]): Choice[] =>
  groups.flatMap((group) => {
    if (!hasTerms(group)) return group.selected ? [{ group }] : [];
    return (group.item ?? []).filter(({ selected }) => selected).map((term) => ({ group, term }));
  });

/** The list's own category is chosen from the start. */
export const withDefault = (groups: RecipeFilterGroup[], tid?: EntityId): RecipeFilterGroup[] => {
  const [first, ...rest] = groups;
  if (!first) return groups;
  const item = first.item?.map((term) => (sameId(term.tid, tid) ? { ...term, selected: true } : term));
  return [{ ...first, item }, ...rest];
};
