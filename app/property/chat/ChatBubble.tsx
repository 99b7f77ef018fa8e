/*
 * Draws the round chat button with its unread count, in the brand colour of the current presets,
 * unless a preset hides it. Whether somebody is signed in is read from the store at the moment of
 * the press, so the bubble needn't render again when that changes: a guest with an account goes on
 * to the chat, anybody else to the login options.
 */
import { Pressable } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { currentState, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate, navigateToAuth } from '#/navigation/navigation-service';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './ChatBubble.styles';

const chooseHotel = () => navigate('ListSearchHotelCompany', { isHotelChat: true });

interface ChatBubbleProps {
  /** Where somebody who is signed in goes; in a company's app they first choose a hotel. */
  open?: () => void;
  /**
   * At zero the badge isn't drawn and the label is the bare name; at 3 the label ends in ": 3".
   */
  unread?: number;
}

/** Floats over the screens on which a guest looks for a hotel. */
export function ChatBubble({ open = chooseHotel, unread = 0 }: ChatBubbleProps) {
  const presets = useAppSelector(switchLevelPresets);
  if (presets?.app_feature_hide_chat_bubble) return null;
  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  const name = translate('MESSAGES') ?? '';
  return (
    <Pressable
      role="button"
      aria-label={unread ? `${name}: ${unread}` : name}
      onPress={() => (currentState().account.info ? open() : navigateToAuth('LoginOptions'))}
      style={[styles.bubble, { backgroundColor: brandColor }]}
    >
      <Icon name="comments" size={metrics.icons.large} color={color.snow} />
      {unread > 0 && (
        <AppText noTranslate color={brandColor} numberLines={1} style={styles.unread}>
          {String(unread)}
        </AppText>
      )}
    </Pressable>
  );
}
