/** What the headset and the recorder report. */
export interface VoiceEvent {
  /** "start" at every other press. */
  headsetPressed?: string;
  /** "failed" when the microphone can't be had, or was taken away. */
  stopRecord?: string;
}

export interface Recording {
  /** Where the file lies. */
  filePath: string;
  /** In milliseconds. */
  duration: number;
  /** In bytes. */
  size: number;
}

export interface MobileVoiceChat {
  onEvent(listener: (event: VoiceEvent) => void): () => void;
  /** Records into a file of that name. */
  startVox(name: string): Promise<void>;
  /** The file is whole once this settles; nothing where none was made. */
  stopVox(): Promise<Recording | undefined>;
  pushMobileVoiceNotificationLocal(title: string, body: string): void;
  loginVoiceChat(name: string, token: string): void;
  enableAudioBackground(): void;
  disableAudioBackground(): void;
}

/**
 * Recording by the headset's button needs the hotel company's own kit, which this build lacks: it answers as on a phone
 * whose headset has no button.
 */
export const mobileVoiceChat: MobileVoiceChat = {
  onEvent: () => () => {},
  startVox: async () => {},
  stopVox: async () => undefined,
  pushMobileVoiceNotificationLocal: () => {},
  loginVoiceChat: () => {},
  enableAudioBackground: () => {},
  disableAudioBackground: () => {},
};
