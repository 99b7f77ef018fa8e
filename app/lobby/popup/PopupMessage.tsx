/*
 * Shows the hotel's message as a full-screen dialog and clears it from the store when the guest
 * leaves. A press on one of its buttons closes the dialog and hands the action to followAction,
 * while the cross just goes back. Both ways end in the beforeRemove listener, which resets the
 * message, so the clearing sits in one place. The reverse path exists too: when the message
 * vanishes from the store, the screen closes itself.
 */
import { useEffect } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getImageUrl } from '#/core/backend/image-url';
import { metaInfoActions } from '#/core/meta-info-slice';
import { fieldOf, getPresetByKey } from '#/core/presets';
import { useChanged, useLastPress } from '#/core/screen-hooks';
import type { RootState } from '#/core/state/root';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { lobbyPresets } from '#/property/property-slice';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { buttonStylePreset } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { styles } from './PopupMessage.styles';
import { followAction } from './popup-link';
import { buttonWidth, type PopupAction, popupMessage, titleAndBody } from './popup-message';

/**
 * One of the four requests is enough to lay the busy layer over the dialog, a pairing or a hotel
 * load as much as the message's own fetch.
 */
const isBusy = ({ metaInfo, pairingRoom, property }: RootState) =>
  Boolean(
    metaInfo.popupMessageFetching ||
      pairingRoom.pairingFetching ||
      pairingRoom.autoPairingFetching ||
      property.fetching,
  );

/** A burst of presses is answered once. */
const PAUSE = 300;

const { title: titleStyle, subtitle: bodyStyle } = typography.style.popupMessage;

/** A message from the hotel, over everything else until the guest has dealt with it. */
export function PopupMessage({ navigation }: Pick<ScreenProps<'PopupMessage'>, 'navigation'>) {
  const dispatch = useAppDispatch();
  const message = useAppSelector(popupMessage);
  const presets = useAppSelector(lobbyPresets);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const isWaiting = useAppSelector(isBusy);
  const buttonPreset = useAppSelector(buttonStylePreset);

  // By whatever way a guest leaves it. While it is held, the message would be opened again.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        // goBack() arrives as GO_BACK and a stack's pop as POP. Removal by another action, such as
        // a reset of the navigator, leaves the message in the store. The listener doesn't prevent
        // the removal, so the screen still goes.
        if (action.type !== 'GO_BACK' && action.type !== 'POP') return;
        dispatch(metaInfoActions.popupMessageReset());
        dispatch(metaInfoActions.isDisableDockClock(false));
      }),
    [navigation, dispatch],
  );
  // The listener's reset empties the message too, so the check below also meets an ordinary close;
  // isFocused() stops it from going back when the popup is no longer the screen in front.
  const close = () => navigation.goBack();
  // It goes with the guest whom it is for.
  useChanged(message, () => !message && navigation.isFocused() && close());

  // Closing comes before following, so the target opens over the page beneath and not over the
  // popup. The buttons compare pressed with their action by reference to dim the right one.
  const { pressed, press } = useLastPress(PAUSE, (action: PopupAction) => {
    close();
    followAction(action, presets);
  });

  // The hooks above must run on each render, so this return can't move up. It covers the renders
  // after the message has been cleared.
  if (!message) return null;
  // A payload without a popup_message comes as {}, which gives empty texts, no buttons and a
  // dialog with just the cross.
  const { image_url, text, actions = [] } = message;
  const { title, body } = titleAndBody(text);
  const look = (key: string, fallback?: string) => getPresetByKey(presets, null, key, fallback);
  const notice = presets?.app_home_notification_color;
  const background = String(fieldOf(notice, 'background_color') || color.primary);
  const ink = String(fieldOf(notice, 'text_color') || color.white);
  // May stay undefined: the cross then gets a white ground and a charcoal icon, otherwise this
  // colour and a white icon, unless a preset names the icon's colour.
  const buttonColor = look('app_promotion_button_bg_color');
  const border = look('app_promotion_border_color', color.white);
  const picture = getImageUrl(image_url);

  const texts = (
    <ScrollView style={styles.texts} contentContainerStyle={!isLandscape && metrics.isTablet && styles.narrow}>
      {title ? (
        <AppText noTranslate role="heading" color={ink} style={[styles.title, titleStyle]}>
          {title}
        </AppText>
      ) : null}
      <AppText noTranslate color={ink} style={[styles.body, bodyStyle]}>
        {body}
      </AppText>
    </ScrollView>
  );

  // Of link, link and dismiss, the links get 47.5% each and the dismiss button 98%, so it wraps
  // below them.
  const buttons = (
    <View style={styles.buttons}>
      {actions.map((action, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells two buttons apart
          key={index}
          role="button"
          onPress={() => press(action)}
          style={[
            styles.button,
            brandIsRuvel() && styles.rounded,
            {
              width: `${buttonWidth(action, actions.length)}%`,
              borderColor: border,
              backgroundColor: buttonColor,
            },
            pressed === action && styles.pressed,
          ]}
        >
          <AppText
            noTranslate
            numberLines={1}
            preset="BUTTON_LABEL"
            color={look('app_promotion_button_text_color', ink)}
            style={styles.label}
          >
            {action.name}
          </AppText>
        </TouchableOpacity>
      ))}
    </View>
  );

  // Later children lie over earlier ones, so the cross stays above the picture and the busy layer
  // above both. The spacer is for the upright form; on its side the text column has a top padding
  // of its own.
  return (
    <SafeAreaView
      role="dialog"
      aria-modal
      aria-label={title || undefined}
      edges={['top', 'bottom', 'left', 'right']}
      style={[styles.screen, isLandscape && styles.beside, { backgroundColor: background }]}
    >
      {!isLandscape && <StatusBarStyle screenName="popup-message" backgroundColor={background} />}
      {picture ? (
        <ImagesComponent source={{ uri: picture }} style={isLandscape ? styles.pictureBeside : styles.picture} />
      ) : (
        !isLandscape && <View style={styles.withoutPicture} />
      )}
      <View style={isLandscape ? styles.sideOfTexts : styles.foot}>
        {texts}
        {buttons}
      </View>
      <AppButton
        preset={buttonPreset}
        accessibilityLabel={translate('CLOSE')}
        icon={{
          type: 'ion-icon',
          name: 'close-outline',
          // Never white on white.
          color: look('app_brand_text_call_to_action', buttonColor ? color.white : color.charcoal),
        }}
        bgColor={buttonColor ?? color.white}
        style={[styles.close, isLandscape && styles.closeBeside]}
        onPress={close}
      />
      {isWaiting && (
        <BusyLayer veil={color.blackOpacity20Percent} color={look('app_loading_icon_color', color.primary) ?? ''} />
      )}
    </SafeAreaView>
  );
}
