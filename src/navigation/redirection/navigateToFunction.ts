import type { RedirectData } from '@/foundation/data/RedirectData';
import { I18n } from '@/foundation/texts/I18n';

import { AppDialog } from '../AppDialog';
import { AppNavigator } from '../AppNavigator';
import { ROUTE_NAMES as R } from '../routeNames';
import { type Destination, destinationOf } from './destinations';
import { questionBefore } from './questionBefore';

/** Names and parameters come from the tables of `destinations`, so the types of single routes don't apply. */
const go = AppNavigator as unknown as Record<
  'navigate' | 'replaceAllStack' | 'jumpToMenu',
  (route: string, params?: object) => void
>;

let isMember = () => false;
/** What asked for a place while the splash screen was up. The newest counts. */
let waiting: RedirectData | undefined;

/** The root tells who uses the app: members and guests are led differently. */
export const bindMembership = (ask: () => boolean) => {
  isMember = ask;
};

const isStarting = () => {
  const route = AppNavigator.getCurrentRoute();
  return !route || route.name === R.SPLASH_SCREEN;
};

/** The destination as the parameters of a main drawer that opens on it. Going back leads home. */
const inNewDrawer = (to: Destination) => {
  if ('tab' in to) return { screen: R.MAIN_STACK, params: { screen: R.MAIN_TAB, params: { screen: to.tab } } };
  const inside = to.screen && { screen: to.screen, params: to.params };
  if ('menu' in to) return { screen: to.menu, params: inside && { ...inside, initial: false } };
  return { screen: R.MAIN_STACK, params: { screen: to.page, params: inside ?? to.params, initial: false } };
};

const isAccountPage = (to: Destination) => 'page' in to && to.page === R.AUTHENTICATE_STACK;

const open = (to: Destination) => {
  AppNavigator.closeDrawer();
  if ('tab' in to) return AppNavigator.returnToTab(to.tab) || go.replaceAllStack(R.MAIN_DRAWER, inNewDrawer(to));
  if (!AppNavigator.hasMainDrawer()) {
    return isAccountPage(to) ? go.navigate(to.screen!, to.params) : go.navigate(R.MAIN_DRAWER, inNewDrawer(to));
  }
  if ('page' in to) return go.navigate(to.page, to.screen ? { screen: to.screen, params: to.params } : to.params);
  go.jumpToMenu(to.menu);
  if (to.screen) go.navigate(to.screen, to.params);
};

const follow = (target: RedirectData) => {
  const to = destinationOf(target, isMember());
  const question = isMember() && questionBefore(target);
  if (!to) return;
  if (!question) return open(to);
  AppDialog.showDecisionBottomSheet({
    title: question.title,
    desciption: question.desciption,
    lstDecisions: [
      { title: question.yes, onTapped: () => open(to) },
      { title: I18n.t('Cancel'), decisionType: 'negative' },
    ],
  });
};

/** Leads to what a push message, an inbox entry, a link or a code names. Before the app is ready it waits. */
export const navigateToFunction = (type: string, action: string, data?: unknown) => {
  const target = { type, action, data };
  if (isStarting()) waiting = target;
  else follow(target);
};

/** Whether something asks for a place behind the splash screen. */
export const isAwaited = () => waiting !== undefined;

/** Leads from the splash screen into the app, and on to what asked for a place meanwhile. */
export const leaveSplash = () => {
  const target = waiting;
  waiting = undefined;
  const to = target && destinationOf(target, isMember());
  if (to && !isAccountPage(to) && !questionBefore(target)) {
    // At once: the home screen would only flash up on the way.
    return go.replaceAllStack(R.MAIN_DRAWER, inNewDrawer(to));
  }
  if (isMember()) AppNavigator.replaceAllStack(R.MAIN_DRAWER);
  else AppNavigator.replace(R.WELCOME);
  if (target) follow(target);
};
