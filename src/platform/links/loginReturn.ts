import { AppState, Linking } from 'react-native';

/** How long the link may follow the member's return to the app. */
const GRACE = 1000;

let expectedState: string | undefined;

/** True for the link that only brings the member back from a provider's login page. */
export function isLoginReturn(address: string): boolean {
  return expectedState !== undefined && queryValue(address, 'state') === expectedState;
}

/** Opens a login page in the browser and waits for the link back. Nothing when the member returns without one. */
export async function openLoginPage(address: string, state: string): Promise<string | undefined> {
  expectedState = state;
  let release = () => {};
  const returned = new Promise<string | undefined>((resolve) => {
    const link = Linking.addEventListener('url', ({ url }) => {
      if (isLoginReturn(url)) resolve(url);
    });
    let hasLeft = false;
    const appState = AppState.addEventListener('change', (now) => {
      if (now === 'background') hasLeft = true;
      else if (now === 'active' && hasLeft) setTimeout(() => resolve(undefined), GRACE);
    });
    release = () => {
      link.remove();
      appState.remove();
    };
  });
  try {
    await Linking.openURL(address);
    return await returned;
  } finally {
    release();
  }
}

export function queryValue(address: string, name: string): string | undefined {
  const query = address.split('#')[0]?.split('?')[1] ?? '';
  const pair = query.split('&').find((part) => part.startsWith(`${name}=`));
  return pair && decodeURIComponent(pair.slice(name.length + 1).replace(/\+/g, ' '));
}
