/*
 * Shows a card to draw a signature on and sends the picture back to the route that asked for it.
 * Drawing raises `isSigned`, which enables both buttons. CONFIRM calls `read()` on the pad, and
 * the picture comes back through `onRead` into `handOver`. That keeps the file first and navigates
 * only once this has worked, so a failure leaves the card and its drawing in place.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { keepSignature } from '#/platform/pictures/picture-files';
import { SignaturePad, type SignaturePadHandle } from '#/platform/pictures/signature-pad';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ModalCard } from '#/widgets/ModalCard';
import { styles } from './SignatureModal.styles';

export interface SignatureParams {
  /** The route that gets `updateSignature`, with everything else that stands here. */
  backToScreen?: string;
  /** The field's place in its form. */
  signatureId?: number;
  /**
   * This and the next three are typed `unknown` because the card never looks into them; they only
   * travel back to the form.
   */
  node?: unknown;
  parentNode?: unknown;
  additionalGuestIndex?: unknown;
  lastScreenName?: unknown;
}

export interface Signature {
  id?: number;
  /** The address of the PNG file. Whoever has sent it calls `forgetPicture`. */
  signature: string;
  fileName: string;
  /** The same picture as a data address. */
  data: string;
}

/**
 * The ratio is width to height, and the card's `maxHeight` is width / ratio. On a phone with a
 * portrait width of 400 that makes 360 wide and at most 540 high.
 */
function sizeOfCard(isLandscape?: boolean) {
  if (metrics.isTablet) return { width: getScreenWidth(isLandscape), ratio: isLandscape ? 5 / 3 : 1.1 };
  return { width: isLandscape ? getScreenWidth(true) / 2 : getScreenWidth() * 0.9, ratio: 2 / 3 };
}

/** Somebody signs here, and the form they came from gets the picture. */
export function SignatureModal({ navigation, route }: Pick<ScreenProps<'SignatureModal'>, 'navigation' | 'route'>) {
  const params = route.params ?? {};
  const { backToScreen, signatureId } = params;
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const buttonColor = useAppSelector(({ property }) =>
    getPresetByKey(property.presets, null, 'app_home_color_primary', color.primary),
  );
  const pad = useRef<SignaturePadHandle>(null);
  const [isSigned, setSigned] = useState(false);
  const { width, ratio } = sizeOfCard(isLandscape);

  async function handOver(data: string) {
    // Without a picture, or without a route to go back to, nothing is written and the card stays
    // open.
    if (!data || !backToScreen) return;
    // The time in milliseconds keeps a second signature for the same field from getting the first
    // one's file name.
    const fileName = `signature_${signatureId}_${Date.now()}.png`;
    try {
      const signature = await keepSignature(fileName, data);
      const updateSignature: Signature = { id: signatureId, signature, fileName, data };
      navigate(backToScreen, { ...params, updateSignature });
    } catch {
      showAlert(translate('SORRY'), translate('SOMETHING_WRONG'));
    }
  }

  // `onDraw` only ever raises the flag, so it is lowered here; otherwise CONFIRM would stay
  // enabled over an emptied pad.
  function clear() {
    pad.current?.clear();
    setSigned(false);
  }

  const button = {
    uppercase: true,
    disabled: !isSigned,
    style: [styles.button, !isSigned && styles.empty],
    textStyle: styles.label,
  };
  return (
    <ModalCard
      isFirm
      title={translate('PLEASE_SIGN_HERE')}
      width={width}
      maxHeight={width / ratio}
      onClose={() => navigation.goBack()}
    >
      <View style={styles.canvas}>
        <SignaturePad ref={pad} name={translate('PLEASE_SIGN_HERE')} onDraw={() => setSigned(true)} onRead={handOver} />
      </View>
      <AppText color={color.titleTextColor} style={styles.hint}>
        SIGN
      </AppText>
      <View style={styles.buttons}>
        <AppButton {...button} preset="ROUNDED_BUTTON_OUTLINED_CURVE" label="CLEAR" onPress={clear} />
        <AppButton
          {...button}
          preset="ROUNDED_BUTTON"
          resourceType="Property"
          bgColor={buttonColor}
          label="CONFIRM"
          onPress={() => pad.current?.read()}
        />
      </View>
    </ModalCard>
  );
}
