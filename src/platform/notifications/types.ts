export interface NotificationChannel {
  id: string;
  name: string;
  importance: 'high' | 'default';
  /** Milliseconds, in turn still and vibrating. */
  vibrationPattern?: number[];
  sound?: 'default';
}

export interface LocalNotification {
  id: string;
  title: string;
  body: string;
  data: Record<string, string>;
  channelId: string;
  /** Accent colour on Android. */
  color?: string;
}

export interface NotificationPress {
  id: string;
  title: string;
  body: string;
  /** What the local notice carried, or the data of the push message. */
  data: Record<string, string>;
  /** True when the push service had shown the notice by itself, from a message with a notification part. */
  isRemote: boolean;
}

export interface NotificationService {
  requestPermission(): Promise<boolean>;
  createChannel(channel: NotificationChannel): Promise<void>;
  /** Shows a notice; one with the same id is replaced. */
  display(notification: LocalNotification): Promise<void>;
  /** Presses while the app runs, in front or behind. Each press reaches the app once, here or as the launch. */
  onPress(listener: (press: NotificationPress) => void): () => void;
  /** The notice whose press started the app. */
  getLaunchPress(): Promise<NotificationPress | undefined>;
  cancelAll(): Promise<void>;
}
