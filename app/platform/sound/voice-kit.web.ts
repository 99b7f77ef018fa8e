/*
 * Stands in for a headset kit with the browser's means: certain keys count as presses of the
 * button, and a MediaRecorder takes the sound. Presses and failures go to the listeners, while a
 * finished recording is the answer of stopVox. A press records nothing by itself; whoever listens
 * has to call startVox and stopVox.
 */
import type { MobileVoiceChat, Recording, VoiceEvent } from './voice-kit';

export type { Recording, VoiceEvent };

/** The key of a keyboard, or of a headset that sends keys, that stands for the headset's button. */
const KEYS = ['F8', 'MediaPlayPause'];

/** The first that the browser can write; hotels play the former ones everywhere. */
const TYPES = ['audio/mp4;codecs=mp4a.40.2', 'audio/mp4', 'audio/webm'];

const listeners = new Set<(event: VoiceEvent) => void>();
const report = (event: VoiceEvent) => {
  for (const listener of listeners) listener(event);
};

let isPressed = false;
function onKeyDown(event: KeyboardEvent) {
  if (!KEYS.includes(event.key) || event.repeat) return;
  event.preventDefault();
  // Presses take turns: the first reports "start", the second "stop". Stopping or failing sets
  // this back, so the next press is a "start" again.
  isPressed = !isPressed;
  report({ headsetPressed: isPressed ? 'start' : 'stop' });
}

let running: { recorder: MediaRecorder; parts: Blob[]; startedAt: number } | undefined;

function fail() {
  running = undefined;
  isPressed = false;
  report({ stopRecord: 'failed' });
}

/** The browser's own recorder. */
export const mobileVoiceChat: MobileVoiceChat = {
  onEvent(listener) {
    // A text field keeps its keys to itself.
    if (!listeners.size) document.addEventListener('keydown', onKeyDown, { capture: true });
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
      if (!listeners.size) document.removeEventListener('keydown', onKeyDown, { capture: true });
    };
  },
  async startVox() {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      const mimeType = TYPES.find((type) => MediaRecorder.isTypeSupported(type));
      const options = { mimeType, audioBitsPerSecond: 128_000, audioBitrateMode: 'constant' };
      const recorder = new MediaRecorder(stream, options);
      const parts: Blob[] = [];
      recorder.ondataavailable = ({ data }) => parts.push(data);
      // Also when the microphone is taken away.
      recorder.onstop = fail;
      recorder.start();
      running = { recorder, parts, startedAt: performance.now() };
    } catch {
      fail();
    }
  },
  async stopVox() {
    isPressed = false;
    // Nothing was begun, or it failed and fail() has already cleared it.
    if (!running) return undefined;
    const { recorder, parts, startedAt } = running;
    running = undefined;
    const duration = performance.now() - startedAt;
    // Replaces fail as the handler before stop() is called, or a wanted stop would be reported as
    // a failure. The recorder hands over its last data before this event, so the parts are
    // complete after the wait.
    const isWhole = new Promise((resolve) => {
      recorder.onstop = resolve;
    });
    if (recorder.state !== 'inactive') {
      recorder.stop();
      await isWhole;
    }
    // Lets go of the microphone; stopping the recorder alone leaves its tracks live.
    for (const track of recorder.stream.getTracks()) track.stop();
    const file = new Blob(parts, { type: recorder.mimeType });
    return { filePath: URL.createObjectURL(file), duration, size: file.size };
  },
  pushMobileVoiceNotificationLocal: () => {},
  loginVoiceChat: () => {},
  enableAudioBackground: () => {},
  disableAudioBackground: () => {},
};
