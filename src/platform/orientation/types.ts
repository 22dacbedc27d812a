export interface OrientationLock {
  // Neither waits nor fails: a device that can't turn its screen stays as it is.
  lockPortrait(): void;
  lockLandscape(): void;
  /** The app was started on a phone that lay on its side, so its sizes are wrong. */
  startedOnItsSide(): boolean;
}
