import { device, deviceEvents } from '../deviceDouble';
import type { LinkService } from './types';

// These would run as a part of this page, or show a page that claims to be it.
const UNSAFE = /^\s*(javascript|data|vbscript|blob):/i;

export const links: LinkService = {
  getLaunchLink: async () => device.launch?.link,
  onLink: (listener) => deviceEvents.link.add(listener),

  async open(address) {
    if (UNSAFE.test(address)) throw new Error('This address cannot be opened');
    window.open(address, '_blank', 'noopener');
  },
};
