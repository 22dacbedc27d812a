import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import { APP_NAME } from './appName';

export const register = (App: ComponentType) => AppRegistry.registerComponent(APP_NAME, () => App);
