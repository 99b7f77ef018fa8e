import { config } from '#/core/config';
import { getSmoochAppId } from '#/core/levels';
import { currentState } from '#/core/state/store';
import type { NearestProperty } from '#/property/property-records';
import { imageRegistry } from '#/theme/image-registry';
import type { MessagesReply } from '../chat-service';
import type { Conversation } from '../guest-chat-slice';
import { timeStampToHumanReadable } from './elapsed-time';

/** What the chat service says of a conversation; nothing when it couldn't be asked. */
type Reply = MessagesReply | undefined;

const ago = (time?: number) => (time ? timeStampToHumanReadable(time) : '');
const unreadOf = (reply: Reply) => reply?.conversation?.unreadCount ?? 0;
const userId = () => String(currentState().account.info?.id ?? '');

const bothPlatforms = (id?: string) => ({ android_id: id, ios_id: id });

/** A chat that the backend lists for the guest. */
export const listedRow = (chat: Conversation, reply: Reply): Conversation => ({
  ...chat,
  unread_message_count: unreadOf(reply),
  last_message_received_ago: ago(chat.last_message_received_at),
  smooch_user_id: userId(),
});

/** A hotel close by that the guest could write to. */
export function nearbyRow(hotel: NearestProperty, reply: Reply): Conversation {
  const { actions = {}, hotel_name, icon, smooch_app_id, smooch_token, smooch_user_jwt } = hotel;
  const [last] = reply?.messages ?? [];
  return {
    company_id: actions.company_id,
    brand_id: actions.brand_id,
    property_id: actions.property_id,
    hotel_name,
    smooch_app_token: smooch_token,
    smooch_app_id,
    smooch_integrations: bothPlatforms(getSmoochAppId(hotel)),
    hotel_icon: icon,
    last_message_body: last?.text ?? '',
    last_message_received_at: 0,
    last_message_received_ago: ago(last?.received),
    unread_message_count: unreadOf(reply),
    smooch_user_id: userId(),
    smooch_user_jwt,
  };
}

/** The chat with the brand itself. */
export function brandRow(reply: Reply): Conversation {
  const { account, brand } = currentState();
  const [last] = reply?.messages ?? [];
  return {
    company_id: config.companyId,
    brand_id: config.brandId,
    property_id: 0,
    hotel_name: config.brand,
    smooch_app_token: config.smoochAppId,
    smooch_app_id: config.smoochAppId,
    smooch_integrations: bothPlatforms(getSmoochAppId()),
    hotel_icon: brand.info?.logo ?? imageRegistry.brandIcon,
    smooch_user_id: userId(),
    smooch_user_jwt: account.info?.smooch_user_jwt,
    ...(last && {
      last_message_body: last.text,
      last_message_received_at: last.received,
      last_message_received_ago: ago(last.received),
      unread_message_count: unreadOf(reply),
    }),
  };
}

export const newestFirst = (rows: readonly Conversation[]) =>
  [...rows].sort((a, b) => (b.last_message_received_at ?? 0) - (a.last_message_received_at ?? 0));
