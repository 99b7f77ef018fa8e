/*
 * Takes the code that was sent to a phone, has it verified and opens the success page, or asks for
 * another code. Both requests report through the account state, each with its own busy flag and
 * error, and a ref remembers which of them this page is waiting for. Each button has its own gate
 * against double taps.
 */
import { useRef, useState } from 'react';
import { TextInput } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { openerOf, type PhoneOpener, PhonePage, showFailure, usePhoneTint, useSendOnce } from './PhonePage';
import { styles } from './PhonePage.styles';

export interface PhoneCodeParams extends PhoneOpener {
  phoneNumber?: string;
  countryNumber?: string | number;
}

/** Asks for the code that has arrived on the phone. */
export function OtpVerificationVerify({ navigation, route }: ScreenProps<'OtpVerificationVerify'>) {
  const { phoneNumber = '', countryNumber = '', ...opener } = route.params ?? {};
  // Built once for both requests, so that the code is checked against the same number it was sent
  // to.
  const phone = { phone: phoneNumber.replace(/\D/g, ''), phone_country_code: countryNumber };
  const [code, setCode] = useState('');
  const account = useAppSelector((state) => state.account);
  const { mobileOtpFetching: isSending, mobileOtpVerifyFetching: isVerifying } = account;
  // Undefined while this page waits for nothing. The end of a request that another page began is
  // then ignored, though it moves the same flags.
  const asked = useRef<'code' | 'answer'>(undefined);
  const tint = usePhoneTint(opener.useBrandPresets);
  // Two gates, so that asking for a new code does not hold up submitting one, or the other way
  // round.
  const verification = useSendOnce();
  const resending = useSendOnce();
  const dispatch = useAppDispatch();
  const label = translate('CODE_TXT').toUpperCase();

  // A code that was sent without an error changes nothing here, and the guest stays to type it.
  useChanged(Boolean(isSending), (isStillBusy) => {
    if (isStillBusy || asked.current !== 'code') return;
    asked.current = undefined;
    if (account.mobileOtpError) showFailure(account.mobileOtpError);
  });
  useChanged(Boolean(isVerifying), (isStillBusy) => {
    if (isStillBusy || asked.current !== 'answer') return;
    asked.current = undefined;
    // The error is looked at first. With neither an error nor a payload the page stays as it is.
    if (account.mobileOtpVerifyError) return showFailure(account.mobileOtpVerifyError);
    if (account.mobileOtpVerifyPayload) navigate('OtpVerificationSuccess', openerOf(opener));
  });

  const verify = () =>
    verification.once(() => {
      asked.current = 'answer';
      // Clears the last outcome first, so that a payload found when the request ends belongs to
      // this attempt.
      dispatch(accountActions.resetMobileOtpVerifyPayload());
      // The code goes out as typed, with no check of its length or digits, so a wrong one is found
      // out by the answer.
      dispatch(accountActions.requestMobileOtpVerify({ ...phone, phone_verification_code: code }));
    });
  const resend = () =>
    resending.once(() => {
      asked.current = 'code';
      dispatch(accountActions.resetMobileOtpVerifyPayload());
      dispatch(accountActions.requestMobileOtp(phone));
    });

  return (
    <PhonePage
      navigation={navigation}
      isBrand={opener.useBrandPresets}
      isBusy={isSending || isVerifying}
      foot={{ label: 'RESEND_CODE', onPress: resend }}
    >
      <AppText maxFontSizeMultiplier={2} style={styles.text}>
        NEED_CODE
      </AppText>
      {translate('NEED_CODE_2') ? (
        <AppText maxFontSizeMultiplier={2} style={styles.text}>
          NEED_CODE_2
        </AppText>
      ) : null}
      <TextInput
        value={code}
        onChangeText={(text) => {
          setCode(text);
          // A corrected code may be submitted at once. The gate for resending is left alone, so
          // typing does not allow a quicker second message.
          verification.renew();
        }}
        aria-label={label}
        placeholder={label}
        placeholderTextColor={color.placeholder}
        inputMode="numeric"
        autoComplete="one-time-code"
        autoCorrect={false}
        spellCheck={false}
        style={styles.code}
      />
      <AppButton preset="ROUNDED_BUTTON" label="SUBMIT" bgColor={tint} style={styles.button} onPress={verify} />
    </PhonePage>
  );
}
