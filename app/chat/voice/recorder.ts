import { Vibration } from 'react-native';
import { currentAppState } from '#/core/launch/app-state-slice';
import { firstOfBurst } from '#/core/utils/press-gates';
import { translate } from '#/i18n/translate';
import { type PlatformName, platformName } from '#/platform/device/device';
import { turnUpVolume } from '#/platform/sound/media-volume';
import { openSound, type Sound } from '#/platform/sound/player';
import { forgetSound } from '#/platform/sound/sound-files';
import { mobileVoiceChat, type Recording, type VoiceEvent } from '#/platform/sound/voice-kit';
import { showAlert } from '#/platform/touch/alert';
import beepSound from '#/sounds/beep_sound.wav';

/** Android's recorder begins with the beep, in milliseconds. */
export const BEEP = 800;
const SHORTEST = 1000;
/** In bytes; an Android file without a voice in it is smaller. */
const SMALLEST = 25_000;
const IOS_DELAY = 500;
const STOP_PAUSE = 300;

/** A recording's length as people hear it; nothing for one that is too short to be meant. */
export function lengthOf({ duration, size }: Recording, platform: PlatformName = platformName) {
  const isAndroid = platform === 'android';
  const length = Math.floor(duration) - (isAndroid ? BEEP : 0);
  return length >= SHORTEST && (!isAndroid || size > SMALLEST) ? length : undefined;
}

function tellTooShort() {
  if (currentAppState() === 'active')
    showAlert('Alert', 'Need to record more than 1 second', undefined, { cancelable: true });
  else
    mobileVoiceChat.pushMobileVoiceNotificationLocal(
      'Audio broadcast',
      'Need to record more than 1 second or Something wrong',
    );
}

export interface Spoken {
  /** The file's name. */
  audio: string;
  filePath: string;
  audioDuration: number;
}

interface Options {
  /** Nothing else sounds while somebody speaks. */
  onStart: () => void;
  onSpoken: (spoken: Spoken) => void;
  /** The microphone can't be had. */
  onFailed: () => void;
}

/** A press of the headset's button starts a recording, the next one ends it. It listens until it is closed. */
export function openRecorder({ onStart, onSpoken, onFailed }: Options) {
  let beep: Sound | undefined;
  let number = 0;
  let isRecording = false;
  let isClosed = false;

  openSound(beepSound)
    .then((sound) => {
      if (isClosed) return sound.close();
      beep = sound;
      return turnUpVolume();
    })
    .catch(() => {});

  function signal() {
    beep?.play();
    Vibration.vibrate(500);
  }

  async function start() {
    if (isRecording || isClosed) return;
    onStart();
    signal();
    number += 1;
    isRecording = true;
    await mobileVoiceChat.startVox(String(number));
  }

  async function stop() {
    if (!isRecording) return;
    isRecording = false;
    if (!isClosed) signal();
    const recording = await mobileVoiceChat.stopVox();
    const audioDuration = recording && lengthOf(recording);
    if (recording && audioDuration && !isClosed)
      onSpoken({ audio: `${number}.m4a`, filePath: recording.filePath, audioDuration });
    else if (recording) forgetSound(recording.filePath);
    if (!audioDuration && !isClosed) tellTooShort();
  }

  /** The microphone may take a moment to answer: a press waits for what the one before began. */
  let last = Promise.resolve();
  const inTurn = (step: () => Promise<void>) => {
    last = last.then(step).catch(() => {});
  };
  const stopOnce = firstOfBurst(STOP_PAUSE, () => inTurn(stop));

  const stopListening = mobileVoiceChat.onEvent(({ headsetPressed, stopRecord }: VoiceEvent) => {
    if (headsetPressed === 'start') setTimeout(() => inTurn(start), platformName === 'ios' ? IOS_DELAY : 0);
    else if (headsetPressed) stopOnce();
    if (stopRecord !== 'failed') return;
    isRecording = false;
    const close = { text: translate('OK').toUpperCase(), style: 'cancel', onPress: onFailed } as const;
    showAlert('Sorry', 'Record failed, Please open chat again', [close]);
  });

  return () => {
    isClosed = true;
    stopListening();
    inTurn(stop);
    inTurn(async () => beep?.close());
  };
}
