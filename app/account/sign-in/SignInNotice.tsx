/*
 * Shows a sign-in error as an alert and, for the error about an unconfirmed address, offers to
 * send the confirmation mail again. The request's progress and result live in the account state,
 * while the component remembers only which address it asked for.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { AppText } from '#/widgets/AppText';
import { styles } from './EmailLogin.styles';

/** Says what went wrong; somebody who hasn't confirmed their address gets the mail again from here. */
export function SignInNotice({ error, email }: { error: string; email: string }) {
  const dispatch = useAppDispatch();
  const { resentConfirmationFetching, resentConfirmationPayload, resentConfirmationError } = useAppSelector(
    (state) => state.account,
  );
  const [askedFor, setAskedFor] = useState('');
  if (!error) return null;

  // Compares translated texts, so it holds only if error was written with the same translation in
  // the same language.
  const isUnconfirmed = error === translate('NON_VERIFIED_USER_LOGIN_ERROR');
  const isAnswered = askedFor === email && !resentConfirmationFetching;
  // While the request runs or after it has failed this is falsy, which keeps the button in place
  // for another try.
  const isSent = isAnswered && !resentConfirmationError && resentConfirmationPayload?.status;

  function sendAgain() {
    setAskedFor(email);
    dispatch(accountActions.requestResentConfirmation({ email }));
  }

  return (
    <View role="alert" style={styles.notice}>
      <AppText noTranslate style={styles.error}>
        {error}
      </AppText>
      {isUnconfirmed && isSent && <AppText style={styles.good}>RESENT_EMAIL</AppText>}
      {isUnconfirmed && isAnswered && resentConfirmationError && (
        <AppText noTranslate style={styles.error}>
          {resentConfirmationError}
        </AppText>
      )}
      {isUnconfirmed && !isSent && (
        <AppText role="button" style={styles.action} onPress={sendAgain}>
          RESEND_EMAIL
        </AppText>
      )}
    </View>
  );
}
