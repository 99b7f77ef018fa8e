import { fork } from 'typed-redux-saga';
import { isChatInSight } from '#/chat/guest/chat-access';
import { withoutAddresses } from '#/chat/guest/message-links';
import { waitForStartupToComplete } from '#/core/backend/backend';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { idIn, type PushRequest, textIn } from '#/core/push/push-data';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { getTimestamp } from '#/core/timestamps';
import { send } from './commands/command';
import { commandOf } from './commands/commands';
import { openMessage } from './open-message';
import { pushActions } from './push-slice';

let lastBanner = 0;

/** Nobody looks for notifications on a room's tablet. Two in the same second are two; a chat in sight tells its own. */
function showBanner({ data, user_interaction }: PushRequest) {
  const title = textIn(data.title);
  const detail = withoutAddresses(textIn(data.body) ?? '', currentState());
  if (!isFixedDevice() || user_interaction || !title || !detail) return;
  if (isChatInSight(textIn(data.smooch_integration_id))) return;
  lastBanner = Math.max(getTimestamp(), lastBanner + 1);
  send(pushActions.setPushNotificationInApp({ id: lastBanner, title, detail }));
}

function showPopup({ data }: PushRequest) {
  if (data.message_action !== 'popup_text') return;
  const promotionMessageId = idIn(data.promotion_message_id);
  const messageId = idIn(data.chat_message_id);
  if (promotionMessageId) send(metaInfoActions.popupMessageRequest({ promotionMessageId }));
  else if (messageId) send(metaInfoActions.popupMessageRequest({ messageId }));
}

/** All of it is one step but for what a command waits for: a tap leads on meanwhile, and the next message cuts it short. */
export function* handleMessage({
  handlePushNotificationRequestPayload: push,
}: Action<typeof pushActions.handlePushNotificationRequest>) {
  yield* waitForStartupToComplete();
  const command = commandOf(push.data.command);
  if (command) yield* fork(command, push);
  showBanner(push);
  showPopup(push);
  if (push.user_interaction) openMessage(push);
}
