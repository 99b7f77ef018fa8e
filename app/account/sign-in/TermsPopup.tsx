/*
 * Lays a modal card over the screen when an automatic sign-in was refused over the programme's
 * terms, with the stored error text and a button to the loyalty site. It has no state of its own:
 * the account state alone decides whether it shows, and both ways out dispatch the same action.
 */
import { StyleSheet, View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { openLink } from '#/platform/pages/links';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ModalCard } from '#/widgets/ModalCard';

/** The loyalty programme lets a member in once they have accepted its terms, on its own site. */
export function TermsPopup() {
  const dispatch = useAppDispatch();
  // Needs code and text together. The sign-in worker sends them in two actions, the code first, so
  // until a text is there this is falsy and nothing shows.
  const reason = useAppSelector(({ account: { autoLoginError, autoLoginErrorCode } }) =>
    autoLoginErrorCode === 'dez:terms_error' ? autoLoginError : null,
  );
  const brandColor = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_brand_color_primary', color.primary),
  );
  if (!reason) return null;

  // Dispatched without an argument, so it carries no code for the check above to match.
  const close = () => dispatch(accountActions.autoLoginFailureCode());

  // The popup closes without waiting for the link. If opening fails later, an alert shows the
  // address, so the person can still get there by hand.
  function openSite() {
    openLink(config.loyaltySite).catch(() =>
      showAlert('SORRY', `You can open this URL: ${config.loyaltySite}`, [{ text: 'OK' }]),
    );
    close();
  }

  return (
    <View style={StyleSheet.absoluteFill}>
      <ModalCard title={translate('SORRY')?.toUpperCase() ?? ''} titleColor={color.error} onClose={close} isFirm>
        <AppText noTranslate preset="INSTRUCTION" style={{ padding: 24, textAlign: 'center' }}>
          {reason}
        </AppText>
        <AppButton preset="FULL_WIDTH_BUTTON" label="OK" uppercase bgColor={brandColor} onPress={openSite} />
      </ModalCard>
    </View>
  );
}
