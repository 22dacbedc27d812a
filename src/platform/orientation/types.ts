/** Neither waits nor fails: a device that can't turn its screen stays as it is. */
export interface OrientationLock {
  lockPortrait(): void;
  lockLandscape(): void;
}
