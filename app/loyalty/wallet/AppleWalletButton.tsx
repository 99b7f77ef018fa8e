/*
 * Draws a button for adding a card to Apple Wallet, with an icon beside two short lines of text.
 * It holds no state, and what a press does is up to whoever places it.
 */
import { type DimensionValue, Pressable, View } from 'react-native';
import { translate } from '#/i18n/translate';
import { imageRegistry } from '#/theme/image-registry';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './AppleWalletButton.styles';

/**
 * Everything is optional. Width and height go onto the button itself, and the icon and texts
 * divide whatever space that gives them.
 */
interface Props {
  width?: DimensionValue;
  height?: number;
  textColor?: string;
  fontSizeAddTo?: number;
  fontSizeAppleWallet?: number;
  onPress?: () => void;
}

/**
 * The label joins both lines, so a screen reader announces one button by its full name. The touch
 * area reaches 8 beyond each edge, which makes the default height of 40 count as 56. Larger font
 * sizes need a larger height too, since each text keeps to one line.
 */
export const AppleWalletButton = ({
  width = 130,
  height = 40,
  textColor = '#ffffff',
  fontSizeAddTo = 10,
  fontSizeAppleWallet = 12,
  onPress,
}: Props) => (
  <Pressable
    role="button"
    aria-label={`${translate('ADD_TO')} ${translate('APPLE_WALLET')}`}
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.button, { width, height }, pressed && styles.pressed]}
  >
    <View style={styles.icon}>
      <ImagesComponent source={imageRegistry.appleWalletIcon} resizeMode="contain" style={styles.picture} />
    </View>
    <View style={styles.texts}>
      <AppText numberLines={1} color={textColor} style={{ fontSize: fontSizeAddTo }}>
        ADD_TO
      </AppText>
      <AppText numberLines={1} color={textColor} style={{ fontSize: fontSizeAppleWallet }}>
        APPLE_WALLET
      </AppText>
    </View>
  </Pressable>
);
