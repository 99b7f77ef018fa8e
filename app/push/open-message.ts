/*
 * Decides which screen opens when somebody taps a message. `openMessage` unpacks the inner data,
 * looks up its command in a table of places and calls what it finds; a command without an entry is
 * tried as a guest's chat. The functions that open a place check for themselves whether the person
 * is staff or signed in, and do nothing if the message isn't for them. Screens of the app are
 * reached through the navigation service, the hotel's web pages through their own helpers.
 */
import type { PushRequest } from '#/core/push/push-data';
import { idIn, innerData, type PushData, textIn } from '#/core/push/push-data';
import { isStaff, signedInStatus } from '#/core/roles';
import { featureActions } from '#/core/state/feature-actions';
import { currentState } from '#/core/state/store';
import { openChat } from '#/navigation/links';
import { goBack, navigate, navigateToAuth } from '#/navigation/navigation-service';
import { navigationToFulfillments, navigationToLiveChat, openWebPage, staffChatPage } from '#/navigation/web-pages';
import { preCheckinActions } from '#/pre-checkin/pre-checkin-slice';
import { send } from './commands/command';

function openStaffChat(data: PushData) {
  if (!isStaff()) return;
  // An open chat window is left first, so that the new one takes its place instead of lying on top
  // of it.
  if (currentState().metaInfo.onScreenName === 'chat-window') goBack();
  // A room of '42' becomes 42; a missing or unreadable one gives NaN and so 0.
  navigate('ChatWindow', { itemId: Number.parseInt(String(data.chat_room_id), 10) || 0 });
}

function openReadyRoom(data: PushData) {
  const propertyId = idIn(data.property_id);
  const bookingId = idIn(data.booking_id);
  // Without both ids there is no booking to ask for, so the tap leads nowhere.
  if (!propertyId || !bookingId || !signedInStatus()) return;
  // The ids are compared as text, since one may be a number and the other a string. The hotel's
  // data is loaded just when another hotel, or none, is open.
  if (String(propertyId) !== String(currentState().property.info?.id)) {
    send(featureActions.propertyGetAllDataRequest({ id: propertyId }));
  }
  send(preCheckinActions.requestPreCheckinBooking({ bookingId, propertyId, counter: 0 }));
  navigate('PreCheckInComplete', {
    requestCompletedFeature: false,
    notificationId: data.notification_id,
    accessFrom: 'push-notification',
    roomNumber: data.room_number ?? '',
    propertyId,
    nodeId: data.node_id,
  });
}

function openRequest(data: PushData) {
  if (signedInStatus()) navigationToFulfillments({ fulfillment_id: idIn(data.fulfillment_id) });
}

function openHotelChat(data: PushData) {
  const smooch_user_id = idIn(data.smooch_user_id);
  // Staff go to the live chat page before the sign-in check, which is for everybody else.
  if (isStaff()) return navigationToLiveChat({ smooch_user_id });
  if (!signedInStatus()) return;
  openWebPage({
    url: staffChatPage({ smooch_user: smooch_user_id }),
    presets: currentState().property.presets,
    title: 'LIVE_CHAT',
    method: 'POST',
  });
}

/** Where a tap on a message leads. */
const places: Readonly<Record<string, (data: PushData) => unknown>> = {
  room_ready_alert: openReadyRoom,
  unread_fulfillments_counter: openRequest,
  task_assignment: openRequest,
  automate_reminder: openRequest,
  live_chat: openHotelChat,
  unread_messages_counter: openHotelChat,
  chat_assignment: openHotelChat,
  chat_message_escalation: openHotelChat,
  // This and the next one need no sign-in: they are for people who can't get into their account
  // yet.
  reset_password: () => navigateToAuth('SendEmail', { title: 'FORGOT_PASSWORD' }),
  sign_up_failure: () => navigateToAuth('SignUp'),
  membership_request_approved: () => signedInStatus() && navigate('MembershipPayment'),
};

/** Any other message may come from a guest's chat. */
function openGuestChat(data: PushData, smoochConversationHeader: string) {
  // The message has to name a chat user, but the chat is opened with the id of the account that is
  // signed in here.
  const { info } = currentState().account;
  if (!info || !idIn(data.smooch_user_id)) return;
  openChat({
    smoochAppId: textIn(data.smooch_integration_id),
    smoochJwtToken: textIn(data.smooch_user_jwt),
    smoochUserId: String(info.id),
    smoochConversationHeader,
  });
}

export function openMessage({ data, title }: PushRequest) {
  const news = innerData(data);
  const command = textIn(news.command);
  if (command === 'new_message') openStaffChat(news);
  // Looking at own keys alone keeps a command such as 'constructor' from finding what every object
  // inherits. A missing command finds nothing either.
  const open = Object.hasOwn(places, command) ? places[command] : undefined;
  if (open) open(news);
  else openGuestChat(news, textIn(title));
}
