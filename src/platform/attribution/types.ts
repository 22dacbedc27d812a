export interface AttributionSettings {
  devKey: string;
  /** The app's id in the iOS store. */
  appId: string;
}

export interface AttributionDeepLink {
  status: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  /** The service's `deep_link_value`, empty when there is none. */
  value: string;
}

/** What returns nothing is fired and forgotten: it neither throws nor reports a failure. */
export interface AttributionService {
  start(settings: AttributionSettings): void;
  logEvent(name: string, values?: Record<string, unknown>): void;
  setCustomerUserId(id: string): void;
  /** The service's own id of this device; rejects when it can't give one. */
  getDeviceId(): Promise<string>;
  /** Hands over the push token, by which the service notices an uninstall. Android only. */
  setUninstallToken(token: string): void;
  onDeepLink(listener: (link: AttributionDeepLink) => void): () => void;
}
