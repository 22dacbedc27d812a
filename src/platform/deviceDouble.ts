import { callSafely, createListeners } from './listeners';
import type { NotificationPress } from './notifications/types';
import type { PushMessage } from './push/types';

/** Plays the phone in a browser. Scripts drive the app through `globalThis.device`. */
export interface Device {
  pushToken: string;
  /** Null makes the captcha fail. */
  captchaToken: string | null;
  biometrics: { sensor: 'Touch ID' | 'Face ID' | null; accepts: boolean };
  /** An over-the-air package that waits. */
  update: { size?: number; mandatory?: boolean; fails?: boolean } | null;
  /** What a provider's login window answers. */
  social: Record<'facebook' | 'google' | 'tiktok', object | 'cancel' | Error>;
  /** What started the app. */
  launch?: { link?: string; notification?: object; attribution?: string };
  /** Local notices now shown. */
  notifications: ShownNotice[];
  log: LogEntry[];
  push(data: object, message?: PushOptions): void;
  /** A notice is tapped. */
  press(notificationId: string): void;
  /** A link from outside. */
  open(address: string): void;
  /** A deep link from the attribution service. */
  attribution(value: string): void;
  /** The hardware back key. */
  back(): void;
  /** The camera reads a code. */
  scan(text: string): void;
}

interface ShownNotice {
  id: string;
  title: string;
  body: string;
  data: object;
}

interface LogEntry {
  service: string;
  name: string;
  values?: object;
}

interface PushOptions {
  id?: string;
  background?: boolean;
  notification?: { title: string; body: string };
}

declare global {
  var device: Device;
}

/** What the app's side of the double listens to. */
export const deviceEvents = {
  message: createListeners<PushMessage>({ keepMissed: true }),
  backgroundMessage: createListeners<PushMessage>({ keepMissed: true }),
  press: createListeners<NotificationPress>(),
  link: createListeners<string>(),
  deepLink: createListeners<string>(),
  scan: createListeners<string>(),
  /** Newest last. */
  back: [] as (() => boolean)[],
};

/** Notices that the push service shows by itself. */
const remoteNotices = new WeakSet<object>();

const defaults: Device = {
  pushToken: 'browser-device',
  captchaToken: 'browser-captcha',
  biometrics: { sensor: null, accepts: true },
  update: null,
  social: {
    facebook: { accessToken: 'browser-facebook', name: 'Felix Jun Ramos', email: 'felix.ramos@example.com' },
    google: {
      accessToken: 'browser-google',
      user: { givenName: 'Gina', familyName: 'Santos', email: 'gina.santos@example.com' },
    },
    tiktok: { authCode: 'browser-tiktok', display_name: 'Tina Cooks' },
  },
  notifications: [],
  log: [],

  push(data, { id = crypto.getRandomValues(new Uint32Array(2)).join('-'), background, notification } = {}) {
    const message: PushMessage = { id, data: toTexts(data), notification };
    if (background && notification) {
      const notice = { id, ...notification, data: message.data };
      remoteNotices.add(notice);
      showNotice(notice);
    }
    if (background) deviceEvents.backgroundMessage.tell(message);
    else deviceEvents.message.tell(message);
  },

  press(notificationId) {
    const notice = device.notifications.find(({ id }) => id === notificationId);
    if (!notice) throw new Error(`No notice "${notificationId}" is shown`);
    device.notifications.splice(device.notifications.indexOf(notice), 1);
    if (!deviceEvents.press.tell(toPress(notice))) launchBy({ notification: notice });
  },

  open(address) {
    if (!deviceEvents.link.tell(address)) launchBy({ link: address });
  },

  attribution(value) {
    if (!deviceEvents.deepLink.tell(value)) launchBy({ attribution: value });
  },

  back() {
    // A press is used up by the first listener that says so.
    [...deviceEvents.back].reverse().some((listener) => callSafely(listener));
  },

  scan(text) {
    deviceEvents.scan.tell(text);
  },
};

export const device = install();

/** Fills in what a script hasn't set before the app started. */
function install(): Device {
  const preset: Partial<Device> = globalThis.device ?? {};
  const filled = Object.assign(preset, {
    ...defaults,
    ...preset,
    biometrics: { ...defaults.biometrics, ...preset.biometrics },
    social: { ...defaults.social, ...preset.social },
  });
  globalThis.device = filled;
  return filled;
}

export function log(service: string, name: string, values?: object): void {
  device.log.push(values ? { service, name, values } : { service, name });
}

/** A notice with the id of one that is shown takes its place. */
export function showNotice(notice: ShownNotice): void {
  const index = device.notifications.findIndex(({ id }) => id === notice.id);
  if (index < 0) device.notifications.push(notice);
  else device.notifications[index] = notice;
}

/** Scripts may give a whole notice or only the record that it carries. */
export function toPress(notice: object): NotificationPress {
  const { id, title, body, data } = notice as Partial<ShownNotice>;
  return {
    id: id ?? '',
    title: title ?? '',
    body: body ?? '',
    data: toTexts(data && typeof data === 'object' ? data : notice),
    isRemote: remoteNotices.has(notice),
  };
}

function launchBy(launch: NonNullable<Device['launch']>): void {
  device.launch = { ...device.launch, ...launch };
}

/** Push messages and notices carry nothing but texts. */
function toTexts(data: object): Record<string, string> {
  return Object.fromEntries(
    Object.entries(data)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  );
}
