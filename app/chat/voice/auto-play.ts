import { currentState, getStore } from '#/core/state/store';
import { isWebAddress } from '#/core/utils/web-addresses';
import { platformName } from '#/platform/device/device';
import { openSound, type Sound } from '#/platform/sound/player';
import { mobileVoiceChat } from '#/platform/sound/voice-kit';
import { staffChatActions } from '../staff/staff-chat-slice';

const next = () => currentState().staffMenus.audioUrlAction?.[0]?.audioUrl;

let isPlaying = false;

/** Until its end, or until somebody signs out meanwhile. */
async function hear(address: string) {
  if (!isWebAddress(address)) return;
  let sound: Sound | undefined;
  await new Promise<void>((resolve) => {
    const stop = getStore()?.subscribe(() => {
      if (next() !== address) end();
    });
    function end() {
      stop?.();
      resolve();
    }
    openSound(address, { onEnd: end }).then((opened) => {
      sound = opened;
      if (next() === address) opened.play();
    }, end);
  });
  sound?.close();
}

/**
 * Plays what was spoken in the default room, in its order and each message once. One that can't be had is left out. Who
 * calls while it plays need do no more: the queue is played to its end.
 */
export async function autoPlayDefaultGroupVoice() {
  if (isPlaying) return;
  isPlaying = true;
  const isIos = platformName === 'ios';
  try {
    for (let address = next(); address; address = next()) {
      if (isIos) mobileVoiceChat.enableAudioBackground();
      await hear(address);
      if (isIos) mobileVoiceChat.disableAudioBackground();
      getStore()?.dispatch(staffChatActions.removeAutoPlayAudioUrl(address));
    }
  } finally {
    isPlaying = false;
  }
}
