/*
 * Turns a push about a staff chat message into a series of store actions, and does nothing for
 * anyone who isn't staff. Each action goes out through `send`, so they reach the store one after
 * the other in the order written.
 */
import type { PushRequest } from '#/core/push/push-handlers';
import { isStaff } from '#/core/roles';
import { currentState } from '#/core/state/store';
import { neighbourActions } from './neighbour-actions';
import { idIn, innerData, numberIn } from './push-data';
import { send } from './send';

/** A colleague has written in one of the staff's rooms. */
export function takeStaffMessage({ data, title }: PushRequest) {
  if (!isStaff()) return;
  const news = innerData(data);
  const query = { data: { chatRoomId: idIn(news.chat_room_id), page: 1, accessFrom: 'push-notifications' } };
  // Messages are requested only while the chat window is on screen; the badge and the latest
  // contact are brought up to date either way.
  if (currentState().metaInfo.onScreenName === 'chat-window') send(neighbourActions.requestGetMessage(query));
  send(neighbourActions.setBadgeNumber(numberIn(news.resource_chat_unread)));
  send(neighbourActions.getLatestChatGroupContact(query));
  send(neighbourActions.resetTriggerGroupChat());
  send(neighbourActions.triggerGroupsChat({ dataNotifications: news }));
  send(neighbourActions.triggeredGroupsChat());
  send(neighbourActions.storeTitleGroupChat(title ?? ''));
}
