/*
 * Shows a new guest where the confirmation mail went, and asks the backend for a sign-in when they
 * press the link or bring the app back to the foreground. The request's end is noticed by its flag
 * falling in the store: a welcome guest is led on through a search for nearby properties, anybody
 * else gets an alert. The end of an automatic room pairing can lead on in the same way.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { isLoyaltySignIn } from '#/core/presets';
import { useChanged, useReportMounted } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { getSignUpSuccessScreen } from '#/core/utils/account-routes';
import { translate } from '#/i18n/translate';
import { membershipActions } from '#/loyalty/membership-slice';
import { deepReplace } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { AppText } from '#/widgets/AppText';
import { TaActivityIndicator } from '#/widgets/TaActivityIndicator';
import { SignInFrame } from '../sign-in/SignInFrame';
import { isWelcome, useSearchNearby, useWayBack } from '../sign-in/sign-in-hooks';
import { styles } from './SignUpSuccess.styles';

/**
 * Names the store may hold for this page; a return to the foreground asks for a sign-in only under
 * one of them.
 */
const SCREENS = ['sign-up', 'sign-up-success'];

/** Waits for a new guest to confirm their address. The backend tells by letting them in. */
export function SignUpSuccess({ navigation }: ScreenProps<'SignUpSuccess'>) {
  const dispatch = useAppDispatch();
  const { info, autoLoginFetching } = useAppSelector((state) => state.account);
  const { pairingFetching, autoPairingFetching } = useAppSelector((state) => state.pairingRoom);
  const isSearching = useAppSelector((state) => state.property.nearestPropertiesFetching);
  const appState = useAppSelector((state) => state.appState.appState);
  const isLoyalty = useAppSelector(isLoyaltySignIn);
  // Any of these four holds back another sign-in request and shows the indicator below.
  const isBusy = Boolean(autoLoginFetching || pairingFetching || autoPairingFetching || isSearching);
  const letIn = useSearchNearby(() => deepReplace(getSignUpSuccessScreen()));

  useReportMounted();
  useEffect(() => {
    // From here a member who owes the fee is led to it first.
    dispatch(membershipActions.isMembershipPaymentFirstTimeOpen(false));
    // Read from the store and not from `info`, so the effect needn't depend on it and doesn't ask
    // again whenever the account changes.
    if (currentState().account.info) dispatch(accountActions.autoVerifiedEmailCheckRequest());
  }, [dispatch]);

  // Does nothing without an account record or while a request is under way. The outcome arrives in
  // the `autoLoginFetching` handler below.
  const tryToSignIn = () => info && !isBusy && dispatch(accountActions.requestAutoLogin());

  useChanged(autoLoginFetching, (isUnderWay) => {
    if (isUnderWay) return;
    const { autoLoginError } = currentState().account;
    // Comes before the focus test, so success leads on even when another page covers this one,
    // while a failure is told only to somebody looking at it.
    if (isWelcome()) return letIn();
    if (!navigation.isFocused()) return;
    // Without a network nobody knows whether the address is confirmed.
    const isOffline = autoLoginError === translate('PLEASE_CHECK_YOUR_INTERNET');
    // Offline, the title is SORRY and the text is the error itself. Any other error, or none at
    // all, gives OOPS and the hint that the address isn't verified.
    showAlert(
      isOffline ? translate('SORRY') : translate('OOPS'),
      isOffline ? autoLoginError : translate('YOU_HAVE_NOT_VERIFIED'),
      [{ text: translate('OK') }],
    );
  });
  // The app also looks for a room when it starts.
  useChanged(autoPairingFetching, (isUnderWay) => !isUnderWay && isWelcome() && letIn());
  // Somebody who left to open the mail and returns is tried at once, without pressing the link.
  useChanged(appState, (now) => {
    if (now === 'active' && SCREENS.includes(currentState().metaInfo.onScreenName ?? '')) tryToSignIn();
  });

  // White stands last so that it overrides the text colour; without loyalty the entry is `false`,
  // which React Native skips.
  const textStyle = [styles.text, isLoyalty && styles.onPicture];
  const linkStyle = [styles.link, isLoyalty && styles.onPicture];
  return (
    <SignInFrame
      screenName="sign-up-success"
      title="ACCOUNT_VERIFICATION"
      // A mistyped address never gets the mail.
      onBack={useWayBack(navigation)}
      isBusy={false}
      isOnPicture={isLoyalty}
    >
      <View style={styles.paragraph}>
        <AppText style={textStyle}>PLEASE_CHECK</AppText>
        <AppText noTranslate style={[textStyle, styles.address]}>
          {info?.email ?? ''}
        </AppText>
        <AppText noTranslate style={textStyle}>
          {translate('FOR_VERIFICATION_INSTRUCTION').trim()}
        </AppText>
      </View>
      <AppText style={textStyle}>CHECK_SPAM_IF_NOT_GET_EMAIL</AppText>
      <View style={styles.paragraph}>
        <AppText style={textStyle}>ONCE_VERIFIED</AppText>
        <AppText style={linkStyle} onPress={tryToSignIn}>
          IF_VERIFIED_EMAIL_CLICK_HERE
        </AppText>
      </View>
      {isLoyalty && (
        <View style={styles.paragraph}>
          <AppText style={textStyle}>DID_NOT_GET_THE_EMAIL</AppText>
          <AppText
            style={linkStyle}
            onPress={() => dispatch(accountActions.requestResentConfirmation({ email: info?.email ?? '' }))}
          >
            RESEND_EMAIL
          </AppText>
        </View>
      )}
      <View style={styles.busy}>
        <TaActivityIndicator show={isBusy} />
      </View>
    </SignInFrame>
  );
}
