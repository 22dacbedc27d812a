import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import type { ExpoConfig } from 'expo/config';

import { version } from './package.json';

// SETTINGS_FILE names another file, as the browser build does to stay on the local server.
const file = process.env.SETTINGS_FILE ?? (existsSync(join(__dirname, '.env')) ? '.env' : '.env.example');
const settings: Record<string, string | undefined> = { ...parseEnv(readFileSync(join(__dirname, file), 'utf8')), VERSION_NAME: version };

const config: ExpoConfig = {
  name: settings.APP_NAME || 'Tav',
  slug: 'tav',
  version,
  scheme: 'tav',
  orientation: 'portrait',
  platforms: ['android', 'ios', 'web'],
  userInterfaceStyle: 'light',
  experiments: { reactCompiler: true },
  extra: { settings },
  android: { package: 'com.tav.app' },
  ios: { bundleIdentifier: 'com.tav.app' },
  web: { bundler: 'metro', output: 'single' },
};

export default config;
