import { navigateToFunction } from './navigateToFunction';
import { processDeepLinkingData } from './processDeepLinkingData';

/** Opens a page of the web site as a screen. Other addresses aren't the app's to open. */
export const openLink = (address: string) => {
  const target = processDeepLinkingData(address);
  if (target) navigateToFunction(target.type, target.action, target.data);
};
