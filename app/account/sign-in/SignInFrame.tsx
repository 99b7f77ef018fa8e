/*
 * Draws the shell around the sign-in screens: background, logo, a header with back and close
 * icons, the caller's children, an optional action and the app's version. One flag, isOnPicture,
 * steers the look: it selects the background and gradient, turns icons and title white, drops the
 * white card and moves the action from the card to the foot of the screen. The frame keeps no
 * state of its own; callers pass the handlers and say when it is busy, and the busy layer is then
 * drawn last, over the rest.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { getImageUrl } from '#/core/backend/image-url';
import { config } from '#/core/config';
import { switchLevelInformation, switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { authenticationBackgroundImage } from '#/core/utils/sign-in-background';
import { type TranslationKey, translate } from '#/i18n/translate';
import { appVersion, buildNumber } from '#/platform/device/device';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { styles } from './SignInFrame.styles';

/**
 * Runs from top to bottom, one dark tone growing from 25% to 70% opacity, so the picture shows
 * through more at the top.
 */
const EVENING = ['rgba(16,18,32,.25)', 'rgba(16,18,32,.7)'] as const;
/** White texts stand on it. */
const DUSK = ['rgba(16,18,32,.5)', 'rgba(16,18,32,.85)'] as const;

interface HeaderIconProps {
  name: string;
  label: TranslationKey;
  onPress?: () => void;
  isOnPicture?: boolean;
}

function HeaderIcon({ name, label, onPress, isOnPicture }: HeaderIconProps) {
  // An empty box keeps the place of a missing icon. Both are 56 wide, so the title between them
  // stays centred when only one icon is there.
  if (!onPress) return <View style={styles.side} />;
  // Only the back icon has a direction to turn in right-to-left languages; the name of the close
  // icon has no 'back' in it and stays as it is.
  const isMirrored = isRTL() && name.includes('back');
  return (
    <Pressable role="button" aria-label={translate(label)} onPress={onPress} style={styles.icon}>
      <Icon
        type="ion-icon"
        name={name}
        size={28}
        color={isOnPicture ? color.white : color.darkGrayColor}
        style={isMirrored && styles.mirrored}
      />
    </Pressable>
  );
}

function BrandLogo({ isOnPicture }: { isOnPicture?: boolean }) {
  // The theme's own logo size overrides the default one only on a picture in portrait; landscape
  // keeps the default.
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  // Selecting the address instead of the whole record means a new render only when that address
  // changes. If the level has no information yet, the empty object gives undefined and the logo is
  // left out below.
  const address = useAppSelector((state) => {
    const { lobby_logo, logo_transparent } = (switchLevelInformation(state) ?? {}) as Record<string, string>;
    return imageRegistry.useLobbyLogoInLoginOption ? lobby_logo : logo_transparent;
  });
  if (!address) return null;
  return (
    <Image
      source={getImageUrl(address)}
      alt={config.brand}
      contentFit="contain"
      style={[styles.logo, isOnPicture && !isLandscape && typography.style.loginOption.sizeLogoBrand]}
    />
  );
}

interface SignInFrameProps {
  screenName: string;
  title: TranslationKey;
  /**
   * Left out, its icon gives way to an empty space; the same goes for onClose.
   */
  onBack?: () => void;
  onClose?: () => void;
  isBusy: boolean;
  /** The content stands on the picture itself instead of on a card. */
  isOnPicture?: boolean;
  /** A press on the middle of the card, beside everything that it shows. */
  onHiddenPress?: () => void;
  /** Across the bottom edge of the card, or of the screen. */
  action?: ReactNode;
  children: ReactNode;
}

/** The hotel in the evening; where the content has no card, that of the loyalty programme, or the brand's own in the distance. */
function Background({ isOnPicture }: { isOnPicture?: boolean }) {
  const ofProgramme = useAppSelector(authenticationBackgroundImage);
  // Without a programme picture the default one lies at 30% opacity over the screen's background
  // colour, and no gradient is drawn.
  if (isOnPicture && !ofProgramme) {
    return <Image source={imageRegistry.dezBackgroundImage} contentFit="cover" style={styles.faintPicture} />;
  }
  // Past the check above, ofProgramme is set whenever isOnPicture is.
  const picture = isOnPicture ? ofProgramme : imageRegistry.explorerBackground;
  return (
    <>
      <Image source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
      <LinearGradient colors={isOnPicture ? DUSK : EVENING} style={StyleSheet.absoluteFill} />
    </>
  );
}

/** What the screens before signing in share: the hotel in the evening, its name, and one card in front. */
export function SignInFrame({
  screenName,
  title,
  onBack,
  onClose,
  isBusy,
  isOnPicture,
  onHiddenPress,
  action,
  children,
}: SignInFrameProps) {
  // Falls back to the theme's primary colour when the level sets none.
  const spinnerColor = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_loading_icon_color', color.primary),
  );
  // The order counts. The hidden press area comes before header and body, so these lie on top and
  // it gets only the presses they let through. On a card the action sits inside, where the rounded
  // corners clip it; on a picture it follows the scroll view, so it doesn't scroll away and rises
  // with the keyboard. keyboardShouldPersistTaps lets the first press on a button count while the
  // keyboard is open, instead of just closing it.
  return (
    <View style={styles.screen}>
      <StatusBarStyle screenName={screenName} />
      <Background isOnPicture={isOnPicture} />
      <KeyboardAvoidingView style={styles.fill} behavior="padding">
        <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
          <BrandLogo isOnPicture={isOnPicture} />
          <View style={[styles.content, !isOnPicture && styles.card]}>
            {onHiddenPress && <Pressable aria-hidden tabIndex={-1} onPress={onHiddenPress} style={styles.hidden} />}
            <View style={styles.header}>
              <HeaderIcon name="ios-arrow-back" label="BACK" onPress={onBack} isOnPicture={isOnPicture} />
              <AppText role="heading" upperCase style={[styles.title, isOnPicture && styles.onPicture]}>
                {title}
              </AppText>
              <HeaderIcon name="ios-close" label="CLOSE" onPress={onClose} isOnPicture={isOnPicture} />
            </View>
            <View style={styles.body}>{children}</View>
            {!isOnPicture && action}
          </View>
          <AppText noTranslate style={styles.version}>
            {`Version ${appVersion}-${config.commitCount} (${buildNumber})`}
          </AppText>
        </ScrollView>
        {isOnPicture && action}
      </KeyboardAvoidingView>
      {isBusy && <BusyLayer color={spinnerColor} veil={color.blackOpacity40Percent} />}
    </View>
  );
}
