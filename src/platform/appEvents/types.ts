/** Fired and forgotten: nothing here waits, throws or reports a failure. */
export interface AppEventsService {
  initialize(): void;
  setAdvertiserTracking(enabled: boolean): void;
  logEvent(name: string, values?: Record<string, string | number>): void;
}
