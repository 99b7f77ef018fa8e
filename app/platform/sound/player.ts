import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** A sound among the app's files, or the address of one. */
export type SoundSource = string | number;

export interface Sound {
  /** In seconds; 0 where nobody knows. */
  readonly length: number;
  /** In seconds. */
  readonly position: number;
  play(): void;
  pause(): void;
  /** Ends it for good. */
  close(): void;
}

export interface SoundOptions {
  isLooped?: boolean;
  /** It has come to its end, or broke off. */
  onEnd?: () => void;
}

const TOO_SLOW = 30_000;

/** Until it can be played; rejects where it can't. */
const loading = (player: AudioPlayer) =>
  new Promise<void>((resolve, reject) => {
    const timer = setTimeout(reject, TOO_SLOW, new Error('The sound doesn’t come'));
    const listener = player.addListener('playbackStatusUpdate', look);
    function look({ isLoaded, error }: Pick<typeof player.currentStatus, 'isLoaded' | 'error'>) {
      if (!isLoaded && !error) return;
      clearTimeout(timer);
      listener.remove();
      if (error) reject(new Error(error));
      else resolve();
    }
    look(player.currentStatus);
  });

/** Loads a sound, to be heard also on a phone that is set to silent. */
export async function openSound(source: SoundSource, { isLooped = false, onEnd }: SoundOptions = {}): Promise<Sound> {
  await setAudioModeAsync({ playsInSilentMode: true });
  const player = createAudioPlayer(source);
  player.loop = isLooped;
  try {
    await loading(player);
  } catch (error) {
    player.remove();
    throw error;
  }
  player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
    if (didJustFinish || error) onEnd?.();
  });
  return {
    get length() {
      return player.duration || 0;
    },
    get position() {
      return player.currentTime;
    },
    play() {
      // From its end, it would stay there.
      if (player.currentTime >= player.duration) player.seekTo(0);
      player.play();
    },
    pause: () => player.pause(),
    close: () => player.remove(),
  };
}
