/** Fired and forgotten: nothing here waits, throws or reports a failure. */
export interface AnalyticsService {
  logAppOpen(): void;
  logEvent(name: string, values?: Record<string, unknown>): void;
  setUserId(id: string | null): void;
  setUserProperties(properties: Record<string, string | null>): void;
}
