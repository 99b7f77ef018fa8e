import type { Id } from '#/core/records';
import { openSound, type Sound } from '#/platform/sound/player';

export interface Playing {
  /** The message that is heard now. */
  playingId?: Id;
  /** The one that was heard last stays where it stopped. */
  currentPlayAudioId?: Id;
  /** In milliseconds. */
  currentAudioTime: number;
  /** In whole seconds, of the sound that was loaded last. */
  maxDurationTime: number;
}

const LOOK = 500;

/** Plays one message at a time; a new one ends the last. */
export function createVoicePlayer() {
  let state: Playing = { currentAudioTime: 0, maxDurationTime: 0 };
  let sound: Sound | undefined;
  let paused: Id | undefined;
  let timer: ReturnType<typeof setInterval> | undefined;
  /** Another sound, or none, may be wanted by the time that one has come. */
  let turn = 0;
  const listeners = new Set<() => void>();

  function change(more: Partial<Playing>) {
    state = { ...state, ...more };
    for (const redraw of listeners) redraw();
  }

  function start(id: Id) {
    clearInterval(timer);
    timer = setInterval(
      () => change({ currentAudioTime: (sound?.position ?? 0) * 1000, currentPlayAudioId: id }),
      LOOK,
    );
    sound?.play();
  }

  function silence() {
    turn += 1;
    clearInterval(timer);
    change({ playingId: undefined });
  }

  function stop() {
    silence();
    sound?.close();
    sound = undefined;
    paused = undefined;
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    async play(id: Id, address: string) {
      if (sound && paused === id) {
        paused = undefined;
        change({ playingId: id });
        return start(id);
      }
      stop();
      change({ playingId: id });
      const own = turn;
      const opened = await openSound(address, { onEnd: stop }).catch(() => undefined);
      if (own !== turn) return opened?.close();
      if (!opened) return stop();
      sound = opened;
      change({ maxDurationTime: Math.floor(opened.length) });
      start(id);
    },
    pause() {
      if (sound) paused = state.playingId;
      sound?.pause();
      silence();
    },
    stop,
  };
}

export type VoicePlayer = ReturnType<typeof createVoicePlayer>;
