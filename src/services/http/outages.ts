import { AppNavigator } from './screen';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { settings } from '@/foundation/settings';

import { addressOf } from './addresses';
import { type ClientName, defaultHeaders } from './defaultHeaders';
import { type Answer, type Headers, send } from './send';

/** Requests that fail together ask once. */
const asking = new Map<string, Promise<void>>();

const probe = (address: string, headers: Headers, meet: (answer: Answer) => void) => {
  if (asking.has(address)) return;
  const asked = send({ method: 'GET', address, headers })
    .then(meet, () => undefined)
    .finally(() => asking.delete(address));
  asking.set(address, asked);
};

const says = (body: unknown, name: string, value: boolean) =>
  (body as Record<string, unknown> | null)?.[name] === value;

/** Is the service down for maintenance? */
export const checkHeartbeat = (client: ClientName) => {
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
    if (says(body, 'isDie', true) && AppNavigator.getCurrentRoute()?.name !== ROUTE_NAMES.BACK_UP_WEB_VIEW) {
      AppNavigator.replaceAllStack(ROUTE_NAMES.BACK_UP_WEB_VIEW);
    }
  });
