import {
  CommonActions,
  DrawerActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  StackActions,
  TabActions,
} from '@react-navigation/native';
import { Keyboard } from 'react-native';

import { isEqual } from '@/foundation/helpers/values';

import type { DialogHost, DialogOptions } from './dialogs/DialogOptions';
import { aroundFocus, pathTo } from './navigationTree';
import { ROUTE_NAMES, type RouteName } from './routeNames';
import type { MenuName, Rest, TabName } from './routeParams';

type Container = Pick<
  NavigationContainerRef<ParamListBase>,
  'dispatch' | 'canGoBack' | 'goBack' | 'getRootState' | 'getCurrentRoute'
>;

/** `navigate` waits for a navigator that is still being drawn. Counted, since a slow phone stands still meanwhile. */
const ATTEMPTS = 11;
/** Milliseconds. */
const TRY_AGAIN_AFTER = 50;
/** Milliseconds within which asking for the same screen again is the same tap. */
const DOUBLE_TAP = 500;

interface Target {
  key?: string;
  name: string;
  params: object;
}

let container: Container | null = null;
let dialogHost: DialogHost | null = null;
let newest: { route: Target; at: number } | undefined;

const rootState = () => container?.getRootState();
const dispatch = (action: NavigationAction, to: NavigationState) => container?.dispatch({ ...action, target: to.key });
const knows = (name: string) => (navigator: NavigationState) => navigator.routeNames.includes(name);
const isStack = ({ type }: NavigationState) => type === 'stack';

const reset = (stack: NavigationState, routes: object[]) =>
  dispatch(CommonActions.reset({ ...stack, index: routes.length - 1, routes } as NavigationState), stack);

/** Brings the navigator at the end of the path to the front. */
const focus = (path: NavigationState[]) => {
  path.forEach((navigator, depth) => {
    const at = navigator.routes.findIndex(({ state }) => state && state.key === path[depth + 1]?.key);
    const route = navigator.routes[at];
    if (!route || at === navigator.index) return;
    if (isStack(navigator)) reset(navigator, navigator.routes.slice(0, at + 1));
    else dispatch(TabActions.jumpTo(route.name, route.params), navigator);
  });
};

/** Adds the route on top of the nearest stack that knows it, or goes back to the one that has its key. */
const open = (route: Target) => {
  const root = rootState();
  const path = root && pathTo(root, (navigator) => isStack(navigator) && knows(route.name)(navigator));
  const stack = path?.at(-1);
  if (!stack) return false;
  focus(path!);
  const at = stack.routes.findIndex(({ key }) => key === route.key);
  const below = at < 0 ? stack.routes : stack.routes.slice(0, at);
  reset(stack, [...below, { ...stack.routes[at], ...route }]);
  return true;
};

/** A new route each time, but for the second of two quick taps: that one finds the screen which the first has opened. */
const newRoute = (name: string, params: object) => {
  const now = Date.now();
  const isSameTap = newest?.route.name === name && now - newest.at < DOUBLE_TAP && isEqual(newest.route.params, params);
  newest = { route: isSameTap ? newest!.route : { key: `${name}_${now}`, name, params }, at: now };
  return newest.route;
};

const sendToNearest = (name: string, accepts: (navigator: NavigationState) => boolean, action: NavigationAction) => {
  const root = rootState();
  const navigator = root && pathTo(root, (one) => accepts(one) && knows(name)(one))?.at(-1);
  if (navigator) dispatch(action, navigator);
};

const jumpTo = (name: string, params: object = {}) =>
  sendToNearest(name, (navigator) => !isStack(navigator), TabActions.jumpTo(name, params));

const replace = (name: string, params: object = {}) => sendToNearest(name, isStack, StackActions.replace(name, params));

const sendToDrawer = (action: NavigationAction) => {
  const root = rootState();
  const drawer = root && pathTo(root, ({ type }) => type === 'drawer')?.at(-1);
  if (drawer) dispatch(action, drawer);
};

/** Moves between screens from anywhere. A call that comes before there is anything to move in does nothing. */
export const AppNavigator = {
  /** The root hands over its navigation container, and nothing when that goes away. */
  setRootNavigator(handle: Container | null) {
    container = handle ?? container;
  },
  setRefDialog(host: DialogHost | null) {
    dialogHost = host;
  },
  getDialogRef: () => dialogHost,
  /** Gives the dialog's id, or nothing while a locked dialog is up. */
  showDialog: (options: DialogOptions) => dialogHost?.showDialog(options),

  /**
   * Always stacks a new screen, even a second one of the same route; a double tap stacks one. A key of your own brings
   * the screen that has it back instead. Acts after the current turn: a jump of the same turn happens first.
   */
  navigate<Name extends RouteName>(name: Name, ...[params, key]: Rest<Name, [key?: string]>) {
    Keyboard.dismiss();
    if (!container) return;
    const own = (params ?? {}) as object;
    const route = key ? { key, name, params: own } : newRoute(name, own);
    let attempts = ATTEMPTS;
    const attempt = () => {
      attempts -= 1;
      if (!open(route) && attempts > 0) setTimeout(attempt, TRY_AGAIN_AFTER);
    };
    setTimeout(attempt, 0);
  },
  /** Like `navigate`, at once. */
  push<Name extends RouteName>(name: Name, ...[params]: Rest<Name>) {
    open({ name, params: (params ?? {}) as object });
  },
  replace: <Name extends RouteName>(name: Name, ...[params]: Rest<Name>) => replace(name, params as object),
  replaceStack: <Name extends RouteName>(name: Name, ...[params]: Rest<Name>) => replace(name, params as object),
  /** The route becomes the only one of the nearest navigator that knows it. */
  replaceAllStack<Name extends RouteName>(name: Name, ...[params]: Rest<Name>) {
    const routes = [{ name, params: params as object }];
    sendToNearest(name, () => true, CommonActions.reset({ index: 0, routes }));
  },
  /** Never takes away the first screen of a stack. */
  pop(count = 1) {
    const root = rootState();
    const stack = root && aroundFocus(root).findLast((one) => isStack(one) && one.routes.length > 1);
    if (stack) dispatch(StackActions.pop(count), stack);
  },
  goBack() {
    const possible = AppNavigator.canGoback();
    if (possible) container?.goBack();
    return possible;
  },
  canGoback: () => container?.canGoBack() ?? false,
  getCurrentRoute: () => container?.getCurrentRoute(),
  /** Whether the person has come in: the drawer is there, in front or behind. */
  hasMainDrawer: () => rootState()?.routes.some(({ name }) => name === ROUTE_NAMES.MAIN_DRAWER) ?? false,

  openDrawer: () => sendToDrawer(DrawerActions.openDrawer()),
  closeDrawer: () => sendToDrawer(DrawerActions.closeDrawer()),
  /** What stands above the tabs stays in front. */
  jumpToTab: <Name extends TabName>(name: Name, ...[params]: Rest<Name>) => jumpTo(name, params as object),
  /** Closes what stands above the tabs and shows this one. False when there are no tabs yet. */
  returnToTab(name: TabName) {
    const root = rootState();
    const path = root && pathTo(root, ({ routes }) => routes[0]?.name === ROUTE_NAMES.MAIN_TAB);
    const stack = path?.at(-1);
    if (!stack) return false;
    focus(path!);
    reset(stack, stack.routes.slice(0, 1));
    jumpTo(name);
    return true;
  },
  jumpToMenu: <Name extends MenuName>(name: Name, ...[params]: Rest<Name>) => jumpTo(name, params as object),
};
