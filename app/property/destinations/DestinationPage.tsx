/*
 * Provides the frame of the destination page and the parts that fill it: a back arrow, a field
 * that opens a picker, and a hotel row. The parts hold no state; they show what they are given and
 * report presses to the caller. The frame guards only the left and right edges, because the styles
 * of its header and foot already add the insets at the top and bottom. The chat bubble comes after
 * the content and so floats above it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { config } from '#/core/config';
import { type TranslationKey, translate } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { ChatBubble } from '#/property/chat/ChatBubble';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { styles } from './DestinationPage.styles';

/**
 * The icon isn't mirrored by the layout, so the arrow is picked by reading direction: it points
 * right where text runs from right to left.
 */
export const BackArrow = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" aria-label={translate('BACK')} onPress={onPress} style={styles.side}>
    <Icon type="ion-icon" name={isRTL() ? 'arrow-forward' : 'arrow-back'} size={metrics.fonts.xl} color={color.white} />
  </Pressable>
);

interface PlaceFieldProps {
  sign: 'search' | 'pin';
  /**
   * A translation key, shown translated as long as no place is chosen.
   */
  hint: TranslationKey;
  /** What has been chosen. */
  place?: string;
  onPress: () => void;
}

/** Opens a picker, and shows what was chosen there. */
export const PlaceField = ({ sign, hint, place, onPress }: PlaceFieldProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.field, pressed && styles.pressed]}>
    {sign === 'pin' ? (
      <Icon name="map-marker" size={metrics.icons.small} color={color.tremonaSearchIconColor} />
    ) : (
      <Icon type="ion-icon" name="ios-search" size={metrics.icons.small} color={color.tremonaSearchIconColor} />
    )}
    <AppText noTranslate={Boolean(place)} numberLines={2} style={styles.fieldText}>
      {place || hint}
    </AppText>
  </Pressable>
);

interface HotelLineProps {
  name?: string;
  /**
   * Without it the row has no picture and the name moves to the start.
   */
  icon?: string;
  onPress: () => void;
}

export const HotelLine = ({ name, icon, onPress }: HotelLineProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    {icon && <ImagesComponent source={{ uri: icon }} resizeMode="contain" style={styles.mark} />}
    <AppText noTranslate style={styles.name}>
      {name}
    </AppText>
  </Pressable>
);

interface DestinationPageProps {
  /** The fields that say where. */
  top: ReactNode;
  /**
   * Both the switch and the colour: while it is set, a busy layer is drawn last, over the content
   * and the chat bubble. Leave it undefined when nothing is loading.
   */
  busyColor?: string;
  children: ReactNode;
}

/** The page on which a company's guest narrows down where to stay. */
export const DestinationPage = ({ top, busyColor, children }: DestinationPageProps) => (
  <SafeAreaView edges={['left', 'right']} style={styles.screen}>
    <StatusBarStyle screenName="explore-scroller" barStyle={config.systemToolbarExploreScrollwheel} />
    <LinearGradient colors={['#1d3054', '#13213c']} style={styles.top}>
      {top}
    </LinearGradient>
    <View style={styles.body}>{children}</View>
    <View style={styles.foot}>
      <ImagesComponent useAnimated source={imageRegistry.tremonaExploreLogo} resizeMode="contain" style={styles.logo} />
    </View>
    <ChatBubble />
    {busyColor && <BusyLayer color={busyColor} />}
  </SafeAreaView>
);
