/** A notification through which the app was opened; its data is a JSON text. */
export interface OpenedNotification {
  extras?: { notification?: { data?: string } };
}

/** What arrives while nobody looks at the app; its data is a JSON text. */
export interface BackgroundMessage {
  data?: string;
}

interface LocalNotification {
  title: string;
  message: string;
  data: object;
}

export interface HuaweiPush {
  /** "SUCCESS" where Huawei's services can be used, else why not. */
  checkAvailability(): Promise<string>;
  getToken(scope: string): Promise<string | undefined>;
  /** Each later token, or the failure to get one; the answer ends the listening. */
  onToken(listener: (token?: string) => void, onError: (error: Error) => void): () => void;
  onNotificationOpened(listener: (message?: OpenedNotification) => void): void;
  /** What arrives while the app runs; its data is a JSON text as well. */
  onMessage(listener: (message?: BackgroundMessage) => void): void;
  setBackgroundMessageHandler(handler: (message?: BackgroundMessage) => Promise<void>): void;
  /** Settles once the notification is shown. */
  showNotification(notification: LocalNotification): Promise<void>;
}

const MISSING = 'SERVICE_MISSING';

const refuse = async (): Promise<never> => {
  throw new Error(MISSING);
};

/** The push service of Huawei's phones needs their maker's kit, which this build lacks: it answers as on any other phone. */
export const huaweiPush: HuaweiPush = {
  checkAvailability: async () => MISSING,
  getToken: refuse,
  onToken: () => () => {},
  onNotificationOpened: () => {},
  onMessage: () => {},
  setBackgroundMessageHandler: () => {},
  showNotification: refuse,
};
