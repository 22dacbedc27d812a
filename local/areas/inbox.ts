import type { NotificationMessage } from '@/foundation/records/notifications';

import { done, found, page, signedIn } from '../answers';
import { messages } from '../data/messages';
import type { Call, Routes } from '../routes';
import { kept } from '../world';

const inboxes = kept(() => new Map<number, NotificationMessage[]>());

/** The first member has an old inbox, everybody else a short one. */
const inboxOf = (call: Call) => {
  const { id } = signedIn(call);
  const all = inboxes(call.world);
  if (!all.has(id)) all.set(id, call.world.start === 'empty' ? [] : messages().slice(0, id === 1 ? 45 : 1));
  return all.get(id)!;
};

const find = (call: Call, id: unknown) => inboxOf(call).find(({ message_id }) => message_id === String(id));

/** The notification inbox. */
export const inbox: Routes = {
  'GET /identity/api/notification/list': (call) => ({
    ...page(inboxOf(call), call.query),
    unread: { count: inboxOf(call).filter(({ is_read }) => is_read !== '1').length },
  }),
  'GET /identity/api/notification/detail': (call) =>
    found(find(call, Buffer.from(call.query.get('mid') ?? '', 'base64').toString())),
  'POST /identity/api/notification/flag': (call) => {
    // A push message that a script sent to the phone is in no inbox here.
    const message = find(call, call.body.message_id);
    if (message) message.is_read = '1';
    return done();
  },
  'POST /identity/api/notification/flags': (call) => {
    for (const message of inboxOf(call)) message.is_read = '1';
    return done();
  },
};
