/** Where in the state a value lies: a slice, a field of it, or a field of that field. */
export type Path = readonly [slice: string, ...fields: string[]];

/** All that survives a restart. */
export const SAVED_PATHS: readonly Path[] = [
  ['app'],
  ['auth'],
  ['home'],
  ['notification'],
  ['recipes', 'dataFilterRecipe'],
  ['recipes', 'dataFilterMapKey'],
  ['recipes', 'recipesList'],
  ['articles', 'articleList', 'categories'],
  ['articles', 'articleList', 'recommends'],
  ['articles', 'articleList', 'featured'],
  ['articles', 'articleList', 'adBanner'],
  ['articles', 'articleList', 'trending'],
  ['shop', 'shopList'],
  ['shop', 'partnerStoreData'],
  ['shop', 'categories'],
  ['forum', 'eventUpcommingList'],
  ['forum', 'eventLivelist'],
  ['forum', 'userActiveList'],
  ['forum', 'trendingGroupList'],
  ['forum', 'topTopicList'],
];

type Tree = Record<string, unknown>;

const isTree = (value: unknown): value is Tree => typeof value === 'object' && value !== null && !Array.isArray(value);

export const readPath = (state: unknown, path: readonly string[]): unknown =>
  path.reduce<unknown>((value, field) => (isTree(value) ? value[field] : undefined), state);

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/**
 * Puts a saved value back beside the fields that are not saved. A record keeps the initial value of each field
 * that it lacked when it was saved, and a value of another kind than today's is left out.
 */
export const restorePath = <State>(state: State, path: readonly string[], saved: unknown): State => {
  const [field, ...deeper] = path;
  if (field === undefined) {
    if (isTree(state) && isTree(saved)) return { ...state, ...saved } as State;
    return state == null || kindOf(state) === kindOf(saved) ? (saved as State) : state;
  }
  const tree: Tree = isTree(state) ? state : {};
  return { ...tree, [field]: restorePath(tree[field], deeper, saved) } as State;
};
