/*
 * Registers the root component in the browser and starts it at once, after giving the bundle a
 * global loader for its split-off scripts.
 */
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import { APP_NAME } from './appName';

/** How the browser gets a script that was split off. */
const loadScript = (path: string) =>
  new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = path;
    script.onload = resolve;
    script.onerror = () => reject(new Error(`${path} could not be loaded`));
    document.head.append(script);
  });
Object.assign(globalThis, { __loadBundleAsync: loadScript });

export const register = (App: ComponentType) => {
  AppRegistry.registerComponent(APP_NAME, () => App);
  // Needs the registration above, since the application is looked up by its name.
  AppRegistry.runApplication(APP_NAME, { rootTag: document.getElementById('root') });
};
