export interface LinkService {
  /** The link that started the app. */
  getLaunchLink(): Promise<string | undefined>;
  /** Links that open the app while it runs. */
  onLink(listener: (address: string) => void): () => void;
  /** Opens an address outside the app. Rejects when nothing on the device can. */
  open(address: string): Promise<void>;
}
