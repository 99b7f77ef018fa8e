/** One use of a shortcut that the guest spoke. */
export interface VoiceActivity {
  activityType: string;
  /** `commands` is the phrase to act on. */
  userInfo?: { commands?: string };
}

export interface VoiceShortcut {
  title: string;
  activityType: string;
  suggestedInvocationPhrase: string;
}

export interface VoiceShortcuts {
  isAvailable: boolean;
  /** True once the guest has added the app's shortcut. */
  isAdded(): Promise<boolean>;
  /** Shows the system's sheet; the answer tells whether the guest added the shortcut. */
  add(shortcut: VoiceShortcut): Promise<boolean>;
  onActivity(listener: (activity: VoiceActivity) => void): () => void;
}

/** Spoken shortcuts need a native kit, which this build lacks: it answers as a device without them. */
export const voiceShortcuts: VoiceShortcuts = {
  isAvailable: false,
  isAdded: async () => false,
  add: async () => false,
  onActivity: () => () => {},
};
