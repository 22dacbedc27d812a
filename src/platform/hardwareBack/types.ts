export interface HardwareBack {
  /** The newest listener is asked first; one that returns true has used up the press. */
  onPress(listener: () => boolean): () => void;
  exitApp(): void;
}
