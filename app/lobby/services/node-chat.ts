import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { getSmoochAppId, switchLevelInformation } from '#/core/levels';
import { currentState, getStore } from '#/core/state/store';

const PAUSE = 5000;
let isOpening = false;

/** Opens the chat with the hotel or the brand, once: the chat service takes a while to show its window. */
export function openChatWindow(level: 'property' | 'brand') {
  if (isOpening) return;
  isOpening = true;
  setTimeout(() => {
    isOpening = false;
  }, PAUSE);
  const { account, property } = currentState();
  const isBrand = level === 'brand';
  getStore()?.dispatch(
    guestChatActions.requestOpenChatWindow({
      smoochAppId: getSmoochAppId(isBrand ? undefined : property.info),
      smoochUserId: String(account.info?.id ?? ''),
      smoochJwtToken: isBrand ? account.info?.smooch_user_jwt : property.info?.smooch_user_jwt,
      smoochConversationHeader: isBrand ? switchLevelInformation()?.short_name : property.info?.name,
    }),
  );
}
