import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { enableFreeze } from 'react-native-screens';

import { APP_NAME } from './appName';

// A screen that something covers is not drawn again until it is seen.
enableFreeze(true);

export const register = (App: ComponentType) => AppRegistry.registerComponent(APP_NAME, () => App);
