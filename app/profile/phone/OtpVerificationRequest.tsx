/*
 * Takes a phone number, asks for a code to be sent to it and moves on to the code page when that
 * has worked. The dispatch returns no outcome: it arrives in the account state, and the busy flag
 * falling back to false is the sign to read the error there. The press goes through a gate that is
 * renewed whenever the number changes.
 */
import { useEffect, useRef, useState } from 'react';
import { accountActions } from '#/account/account-slice';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { PhoneNumberInput } from '#/widgets/countries/PhoneNumberInput';
import { openerOf, type PhoneOpener, PhonePage, showFailure, usePhoneTint, useSendOnce } from './PhonePage';
import { styles } from './PhonePage.styles';

export interface PhoneNumberParams extends PhoneOpener {
  phoneNumber?: string;
  /** Without its plus. */
  phoneCountryCode?: string;
}

/** "0612 345-678" is dialled as "612345678" after a country's code. */
const dialled = (number: string) => number.replace(/\D/g, '').replace(/^0+/, '');

/** Asks for a phone number, and has a code sent there. */
export function OtpVerificationRequest({ navigation, route }: ScreenProps<'OtpVerificationRequest'>) {
  const { phoneNumber = '', phoneCountryCode = '', ...opener } = route.params ?? {};
  const [number, setNumber] = useState(phoneNumber);
  // Text when it came with the route, a number when it was picked with its plus: "+31" becomes 31.
  const [countryNumber, setCountryNumber] = useState<string | number>(phoneCountryCode);
  const { mobileOtpFetching: isBusy, mobileOtpError: error } = useAppSelector(({ account }) => account);
  // Up while a request of this page is under way. The code page sends through the same busy flag,
  // and the end of its request must not navigate from here.
  const isMine = useRef(false);
  /** The last number that a code went to. */
  const reached = useRef('');
  const tint = usePhoneTint(opener.useBrandPresets);
  const { once, renew } = useSendOnce();
  const dispatch = useAppDispatch();

  // Done on opening and again before each request, because the code page moves on when it finds a
  // verify payload in the state.
  useEffect(() => {
    dispatch(accountActions.resetMobileOtpVerifyPayload());
  }, [dispatch]);

  useChanged(Boolean(isBusy), (isStillBusy) => {
    if (isStillBusy || !isMine.current) return;
    isMine.current = false;
    // Compared in its dialled form, so "06 55-44 33 22" and "655443322" under 31 are both "31
    // 655443322" and count as the same number.
    const phone = `${countryNumber} ${dialled(number)}`;
    // Whoever comes back and goes on again at once gets no second code, but the first one counts.
    const hasCode = error === translate('TOO_MANY_REQUEST') && phone === reached.current;
    // A refusal for asking too soon still stops any number but the last one reached, since no code
    // went there.
    if (error && !hasCode) return showFailure(error);
    reached.current = phone;
    navigate('OtpVerificationVerify', { phoneNumber: dialled(number), countryNumber, ...openerOf(opener) });
  });

  const send = () =>
    once(() => {
      // Set before the dispatch, so that it is already up when the busy flag falls.
      isMine.current = true;
      dispatch(accountActions.resetMobileOtpVerifyPayload());
      dispatch(accountActions.requestMobileOtp({ phone: dialled(number), phone_country_code: countryNumber }));
    });

  return (
    <PhonePage navigation={navigation} isBrand={opener.useBrandPresets} isBusy={isBusy}>
      <AppText maxFontSizeMultiplier={2} style={styles.text}>
        NEED_PHONE_NUMBER
      </AppText>
      <PhoneNumberInput
        data={{ input_name: 'phone' }}
        phoneNumber={phoneNumber}
        countryNumber={phoneCountryCode}
        callBack={({ phone_number, country_code }) => {
          setNumber(phone_number);
          // One that was chosen just now comes with its plus.
          setCountryNumber(String(country_code).startsWith('+') ? Number(country_code) : country_code);
          renew();
        }}
      />
      <AppButton preset="ROUNDED_BUTTON" label="SUBMIT" bgColor={tint} style={styles.button} onPress={send} />
    </PhonePage>
  );
}
