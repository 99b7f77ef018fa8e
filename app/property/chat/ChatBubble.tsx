import { Pressable } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { currentState, useAppSelector } from '#/core/store';
import { translate } from '#/i18n/translate';
import { navigate, navigateToAuth } from '#/navigation/navigation-service';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { Icon } from '#/widgets/Icon';
import { styles } from './ChatBubble.styles';

const openChats = () =>
  currentState().account.info
    ? navigate('ListSearchHotelCompany', { isHotelChat: true })
    : navigateToAuth('LoginOptions');

/** Floats over the screens on which a company's guest looks for a hotel. */
export function ChatBubble() {
  const presets = useAppSelector(switchLevelPresets);
  if (presets?.app_feature_hide_chat_bubble) return null;
  const backgroundColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  return (
    <Pressable
      role="button"
      aria-label={translate('MESSAGES')}
      onPress={openChats}
      style={[styles.bubble, { backgroundColor }]}
    >
      <Icon name="comments" size={metrics.icons.large} color={color.snow} />
    </Pressable>
  );
}
