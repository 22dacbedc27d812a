/*
 * Finds out after a failure whether a service is under maintenance or everything is down, and
 * opens the page for it. Both checks share `probe`, which remembers per address when it last
 * asked. The caller doesn't wait for the result, and a question that fails changes nothing.
 */
import { settings } from '@/foundation/settings';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { addressOf } from './addresses';
import { type ClientName, defaultHeaders } from './defaultHeaders';
import { type Answer, type Headers, send } from './send';

/** Milliseconds in which one question serves all requests that fail. */
const HOLDS = 2000;

const askedAt = new Map<string, number>();

/**
 * The time is noted before sending, so failures that follow at once are held off. Asked at 10000,
 * it stays quiet at 11999 and asks again at 12000.
 */
const probe = (address: string, headers: Headers, meet: (answer: Answer) => void) => {
  if (Date.now() - (askedAt.get(address) ?? -Infinity) < HOLDS) return;
  askedAt.set(address, Date.now());
  void send({ method: 'GET', address, headers }).then(meet, () => undefined);
};

/**
 * Compares strictly: an empty answer, a text or a missing field says nothing.
 */
const says = (body: unknown, name: string, value: boolean) =>
  (body as Record<string, unknown> | null)?.[name] === value;

/** Is the service down for maintenance? */
export const checkHeartbeat = (client: ClientName) => {
  // The question goes out without the member's authorization.
  const { Authorization, ...headers } = defaultHeaders[client];
  probe(addressOf(settings.INDENTIFY_URL, 'api/heartbeat/check'), headers, ({ status, body }) => {
    if (status >= 400 && status < 500 && says(body, 'status', false)) {
      AppNavigator.navigate(ROUTE_NAMES.MAINTENANCE_MODE, undefined, 'maintenance_mode');
    }
  });
};

/** Is everything down, so that the backup page of the web site takes over? */
export const checkSite = () =>
  probe(addressOf(settings.WEB_DOMAIN, 'api/check-server'), defaultHeaders.CmsApi, ({ body }) => {
    // A backup page that is already open isn't opened anew.
    if (says(body, 'isDie', true) && AppNavigator.getCurrentRoute()?.name !== ROUTE_NAMES.BACK_UP_WEB_VIEW) {
      AppNavigator.replaceAllStack(ROUTE_NAMES.BACK_UP_WEB_VIEW);
    }
  });
