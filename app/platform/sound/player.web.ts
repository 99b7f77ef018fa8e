/*
 * Plays a sound in the browser through one audio element. Opening waits until the metadata has
 * loaded, fails or runs out of time; only then does the caller get the functions, which all work
 * on that same element. Closing ends the use: it drops the handlers and the source.
 */
import type { Sound, SoundOptions, SoundSource } from './player';

export type { Sound };

const TOO_SLOW = 30_000;

function loading(audio: HTMLAudioElement) {
  let timer: ReturnType<typeof setTimeout>;
  const isLoaded = new Promise<void>((resolve, reject) => {
    timer = setTimeout(reject, TOO_SLOW, new Error('The sound doesn’t come'));
    audio.onloadedmetadata = () => resolve();
    audio.onerror = () => reject(new Error('The sound can’t be played'));
    audio.load();
  });
  return isLoaded.finally(() => clearTimeout(timer));
}

export async function openSound(source: SoundSource, { isLooped = false, onEnd }: SoundOptions = {}): Promise<Sound> {
  const audio = new Audio(String(source));
  audio.loop = isLooped;
  await loading(audio);
  const isClosed = new AbortController();
  // From here on an error no longer rejects anything: it counts as an end, so that whoever waits
  // for onEnd isn't left waiting.
  audio.onended = () => onEnd?.();
  audio.onerror = () => onEnd?.();

  function play() {
    audio.play().catch(({ name }: Error) => {
      // A page makes no sound before it has been touched.
      if (name === 'NotAllowedError')
        document.addEventListener('pointerdown', play, { once: true, signal: isClosed.signal });
    });
  }
  return {
    get length() {
      return Number.isFinite(audio.duration) ? audio.duration : 0;
    },
    get position() {
      return audio.currentTime;
    },
    play,
    pause: () => audio.pause(),
    close() {
      // Takes away a play still waiting for a touch; with the signal aborted, a late refusal can't
      // add another.
      isClosed.abort();
      audio.onended = null;
      audio.onerror = null;
      audio.pause();
      audio.removeAttribute('src');
    },
  };
}
