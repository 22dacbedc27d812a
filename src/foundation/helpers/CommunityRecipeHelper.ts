import type { EntityId } from '../records/paging';
import type { RecipeCategory, RecipeFilterGroup } from '../records/recipes';
import { I18n } from '../texts/I18n';

const COMMUNITY_CATEGORY = 'community_recipe_category';
const RECIPE_OWNER = 'recipe_owner';

/** Whose recipes, by the id of the filter's term. */
const OWNERS: Record<string, string | undefined> = { '0': 'tav', '1': 'community', '2': 'chef' };

/** What the app adds to the recipe vocabularies of the server: a category for members' recipes, a filter by owner. */
export const CommunityRecipeHelper = {
  declareCRCategory: (): RecipeCategory => ({ entity_id: COMMUNITY_CATEGORY, name: 'COMMUNITY RECIPES' }),
  isCRCategory: ({ entity_id }: Pick<RecipeCategory, 'entity_id'>) => entity_id === COMMUNITY_CATEGORY,

  declareRecipeOwnerFilterOption: (): RecipeFilterGroup => ({
    bundle: RECIPE_OWNER,
    label: 'Recipe owner',
    type: 'taxonomy_term_reference',
    item: [
      { tid: '0', label: 'TAV' },
      { tid: '1', label: I18n.t('Community') },
      { tid: '2', label: I18n.t('Celebrity_Specials') },
    ],
  }),
  isRecipeOwnerFilter: ({ bundle }: Pick<RecipeFilterGroup, 'bundle'>) => bundle === RECIPE_OWNER,

  /** The owners as the search asks for them: `role1`, `role2`. All three together are no restriction. */
  ownersQuery(tids: readonly EntityId[]): Record<string, string> {
    const owners = tids.flatMap((tid) => OWNERS[tid] ?? []);
    if (owners.length >= Object.keys(OWNERS).length) return {};
    return Object.fromEntries(owners.map((owner, index) => [`role${index + 1}`, owner]));
  },
};
