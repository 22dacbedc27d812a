export interface PushMessage {
  id: string;
  data: Record<string, string>;
  /** Set when the push service gave the message a title and a body of its own. */
  notification?: { title: string; body: string };
}

export type PushListener = (message: PushMessage) => void | Promise<void>;

export interface PushService {
  getToken(): Promise<string>;
  subscribeToTopic(topic: string): Promise<void>;
  /** Messages that arrive while the app is in front. */
  onMessage(listener: PushListener): () => void;
  /** Messages that arrive while it isn't, also when no screen exists. Call it from the entry. */
  setBackgroundHandler(handler: PushListener): void;
}
