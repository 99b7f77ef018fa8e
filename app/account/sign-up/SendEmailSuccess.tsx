/*
 * Shows the address a reset mail went to, and offers to send it again or to return to the sign-in.
 * A second request goes through the same action as the first, and this page takes only its busy
 * flag from the store. Success and failure are handled by the page that opened this one, which has
 * to stay mounted beneath it.
 */
import { View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { AppText } from '#/widgets/AppText';
import { SignInFrame } from '../sign-in/SignInFrame';
import { styles } from './SignUpSuccess.styles';

/** Where to look for the mail that leads to a new password. The page beneath tells how a second one fares. */
export function SendEmailSuccess({ navigation, route }: ScreenProps<'SendEmailSuccess'>) {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector((state) => state.account.forgotPasswordFetching);
  // An empty address turns the link for a second mail into one that does nothing, since the press
  // checks it before dispatching.
  const email = route.params?.email ?? '';
  const textStyle = [styles.text, styles.onPicture];
  const linkStyle = [styles.link, styles.onPicture];
  return (
    <SignInFrame screenName="send-email" title="FORGOT_PASSWORD" isBusy={isBusy} isOnPicture>
      <View style={styles.paragraph}>
        <AppText style={textStyle}>PLEASE_CHECK</AppText>
        <AppText noTranslate style={[textStyle, styles.address, styles.onPicture]}>
          {email}
        </AppText>
        <AppText style={textStyle}>TO_RESET_PASSWORD</AppText>
      </View>
      <AppText style={textStyle}>CHECK_SPAM_IF_NOT_GET_EMAIL</AppText>
      <AppText style={textStyle}>OR_CLICK_LINK</AppText>
      <AppText style={linkStyle} onPress={() => email && dispatch(accountActions.requestForgotPassword({ email }))}>
        RESENT_EMAIL_TITLE
      </AppText>
      <AppText style={linkStyle} onPress={() => navigation.navigate('EmailLogin')}>
        BACK_TO_LOGIN
      </AppText>
    </SignInFrame>
  );
}
