export type Permission = 'mediaImages' | 'mediaVideo' | 'camera' | 'microphone';

/** Blocked: refused for good, only the system settings can change it. Unavailable: this device doesn't know it. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  request(permissions: readonly Permission[]): Promise<PermissionStatus[]>;
  /** Opens the app's page in the system settings. */
  openSettings(): Promise<void>;
}
