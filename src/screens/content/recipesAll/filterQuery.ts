/*
 * Decides which filter groups a list offers and turns the chosen terms into search fields. Both
 * functions are pure: they build new results and leave the groups passed in unchanged. The bundle
 * name ties them together, since it selects a group by mapping and later finds its search field.
 */
import { CommunityRecipeHelper } from '@/foundation/helpers/CommunityRecipeHelper';
import type { ArticleCategory } from '@/foundation/records/articles';
import type { RecipesAllParams } from '@/foundation/records/contentRoutes';
import type { EntityId } from '@/foundation/records/paging';
import type { RecipeFilterGroup } from '@/foundation/records/recipes';
import { indexed } from '@/services/http/addresses';

const ARTICLE_CATEGORY = 'field_article_category';

/** Which groups the filter of a list offers. */
export const offeredGroups = (
  { isArticles, isRecipesMore, req }: RecipesAllParams,
  groups: RecipeFilterGroup[],
  categories: ArticleCategory[],
): RecipeFilterGroup[] => {
  if (isArticles) {
    const item = categories.map(({ entity_id: tid, title: label }) => ({ tid, label }));
    return item.length > 0 ? [{ bundle: ARTICLE_CATEGORY, label: 'Category', item }] : [];
  }
  // Comes before the owner check, so a mapped category never offers the owner group.
  if (req?.cat_filter_mapping) return groups.filter(({ bundle }) => bundle === req.cat_filter_mapping);
  // A search that already names a role is bound to an owner, so offering the choice of owners is
  // left out.
  const isOfAllOwners = isRecipesMore || (req?.goFrom === 'recipeSearch' && !req.role1);
  return isOfAllOwners ? [...groups, CommunityRecipeHelper.declareRecipeOwnerFilterOption()] : groups;
};

/** What the chosen terms add to the search. The server says which field asks for which group. */
export const filterQuery = (
  groups: readonly RecipeFilterGroup[],
  fields: Record<string, string>,
): Record<string, EntityId> =>
  Object.assign(
    {},
    ...groups.map((group) => {
      const tids = (group.item ?? []).filter(({ selected }) => selected).map(({ tid }) => tid);
      // Owners are checked before the field lookup, because they become roles and not an indexed
      // field.
      if (CommunityRecipeHelper.isRecipeOwnerFilter(group)) return CommunityRecipeHelper.ownersQuery(tids);
      const field = group.bundle === ARTICLE_CATEGORY ? ARTICLE_CATEGORY : fields[group.bundle];
      // Terms 1 and 3 of mealtime become field_mealtime[0] and field_mealtime[1]. A group for
      // which the server named no field is dropped silently.
      return field ? indexed(field, tids) : {};
    }),
  );
