import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { APP_NAME } from '../src/app/appName';

/** Tells the generated Android project under which name the app registers its root component. */
export const withComponentName: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    const { modResults } = activity;
    const named = modResults.contents.replace(/(getMainComponentName\(\): String = )"\w+"/, `$1"${APP_NAME}"`);
    if (!named.includes(`"${APP_NAME}"`)) throw new Error('The main activity names no root component to replace.');
    modResults.contents = named;
    return activity;
  });
