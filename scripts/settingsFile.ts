import { existsSync } from 'node:fs';
import { join } from 'node:path';

const root = join(__dirname, '..');

/** Where the build settings are. SETTINGS_FILE names another file, as the browser build does to stay on the local server. */
export const settingsFile = () =>
  join(root, process.env.SETTINGS_FILE ?? (existsSync(join(root, '.env')) ? '.env' : '.env.example'));
