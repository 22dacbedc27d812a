/** Fired and forgotten: nothing here waits, throws or reports a failure. */
export interface AppEventsService {
  /** Without an app id nothing is started or logged. The app config needs the same id. */
  initialize(settings: { appId: string }): void;
  setAdvertiserTracking(enabled: boolean): void;
  logEvent(name: string, values?: Record<string, string | number>): void;
}
