export interface NetworkStatus {
  /** Nothing while the device doesn't know. */
  isConnected(): Promise<boolean | undefined>;
  /** Tells the state now and at each change. */
  onChange(listener: (connected: boolean | undefined) => void): () => void;
}
