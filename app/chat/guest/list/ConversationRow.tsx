import { Pressable, View } from 'react-native';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Badge } from '#/widgets/Badge';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import type { Conversation } from '../guest-chat-slice';
import { withoutAddresses } from '../message-links';
import { styles } from './ConversationRow.styles';

/** An address, or a picture of the app's own. */
function pictureOf({ brand_system_icon, hotel_icon }: Conversation) {
  const picture = config.enableCompanyApp ? brand_system_icon : hotel_icon;
  if (typeof picture !== 'string') return picture;
  return /^\d/.test(picture) ? Number.parseInt(picture, 10) : { uri: picture };
}

function LastMessage({ last_message_body = '', chat_channel_category }: Conversation) {
  const text = useAppSelector((state) => withoutAddresses(last_message_body, state));
  if (last_message_body || chat_channel_category !== 'nearby')
    return (
      <AppText noTranslate preset="LIST_SUBTITLE_MESSAGE" numberLines={4} style={styles.subtitle}>
        {text}
      </AppText>
    );
  return (
    <>
      <AppText preset="LIST_SUBTITLE_MESSAGE" style={[styles.subtitle, styles.nearby]}>
        TALVEN_CHAT_NEARBY
      </AppText>
      <AppText preset="LIST_SUBTITLE_MESSAGE" style={styles.subtitle}>
        TALVEN_CHAT_ASSIST
      </AppText>
    </>
  );
}

interface Props {
  conversation: Conversation;
  /** It is about to open. */
  isPressed: boolean;
  onPress: () => void;
}

/** A chat with its last message, and how much of it is unread. */
export function ConversationRow({ conversation, isPressed, onPress }: Props) {
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  const badge = useAppSelector((state) =>
    getPresetByKey(
      null,
      switchLevelPresets(state),
      'app_brand_menu_badge_highlight_color',
      color.appBrandMenuHoverIcon,
    ),
  );
  const { hotel_name, last_message_received_ago: ago, unread_message_count = 0 } = conversation;
  return (
    <Pressable
      role="button"
      aria-busy={isPressed}
      onPress={onPress}
      style={({ pressed }) => [styles.row, (pressed || isPressed) && styles.pressed]}
    >
      <View style={[styles.cell, isLandscape && styles.wideCell]}>
        <View>
          <ImagesComponent source={pictureOf(conversation)} resizeMode="contain" style={styles.picture} />
          <Badge number={unread_message_count} backgroundColor={badge} color={color.white} style={styles.badge} />
        </View>
      </View>
      <View style={styles.texts}>
        <AppText noTranslate preset="LIST_TITLE_MESSAGE" numberLines={2} style={styles.title}>
          {hotel_name}
        </AppText>
        <LastMessage {...conversation} />
        <AppText noTranslate preset="LIST_TIME_MESSAGE" style={styles.time}>
          {ago && `${ago} `}
        </AppText>
      </View>
    </Pressable>
  );
}
