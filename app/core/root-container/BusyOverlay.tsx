/*
 * Lays a spinner over the app while one of two watched flags is set, and renders nothing
 * otherwise.
 */
import { View } from 'react-native';
import { getPresetByKey } from '#/core/presets';
import { platformName } from '#/platform/device/device';
import { color } from '#/theme/color';
import { TaActivityIndicator } from '#/widgets/TaActivityIndicator';
import { styles } from '../RootContainer.styles';
import type { WatchedState } from './watched-state';

/** Nothing can be touched while a payment or the opening of a chat is under way. */
export function BusyOverlay(watched: WatchedState) {
  const { brandPresets, openChatFetching, payMyTabFetching, propertyPresets, screenName } = watched;
  // Opening a chat covers the screen on iOS only; a payment does so on every platform.
  const isOpeningChat = openChatFetching && platformName === 'ios';
  if (!payMyTabFetching && !isOpeningChat) return null;

  // On the message list the hotel's presets are withheld from the colour lookup, unless a payment
  // is running, which also decides the style.
  const isBrandList = !payMyTabFetching && screenName === 'message-list';
  const tint = getPresetByKey(
    isBrandList ? undefined : propertyPresets,
    brandPresets,
    'app_loading_icon_color',
    color.primary,
  );
  return (
    <View style={payMyTabFetching ? styles.paying : styles.openingChat}>
      <TaActivityIndicator show color={tint} />
    </View>
  );
}
