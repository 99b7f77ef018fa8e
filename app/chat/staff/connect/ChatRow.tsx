/*
 * Draws one entry of either list, a group or a contact, as a pressable row. The entry's kind is
 * worked out at the top, and the two constants made from it decide the line below the name, the
 * online mark, the default label and the bell. A caller that passes onMenu gets the menu button
 * and the long press as well, both leading to the same callback. The row holds no state of its
 * own.
 */
import { Pressable, View } from 'react-native';
import { ChatFace } from '#/chat/staff/pages/ChatFace';
import { timeDifference } from '#/core/utils/time-windows';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import type { ChatContact, ChatRoom } from '../staff-chat-records';
import { styles } from './ChatRow.styles';
import { previewOf } from './room-lists';

interface Props {
  entry: ChatRoom | ChatContact;
  onPress: () => void;
  /** A group's settings. */
  onMenu?: () => void;
}

/**
 * Goes by the key alone: a contact whose role_name is undefined still counts as one, while a
 * record without the key is drawn as a group.
 */
const isContact = (entry: ChatRoom | ChatContact): entry is ChatContact => 'role_name' in entry;

/** A group, or somebody to write to, with what was last said there. */
export function ChatRow({ entry, onPress, onMenu }: Props) {
  // The time is in Unix seconds and timeDifference is given milliseconds, hence the factor 1000
  // below; a missing time or 0 leaves the text empty.
  const { name = '', avatar, unread, last_message_at: last } = entry;
  const contact = isContact(entry) ? entry : undefined;
  // One of contact and room is set and the other undefined, so the checks below on a group's
  // fields come to nothing for a contact.
  const room = isContact(entry) ? undefined : entry;
  const about = contact
    ? `${translate('CONTACT_ROLE')} : ${contact.role_name ?? ''}`
    : `${room?.member_count ?? 0} ${translate('GROUP_MEMBERS')}`;
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        onPress={onPress}
        onLongPress={onMenu}
        style={({ pressed }) => [styles.press, pressed && styles.pressed]}
      >
        <ChatFace avatar={avatar} unread={unread} isOnline={contact && Boolean(contact.online_status)} />
        <View style={styles.texts}>
          <View style={[styles.line, onMenu && styles.besideMenu]}>
            <AppText noTranslate preset="LIST_TITLE_MESSAGE" numberLines={2} style={styles.fill}>
              {name}
            </AppText>
            {room?.default_chat_room && (
              <AppText preset="LIST_SUBTITLE_MESSAGE" numberLines={1} style={styles.default}>
                DEFAULT_STRING
              </AppText>
            )}
          </View>
          <View style={styles.line}>
            <AppText noTranslate preset="LIST_SUBTITLE_MESSAGE" numberLines={4} style={[styles.fill, styles.small]}>
              {about}
            </AppText>
            {room?.mute && <Icon name="bell-slash" size={12} color={color.seeAllColor} />}
          </View>
          <AppText noTranslate preset="LIST_TIME_MESSAGE" style={styles.time}>
            {last ? timeDifference(Date.now(), last * 1000) : ''}
          </AppText>
          <AppText noTranslate preset="LIST_SUBTITLE_MESSAGE" numberLines={2} style={styles.small}>
            {previewOf(entry)}
          </AppText>
        </View>
      </Pressable>
      {onMenu && (
        <Pressable role="button" aria-label={`${translate('MENU')}, ${name}`} onPress={onMenu} style={styles.menu}>
          <Icon name="ellipsis-v" size={16} color={color.titleTextColor} />
        </Pressable>
      )}
    </View>
  );
}
