import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { accountActions } from '#/account/account-slice';
import { dezAuthentication } from '#/core/presets';
import { useChanged } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { replace } from '#/navigation/navigation-service';
import type { Navigation } from '#/navigation/screen-props';
import { type AlertButton, showAlert } from '#/platform/touch/alert';
import { type AccountForm, requestOf } from './account-form';
import { checkForm } from './check-form';

/** A second press in this time belongs to the first. */
const PAUSE = 500;
/** Lost on the way, or not to be read. */
const UNANSWERED = ['PLEASE_CHECK_YOUR_INTERNET', 'SOMETHING_WRONG'] as const;
/** A member whose address is confirmed already is signed in at once; who waits longer reads what else there is to do. */
const LONGEST_WAIT = 10_000;

/** Sends the form, and leads on when that has worked. */
export function useSubmission(form: AccountForm, navigation: Navigation) {
  const dispatch = useAppDispatch();
  const { signUpFetching, updateProfileFetching } = useAppSelector((state) => state.account);
  const isPairing = useAppSelector((state) => state.pairingRoom.autoPairingFetching);
  const [isSigningIn, setSigningIn] = useState(false);
  const [termsError, setTermsError] = useState('');
  /** Another screen may save the same profile. */
  const isMine = useRef(false);
  const mayHaveAccount = useRef(false);
  const pressedAt = useRef(0);

  function alert(text: string, more: AlertButton[] = []) {
    // Answered: the next press is another one.
    pressedAt.current = 0;
    showAlert(translate('SORRY'), text, [...more, { text: translate('OK') }]);
  }

  /** Without an answer nobody knows whether there is an account now. If there is, its owner can sign in. */
  function tellFailure(reason: string) {
    const isUnanswered = UNANSWERED.some((key) => reason === translate(key));
    const signIn = { text: translate('LOG_IN_NOW'), onPress: () => navigation.navigate('EmailLogin') };
    alert(reason, mayHaveAccount.current && !isUnanswered ? [signIn] : []);
    mayHaveAccount.current ||= isUnanswered;
  }

  const goOn = () => navigation.isFocused() && navigation.navigate('SignUpSuccess');

  useChanged(signUpFetching, (isUnderWay) => {
    if (isUnderWay || !isMine.current) return;
    isMine.current = false;
    const { info, signUpError } = currentState().account;
    if (signUpError) return tellFailure(signUpError);
    if (!info) return;
    // Who comes back from the next page and sends the form again has one.
    mayHaveAccount.current = true;
    if (!(info.user_token && info.email_verified && dezAuthentication())) return goOn();
    setSigningIn(true);
    dispatch(accountActions.autoVerifiedEmailCheckRequest());
  });

  useChanged(updateProfileFetching, (isUnderWay) => {
    if (isUnderWay || !isMine.current) return;
    isMine.current = false;
    const { info, updateProfileError } = currentState().account;
    if (info && !updateProfileError) navigation.goBack();
  });

  useChanged(isPairing, (isUnderWay) => {
    if (isUnderWay || !isSigningIn) return;
    setSigningIn(false);
    replace('DrawerStack');
  });
  const giveUp = useEffectEvent(() => {
    setSigningIn(false);
    goOn();
  });
  useEffect(() => {
    if (!isSigningIn) return;
    const timer = setTimeout(giveUp, LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [isSigningIn]);

  function submit(hasAgreed: boolean) {
    const fault = checkForm(form, hasAgreed);
    if (fault?.isOfTerms) {
      pressedAt.current = 0;
      return setTermsError(fault.text);
    }
    if (fault) return alert(fault.text);
    isMine.current = true;
    const request = requestOf(form);
    dispatch(
      form.isEditing
        ? accountActions.requestUpdateProfile({ ...request, provider: 'email' })
        : accountActions.requestSignUp(request),
    );
  }
  function submitOnce(hasAgreed: boolean) {
    if (Date.now() - pressedAt.current < PAUSE) return;
    pressedAt.current = Date.now();
    submit(hasAgreed);
  }

  return {
    isBusy: Boolean(signUpFetching || updateProfileFetching || isSigningIn),
    termsError,
    forgetTermsError: () => setTermsError(''),
    submit: submitOnce,
  };
}
