/*
 * Checks AppNavigator's moves against the library's real routers, drawn without any visible
 * screens. The tree nests a drawer in the root stack, a main stack in the drawer and tabs in the
 * main stack, with small feature stacks beside them. Tests move through go, which also runs the
 * timer that navigate sets, and read the outcome as a list of names from where. The container and
 * the fake clock are shared by the tests, while the tree is rendered anew for each. The last
 * function is for the type checker alone.
 */
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  DrawerRouter,
  NavigationContainer,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';

import { AppNavigator } from './AppNavigator';
import { ROUTE_NAMES as R } from './routeNames';

// navigate acts from a timer and tells a double tap by Date.now, so both have to stand still until
// a test moves the clock.
jest.useFakeTimers();

// The app's tree with the library's own rules and nothing to look at.
const bare = (router: any) =>
  createNavigatorFactory((props: any) => {
    // Every route is rendered, not just the one in front. A navigator has state only once it is
    // mounted, and the tests need to find stacks that something else covers.
    const { state, descriptors, NavigationContent } = useNavigationBuilder(router, props);
    return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>;
  })() as any;

const Root = bare(StackRouter);
const Drawer = bare(DrawerRouter);
const Main = bare(StackRouter);
const Tabs = bare(TabRouter);
const Feature = bare(StackRouter);

const Page = () => null;
/**
 * The order of the names counts: a router starts on the first one, which is why Recipes opens on
 * RECIPES_DETAIL when no screen is given.
 */
const pages = (Navigator: any, names: string[], more: Record<string, () => any> = {}) => (
  <Navigator.Navigator>
    {names.map((name) => (
      <Navigator.Screen key={name} name={name} component={more[name] ?? Page} />
    ))}
  </Navigator.Navigator>
);

const Recipes = () => pages(Feature, [R.RECIPES_DETAIL, R.RECIPES_ALL]);
const Profile = () => pages(Feature, [R.MY_PROFILE, R.EDIT_MY_PROFILE]);
const Authenticate = () => pages(Feature, [R.SPLASH_SCREEN, R.LOGIN]);
const MainTab = () => pages(Tabs, [R.TAB_HOME, R.TAB_SHOP]);
/**
 * Both the root and the main stack get these two, so a test can tell which of them a call has
 * picked.
 */
const stacks = { [R.AUTHENTICATE_STACK]: Authenticate, [R.RECIPES_STACK]: Recipes };
const MainStack = () =>
  pages(Main, [R.MAIN_TAB, R.SHOPPING_CART, R.AUTHENTICATE_STACK, R.RECIPES_STACK], {
    ...stacks,
    [R.MAIN_TAB]: MainTab,
  });
const MainDrawer = () =>
  pages(Drawer, [R.MAIN_STACK, R.MY_PROFILE_STACK, R.MY_ORDER], {
    [R.MAIN_STACK]: MainStack,
    [R.MY_PROFILE_STACK]: Profile,
  });
const container = createNavigationContainerRef<any>();
const App = () => (
  <NavigationContainer ref={container}>
    {pages(Root, [R.AUTHENTICATE_STACK, R.MAIN_DRAWER, R.RECIPES_STACK, R.MAINTENANCE_MODE], {
      ...stacks,
      [R.MAIN_DRAWER]: MainDrawer,
    })}
  </NavigationContainer>
);

/** What is on the way from the root to the screen in front; a stack shows all it holds. */
const where = () => {
  // One entry for each navigator, from the root inwards, until the route in front has no state of
  // its own. A cart above the tabs gives 'MAIN_DRAWER', 'MAIN_STACK', 'MAIN_TAB + SHOPPING_CART'.
  const steps: string[] = [];
  let state: any = container.getRootState();
  while (state) {
    const shown = state.type === 'stack' ? state.routes : [state.routes[state.index]];
    steps.push(shown.map(({ name }: { name: string }) => name).join(' + '));
    state = state.routes[state.index].state;
  }
  return steps;
};

/**
 * The first act renders what the call changes at once; the second moves the clock by 1 ms, which
 * fires navigate's zero timer. That millisecond also gives the next new route a different key.
 */
const go = (move: () => unknown) => {
  act(() => void move());
  act(() => void jest.advanceTimersByTime(1));
};
const goHome = () => go(() => AppNavigator.replaceAllStack(R.MAIN_DRAWER));

beforeEach(() => {
  AppNavigator.setRootNavigator(container);
  render(<App />);
});

test('always stacks a new screen, and with a key of its own brings that screen back', () => {
  goHome();
  go(() => AppNavigator.navigate(R.SHOPPING_CART));
  // With the 1 ms from go, the second call comes 501 ms after the first, past the 500 ms of a
  // double tap, and so gets a new key.
  act(() => void jest.advanceTimersByTime(500));
  go(() => AppNavigator.navigate(R.SHOPPING_CART));
  expect(where()).toEqual(['MAIN_DRAWER', 'MAIN_STACK', 'MAIN_TAB + SHOPPING_CART + SHOPPING_CART']);

  go(() => AppNavigator.navigate(R.MAINTENANCE_MODE, undefined, 'maintenance_mode'));
  go(() => AppNavigator.navigate(R.RECIPES_STACK, { screen: R.RECIPES_ALL }));
  expect(where()).toEqual(['MAIN_DRAWER + MAINTENANCE_MODE + RECIPES_STACK', 'RECIPES_ALL']);
  // The key is found at index 1 of the root, so only the routes below it are kept and
  // RECIPES_STACK goes.
  go(() => AppNavigator.navigate(R.MAINTENANCE_MODE, undefined, 'maintenance_mode'));
  expect(where()).toEqual(['MAIN_DRAWER + MAINTENANCE_MODE']);
});

test('a double tap opens one screen, and the next tap after going back opens it again', () => {
  goHome();
  const tap = (id: string) =>
    go(() => AppNavigator.navigate(R.RECIPES_STACK, { screen: R.RECIPES_DETAIL, params: { data: { entity_id: id } } }));
  tap('1');
  tap('1');
  expect(where()).toEqual(['MAIN_DRAWER', 'MAIN_STACK', 'MAIN_TAB + RECIPES_STACK', 'RECIPES_DETAIL']);
  go(() => AppNavigator.goBack());
  // Still inside the 500 ms, so the route keeps its key; goBack has removed that key from the
  // stack, and the screen is added again.
  tap('1');
  expect(AppNavigator.getCurrentRoute()?.params).toEqual({ data: { entity_id: '1' } });
  tap('2');
  expect(where()[2]).toBe('MAIN_TAB + RECIPES_STACK + RECIPES_STACK');
});

test('reaches a stack that another entry of the drawer covers, and comes to the front with it', () => {
  goHome();
  go(() => AppNavigator.jumpToMenu(R.MY_ORDER));
  expect(where()).toEqual(['MAIN_DRAWER', 'MY_ORDER']);
  // Only the main stack knows the cart, and MY_ORDER hides it. The drawer therefore has to jump to
  // MAIN_STACK as well.
  go(() => AppNavigator.navigate(R.SHOPPING_CART));
  expect(where()).toEqual(['MAIN_DRAWER', 'MAIN_STACK', 'MAIN_TAB + SHOPPING_CART']);
});

test('a jump of the same turn comes first, and the screen waits for the entry that is being drawn', () => {
  goHome();
  go(() => {
    // This call merely sets a timer, while the jump below dispatches at once. The timer fires in
    // go's second act, when the drawer has already changed.
    AppNavigator.navigate(R.EDIT_MY_PROFILE);
    AppNavigator.jumpToMenu(R.MY_PROFILE_STACK);
  });
  expect(where()).toEqual(['MAIN_DRAWER', 'MY_PROFILE_STACK', 'MY_PROFILE + EDIT_MY_PROFILE']);
});

test('a tab changes under the screen that stands above it', () => {
  goHome();
  go(() => AppNavigator.navigate(R.SHOPPING_CART));
  // The action is aimed at the tab navigator by its key, so the main stack keeps its index and the
  // cart stays in front.
  go(() => AppNavigator.jumpToTab(R.TAB_SHOP));
  expect(AppNavigator.getCurrentRoute()?.name).toBe(R.SHOPPING_CART);
  go(() => AppNavigator.goBack());
  expect(AppNavigator.getCurrentRoute()?.name).toBe(R.TAB_SHOP);
});

test('returning to a tab closes what stands above it, and the other tabs stay as they are', () => {
  expect(AppNavigator.returnToTab(R.TAB_SHOP)).toBe(false);
  goHome();
  // A route that is made again gets another key, so the same key at the end proves that the Home
  // tab was kept.
  const home = AppNavigator.getCurrentRoute()?.key;
  go(() => AppNavigator.navigate(R.SHOPPING_CART));
  go(() => AppNavigator.jumpToMenu(R.MY_ORDER));
  go(() => AppNavigator.returnToTab(R.TAB_SHOP));
  expect(where()).toEqual(['MAIN_DRAWER', 'MAIN_STACK', 'MAIN_TAB', 'Shop']);
  go(() => AppNavigator.returnToTab(R.TAB_HOME));
  expect(AppNavigator.getCurrentRoute()?.key).toBe(home);
});

test('the nearest navigator that knows the route is the one that is replaced', () => {
  goHome();
  // The root knows this route too, but the main stack is nearer to the screen in front;
  // MAIN_DRAWER therefore survives. Only the root knows MAIN_DRAWER, so goHome replaces the whole
  // tree.
  go(() => AppNavigator.replaceAllStack(R.AUTHENTICATE_STACK, { screen: R.LOGIN }));
  expect(where()).toEqual(['MAIN_DRAWER', 'MAIN_STACK', 'AUTHENTICATE_STACK', 'LOGIN']);
  go(() => AppNavigator.replaceStack(R.RECIPES_STACK));
  expect(where()).toEqual(['MAIN_DRAWER', 'MAIN_STACK', 'RECIPES_STACK', 'RECIPES_DETAIL']);
  goHome();
  expect(where()).toEqual(['MAIN_DRAWER', 'MAIN_STACK', 'MAIN_TAB', 'Home']);
});

test('going back and popping never take the first screen', () => {
  expect(AppNavigator.goBack()).toBe(false);
  go(() => AppNavigator.push(R.LOGIN));
  expect(where()).toEqual(['AUTHENTICATE_STACK', 'SPLASH_SCREEN + LOGIN']);
  // Two are asked for and only one stands above the first; the router stops at SPLASH_SCREEN.
  go(() => AppNavigator.pop(2));
  expect(where()).toEqual(['AUTHENTICATE_STACK', 'SPLASH_SCREEN']);
});

test('a call before the tree is ready acts once it is, and is dropped after half a second', () => {
  // A container that is there but has no state yet. With null, navigate would give up at once
  // instead of trying again.
  const late = { ...container, getRootState: jest.fn(() => undefined as any), dispatch: jest.fn(container.dispatch) };
  AppNavigator.setRootNavigator(late);
  AppNavigator.navigate(R.LOGIN);
  act(() => void jest.advanceTimersByTime(400));
  // The tries at 0, 50 and so on up to 400 ms have failed; the one at 450 finds the state and
  // opens the screen.
  late.getRootState.mockImplementation(container.getRootState);
  act(() => void jest.advanceTimersByTime(100));
  expect(where()).toEqual(['AUTHENTICATE_STACK', 'SPLASH_SCREEN + LOGIN']);

  late.getRootState.mockImplementation(() => undefined);
  // Exactly 500 ms after the first call, so this is a new tap with a new key. Were it to act late,
  // a second LOGIN would show up below.
  AppNavigator.navigate(R.LOGIN);
  // The eleventh and last try comes at 500 ms, so after 600 no timer is left to see the state
  // return.
  act(() => void jest.advanceTimersByTime(600));
  late.getRootState.mockImplementation(container.getRootState);
  act(() => void jest.advanceTimersByTime(600));
  expect(where()).toEqual(['AUTHENTICATE_STACK', 'SPLASH_SCREEN + LOGIN']);
});

/** The compiler tries these: a route that is opened wrongly doesn't build. */
export const wrongCalls = () => {
  // @ts-expect-error its page is missing
  AppNavigator.navigate(R.WEB_PAGE_VIEW);
  // @ts-expect-error the parameter has another name
  AppNavigator.push(R.WEB_PAGE_VIEW, { html: '' });
  // @ts-expect-error the cart isn't in this stack
  AppNavigator.navigate(R.RECIPES_STACK, { screen: R.SHOPPING_CART });
  // @ts-expect-error it is no tab
  AppNavigator.jumpToTab(R.LOGIN);
};
