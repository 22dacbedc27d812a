import Constants from 'expo-constants';

const NAMES = [
  'INDENTIFY_URL',
  'CMS_URL',
  'ECOM_URL',
  'FORUM_URL',
  'WEB_DOMAIN',
  'CLIENT_ID_API',
  'CLIENT_SECRET_API',
  'PERSIST_ENCRYPTION_KEY',
  'FCM_PREFIX',
  'ANDROID_APP_STORE_URL',
  'IOS_APP_STORE_URL',
  'APPSFLYER_DEV_KEY',
  'APPSFLYER_APP_ID_IOS',
  'FB_APP_ID',
  'FB_APP_SECRET',
  'TIKTOK_CLIENT_KEY',
  'TIKTOK_CLIENT_SECRET',
  'RECAPTCHA_SITE_KEY',
  'IOS_GG_CLIENT_ID',
  'AGORA_APP_ID',
  'AGORA_APP_CUSTOMER_ID',
  'AGORA_APP_CUSTOMER_SECRET',
  'VIDEO_PLAYER_URL',
  'VIDEO_PICTURE_URL',
  'DEVELOPER_MODE_PHRASE',
  'APP_NAME',
  'VERSION_NAME',
] as const;

/** Without these the app can't do its work; without the others one feature rests. */
const REQUIRED: readonly SettingName[] = NAMES.slice(0, 8);

export type SettingName = (typeof NAMES)[number];
export type Settings = Readonly<Record<SettingName, string>>;

/** An address that begins with "/" lies on the origin of the page, which only a browser has. */
const resolve = (value: string) =>
  value.startsWith('/') && globalThis.location ? globalThis.location.origin + value : value;

export const readSettings = (given: Partial<Record<string, string>>): Settings =>
  Object.fromEntries(NAMES.map((name) => [name, resolve(given[name] ?? '')])) as Settings;

/** A key of another length would seal nothing, and no state would ever be saved. */
const isUsable = (name: SettingName, value: string) =>
  name === 'PERSIST_ENCRYPTION_KEY' ? value.length === 16 : value !== '';

export const missingSettings = (settings: Settings): SettingName[] =>
  REQUIRED.filter((name) => !isUsable(name, settings[name]));

/** The build settings: what `.env` (or `.env.example`, for the local server) held when the app was built. */
export const settings = readSettings(Constants.expoConfig?.extra?.settings ?? {});
