import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { getSmoochAppId, hotelChat, switchLevelInformation } from '#/core/levels';
import { currentState, getStore } from '#/core/state/store';

const PAUSE = 5000;
let openedAt = Number.NEGATIVE_INFINITY;

/** Opens the chat with the hotel or the brand, once for several taps. Whoever has come back from it may go there again. */
export function openChatWindow(level: 'property' | 'brand') {
  const { account, smooch } = currentState();
  const isBack = (smooch.chatClosedAt ?? 0) > openedAt;
  if (Date.now() - openedAt < PAUSE && !isBack) return;
  openedAt = Date.now();
  const withBrand = () => ({
    smoochAppId: getSmoochAppId(),
    smoochUserId: String(account.info?.id ?? ''),
    smoochJwtToken: account.info?.smooch_user_jwt,
    smoochConversationHeader: switchLevelInformation()?.short_name,
  });
  getStore()?.dispatch(guestChatActions.requestOpenChatWindow(level === 'brand' ? withBrand() : hotelChat()));
}
