/*
 * Drives the browser's double of the phone as a script would, and checks what the app's side gets
 * to hear. Each test starts its own app, acts through `device`, and then looks at what listeners
 * received, which notices are shown or what counts as the launch. No state passes from one start
 * to the next, because the modules are loaded afresh.
 */
import type { Device } from './deviceDouble';

/** The app as it is after a page load, with what a script has set before. */
function startApp(preset?: Partial<Device>) {
  // The double and its listeners live in module state. Without the reset a second start would get
  // the first one's device.
  jest.resetModules();
  // This has to come before the loading, since the double reads the global while its module runs.
  // With no preset it clears what the last test left.
  globalThis.device = preset as Device;
  const load = <T>(path: string) => require(path) as T;
  return {
    device: load<typeof import('./deviceDouble')>('./deviceDouble').device,
    notifications: load<typeof import('./notifications')>('./notifications/index.web').notifications,
    push: load<typeof import('./push')>('./push/index.web').push,
    links: load<typeof import('./links')>('./links/index.web').links,
    hardwareBack: load<typeof import('./hardwareBack')>('./hardwareBack/index.web').hardwareBack,
  };
}

const notice = (id: string, title: string) => ({ id, title, body: '', data: { type: 'recipe' }, channelId: 'channel' });

/**
 * A zero timer lets deliveries that are already due run first.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

afterEach(() => jest.restoreAllMocks());

test('keeps what a script has set before the start and fills in the rest', async () => {
  const preset: Partial<Device> = {
    pushToken: '',
    captchaToken: null,
    social: { google: 'cancel' } as Device['social'],
    launch: { link: 'https://tav.example/shop' },
  };
  const { device, push, links } = startApp(preset);

  // The preset object itself is filled in, so a reference that the script kept stays the live
  // device.
  expect(globalThis.device).toBe(preset);
  // An empty token and a null are kept as set, because only absent fields take defaults. `social`
  // is merged by provider, so Facebook keeps its default beside the preset Google.
  expect(device).toMatchObject({
    pushToken: '',
    captchaToken: null,
    biometrics: { sensor: null },
    social: { google: 'cancel', facebook: expect.any(Object) },
  });
  expect(await push.getToken()).toBe('');
  expect(await links.getLaunchLink()).toBe('https://tav.example/shop');
  expect(startApp().device.pushToken).toBe('browser-device');
});

test('replaces a notice that has the same id, and takes a tapped one away', async () => {
  const { device, notifications } = startApp();
  const pressed: string[] = [];
  notifications.onPress(({ title, data }) => pressed.push(`${title} ${data.type}`));

  await notifications.display(notice('1', 'First'));
  await notifications.display(notice('2', 'Other'));
  await notifications.display(notice('1', 'Second'));
  // The second notice '1' takes the place of the first in the list, so it still stands before
  // 'Other'.
  expect(device.notifications.map(({ title }) => title)).toEqual(['Second', 'Other']);

  device.press('1');
  expect(pressed).toEqual(['Second recipe']);
  expect(device.notifications.map(({ title }) => title)).toEqual(['Other']);
  // The first press took the notice off the list, so the id is no longer found.
  expect(() => device.press('1')).toThrow('No notice');
});

test('what comes from outside before the app listens has launched it', async () => {
  const { device, notifications, links } = startApp();
  await notifications.display(notice('1', 'Early'));
  // Nobody listens for presses or links yet, so both are recorded as the launch. The link is
  // merged into the record and leaves the notice there.
  device.press('1');
  device.open('https://tav.example/recipe/5');

  expect(await links.getLaunchLink()).toBe('https://tav.example/recipe/5');
  expect(await notifications.getLaunchPress()).toMatchObject({ id: '1', data: { type: 'recipe' } });
  // The launch press is handed out once; a second question finds nothing.
  expect(await notifications.getLaunchPress()).toBeUndefined();

  // This record has no `data` of its own, so the whole record becomes the data. Its values are
  // texts already and come through unchanged.
  const launch = { notification: { id: '7', type: 'event', dataDetail: '{}' } };
  expect(await startApp({ launch }).notifications.getLaunchPress()).toMatchObject({ data: launch.notification });
});

test('push messages wait for the app, carry texts only and survive a listener that throws', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { device, push } = startApp();
  const received: object[] = [];
  // No listener exists yet, so the message is kept. The number 12 turns into '12' and the null is
  // dropped.
  device.push({ nid: 12, text: 'Hello', nothing: null }, { id: 'm1' });
  const stop = push.onMessage((message) => void received.push(message));
  await settle();
  // Taking the entries out with `splice` leaves the array empty for the later check.
  expect(received.splice(0)).toEqual([{ id: 'm1', data: { nid: '12', text: 'Hello' } }]);
  stop();

  // It is added before the recording listener, so the test fails if its error stops the round.
  push.onMessage(() => {
    throw new Error('broken screen');
  });
  push.onMessage((message) => void received.push(message));
  push.setBackgroundHandler(({ id }) => void received.push({ behind: id }));
  device.push({ text: 'Second' }, { id: 'm2' });
  // A background message goes to the background handler alone, and its notification is also shown
  // as a notice under the message's id.
  device.push({}, { id: 'm3', background: true, notification: { title: 'Sale', body: 'Today' } });

  expect(received).toEqual([expect.objectContaining({ id: 'm2' }), { behind: 'm3' }]);
  expect(device.notifications).toEqual([{ id: 'm3', title: 'Sale', body: 'Today', data: {} }]);
});

test('the back key asks the newest listener first and stops at the one that used it', () => {
  const { device, hardwareBack } = startApp();
  const asked: string[] = [];
  // `push` returns the new length, which is above 0, so the listener notes its name and then
  // answers `uses`.
  const listen = (name: string, uses: boolean) => hardwareBack.onPress(() => asked.push(name) > 0 && uses);
  listen('screen', true);
  listen('sheet', true);
  const closeDialog = listen('dialog', false);

  // The dialog is asked first and declines, then the sheet uses the press, so the screen isn't
  // reached. With the dialog closed, the second press goes straight to the sheet.
  device.back();
  closeDialog();
  device.back();
  expect(asked).toEqual(['dialog', 'sheet', 'sheet']);
});
