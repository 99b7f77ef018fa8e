/*
 * Opens the chat window for a request. The thread is put in the store first, then its messages are
 * asked for in the background and the screen is shown. Marking as read and refreshing the list
 * come after the opening is reported complete. A failure goes both to the chat slice and to the
 * app's error message.
 */
import { call, fork, put } from 'typed-redux-saga';
import { adviceFor } from '#/core/backend/failure-reason';
import { messageOf } from '#/core/backend/response-check';
import { metaInfoActions } from '#/core/meta-info-slice';
import type { Action } from '#/core/state/slice';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { findChat } from '../chat-access';
import { markRead } from '../chat-service';
import { type ChatWindowRequest, guestChatActions } from '../guest-chat-slice';
import { requestOwnConversations } from '../list/conversations-worker';
import { lookForNews } from './thread-worker';

/**
 * It bears the time of opening, by which shownMessages places it: what was written up to then
 * stands above it, anything later below.
 */
const greetingOf = ({ smoochDisplayText: text }: ChatWindowRequest) =>
  text ? { _id: 'greeting', text, createdAt: Date.now(), user: { _id: 'hotel' } } : undefined;

export function* openChat({ openChatWindowAction: request }: Action<typeof guestChatActions.requestOpenChatWindow>) {
  const { smoochAppId = '', smoochUserId: userId, smoochJwtToken: token } = request;
  if (!userId) {
    yield* put(guestChatActions.openChatWindowFailure('Can not openChatWindow'));
    yield* put(metaInfoActions.errorMessageOpenChat('Not found SmoochUserId'));
    return;
  }
  try {
    const { appId, propertyId } = request.chat ?? findChat(smoochAppId);
    // Better no chat than one with somebody else.
    if (!appId) throw new Error(translate('SOMETHING_WRONG'));
    // Has to come before the fork and the navigation, since both lookForNews and GuestChat read
    // the thread from the store.
    yield* put(guestChatActions.threadOpened(appId, { userId, propertyId, token, greeting: greetingOf(request) }));
    // Its messages come while the screen is still being drawn.
    yield* fork(lookForNews, appId);
    yield* call(navigate, 'GuestChat');
    // Nothing covers the chat any longer, however bad the network is.
    yield* put(guestChatActions.openChatWindowComplete());
    // A failure is swallowed here, or the catch below would report a chat that is already open as
    // not opened.
    if (token) yield* call(() => markRead({ appId: smoochAppId || appId, userId, token }).catch(() => {}));
    yield* put(requestOwnConversations());
  } catch (error) {
    yield* put(guestChatActions.openChatWindowFailure(messageOf(error)));
    yield* put(metaInfoActions.errorMessageOpenChat(adviceFor(error)));
  }
}
