import type { NavigationState } from '@react-navigation/native';

type Accepts = (navigator: NavigationState) => boolean;

const inner = ({ routes, index }: NavigationState) => routes[index]?.state as NavigationState | undefined;

/** The navigators around the focused screen, the root first. */
export const aroundFocus = (root: NavigationState): NavigationState[] => {
  const next = inner(root);
  return next ? [root, ...aroundFocus(next)] : [root];
};

const anywhere = (navigator: NavigationState, accepts: Accepts): NavigationState[] | undefined => {
  if (accepts(navigator)) return [navigator];
  for (const { state } of navigator.routes) {
    const path = state && anywhere(state as NavigationState, accepts);
    if (path) return [navigator, ...path];
  }
  return undefined;
};

/**
 * The way from the root to the navigator that an action is meant for: the innermost around the focused screen that
 * accepts it, else any other that is mounted.
 */
export const pathTo = (root: NavigationState, accepts: Accepts): NavigationState[] | undefined => {
  const path = aroundFocus(root);
  const at = path.findLastIndex(accepts);
  return at < 0 ? anywhere(root, accepts) : path.slice(0, at + 1);
};
