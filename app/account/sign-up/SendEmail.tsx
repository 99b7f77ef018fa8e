/*
 * Asks for an address and sends one of two requests, picked by the route's title. The dispatch
 * returns nothing that is used here: the outcome is read from the account state when the matching
 * fetching flag changes. Success leads to a modal or, for a lost password in the loyalty look, to
 * a page of its own; failure becomes an alert or a notice under the field. In the loyalty look
 * that next page lies on top, and this one goes on watching beneath it.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { setFireBaseAnalytics } from '#/core/analytics';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey, isLoyaltySignIn } from '#/core/presets';
import { useChanged, useReportMounted } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { brandIsIlmarch } from '#/core/utils/brand-tests';
import { firstOfBurst } from '#/core/utils/press-gates';
import { translate } from '#/i18n/translate';
import { deepNavigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { SignupTextInput } from '#/widgets/fields/SignupTextInput';
import { styles as formStyles } from '../sign-in/EmailLogin.styles';
import { LinkLine } from '../sign-in/LinkLine';
import { SignInFrame } from '../sign-in/SignInFrame';
import { WayIn } from '../sign-in/WayIn';
import { styles } from './SignUpSuccess.styles';

/**
 * Keeps a mode's texts, its analytics name and its request together, so a new mode is one more
 * entry here and, if its request has its own flag, one more watcher below.
 */
const MODES = {
  FORGOT_PASSWORD: {
    instruction: 'RESET_PASSWORD_TEXT',
    button: 'RESET',
    analytics: 'FORGOT_PASSWORD_SCREEN',
    request: accountActions.requestForgotPassword,
  },
  EMAIL_VERIFICATION: {
    instruction: 'FORGOT_PASSWORD_TEXT',
    button: 'SUBMIT',
    analytics: 'EMAIL_VERIFICATION_SCREEN',
    request: accountActions.requestResentConfirmation,
  },
} as const;

export interface SendEmailParams {
  /**
   * Left out, it means a lost password. The same key is the title the frame shows.
   */
  title?: keyof typeof MODES;
}

const PAUSE = 2000;

/** Has the backend write to somebody who has lost their password, or the mail that confirms their address. */
export function SendEmail({ navigation, route }: ScreenProps<'SendEmail'>) {
  const dispatch = useAppDispatch();
  const title = route.params?.title ?? 'FORGOT_PASSWORD';
  const { instruction, button, analytics, request } = MODES[title];
  const [email, setEmail] = useState('');
  const [error, setError] = useState('');

  const presets = useAppSelector(switchLevelPresets);
  const isLoyalty = useAppSelector(isLoyaltySignIn);
  const { resentConfirmationFetching, forgotPasswordFetching } = useAppSelector((state) => state.account);
  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);

  useReportMounted();
  useEffect(() => {
    setFireBaseAnalytics(analytics);
  }, [analytics]);

  // The loyalty look tells the reason in an alert, the other look in the notice beneath the field;
  // a reason goes to one of the two.
  function tellFailure(reason: string) {
    if (isLoyalty) showAlert(translate('ERROR'), reason, [{ text: translate('TYR_AGAIN_TXT') }]);
    else setError(reason);
  }

  const tellSuccess = () =>
    navigation.navigate('OpenModal', {
      title: translate('SUCCESS'),
      errorDetail: translate('PLEASE_CHECK_YOUR_EMAIL'),
      buttonName: translate('OK'),
      // This page is left only by the modal's button, so the address is still there while the
      // message is read.
      onPressFirstButton: () => navigation.goBack(),
    });

  // Runs on both turns of the flag and acts on the one back to idle. The result is read from the
  // store at that moment, not from the values of an earlier render. An answer with neither an
  // error nor a status of true passes without a word.
  useChanged(resentConfirmationFetching, (isUnderWay) => {
    const { resentConfirmationError, resentConfirmationPayload } = currentState().account;
    if (isUnderWay) return;
    if (resentConfirmationError) tellFailure(resentConfirmationError);
    else if (resentConfirmationPayload?.status === true) tellSuccess();
  });
  // Also for the page that follows, which can ask for the mail again.
  useChanged(forgotPasswordFetching, (isUnderWay) => {
    // The order matters: an error is told first, then whatever lacks a status of true is dropped,
    // so the branches after that can rely on a mail having been accepted. The address goes along
    // trimmed, as it was sent.
    const { forgotPasswordError, forgotPasswordPayload } = currentState().account;
    if (isUnderWay) return;
    if (forgotPasswordError) tellFailure(forgotPasswordError);
    else if (forgotPasswordPayload?.status !== true) return;
    else if (isLoyalty) navigation.navigate('SendEmailSuccess', { email: email.trim() });
    else tellSuccess();
  });

  // Kept in state so that one gate lasts as long as the page; a gate made in each render would
  // lose what it holds between two presses. The work is handed over with the press, so it sees the
  // address of the current render and not that of the first.
  const [once] = useState(() => firstOfBurst(PAUSE, (run: () => void) => run()));
  const send = () =>
    once(() => {
      // Spaces alone count as nothing: they bring the notice and no request. With an address, the
      // notice of an earlier try is cleared before the new one starts.
      setError(email.trim() ? '' : translate('PLEASE_CHECK_YOUR_EMAIL'));
      if (email.trim()) dispatch(request({ email: email.trim() }));
    });

  // White on the loyalty picture, dark on the plain page.
  const ink = isLoyalty ? color.white : color.charcoal;
  return (
    <SignInFrame
      screenName="send-email"
      title={title}
      onBack={() => (isLoyalty ? navigation.navigate('EmailLogin') : navigation.goBack())}
      onClose={() => deepNavigate('MainLobby')}
      isBusy={resentConfirmationFetching || forgotPasswordFetching}
      isOnPicture={isLoyalty}
    >
      <AppText style={[styles.text, isLoyalty && styles.onPicture]}>{instruction}</AppText>
      <View style={formStyles.field}>
        <SignupTextInput
          value={email}
          onChangeText={setEmail}
          placeholderText={translate('EMAIL')}
          keyboardType="email-address"
          autoComplete="email"
          returnKeyType="send"
          onSubmitEditing={send}
          highlightColor={isLoyalty ? color.white : brandColor}
          textDefaultColor={ink}
          textInputColor={isLoyalty ? color.white : color.black}
          placeholderColor={color.borderGray}
        />
      </View>
      {error ? (
        <View role="alert" style={formStyles.notice}>
          <AppText noTranslate style={formStyles.error}>
            {error}
          </AppText>
        </View>
      ) : null}
      <WayIn
        label={button}
        face={brandColor}
        border={isLoyalty ? color.white50Percent : undefined}
        color={getPresetByKey(null, presets, 'app_brand_text_call_to_action', color.white)}
        isDimmed={isLoyalty && !email}
        onPress={send}
      />
      {(isLoyalty || !brandIsIlmarch()) && (
        <LinkLine
          question="DONT_HAVE"
          answer="CREATE_NEW_ACCOUNT"
          isOnPicture={isLoyalty}
          onPress={() => navigation.navigate('SignUp')}
        />
      )}
    </SignInFrame>
  );
}
