/*
 * Connects the app to the system's links, both the one that launched it and later ones. Returns
 * from a login page are held back from listeners, since `openLoginPage` waits for those itself.
 */
import { Linking } from 'react-native';

import { isLoginReturn } from './loginReturn';
import type { LinkService } from './types';

export const links: LinkService = {
  getLaunchLink: async () => (await Linking.getInitialURL()) ?? undefined,

  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!isLoginReturn(url)) listener(url);
    });
    return () => subscription.remove();
  },

  async open(address) {
    await Linking.openURL(address);
  },
};
