import { links } from '@/platform/links';
import { notifications } from '@/platform/notifications';

import { openNotification } from '../notifications/openNotification';
import { openLink } from '../redirection/openLink';

/** Milliseconds. A phone that doesn't answer must not keep the app from starting. */
const PATIENCE = 1500;

let isRead = false;

const read = async () => {
  const [link, press] = await Promise.allSettled([links.getLaunchLink(), notifications.getLaunchPress()]);
  if (link.status === 'fulfilled' && link.value) openLink(link.value);
  if (press.status === 'fulfilled' && press.value) openNotification(press.value);
};

/** Follows the link or the notice that started the app; a second splash screen of the same run doesn't follow it again. */
export const readLaunch = async () => {
  if (isRead) return;
  isRead = true;
  await Promise.race([
    read(),
    new Promise((resolve) => {
      setTimeout(resolve, PATIENCE);
    }),
  ]);
};
