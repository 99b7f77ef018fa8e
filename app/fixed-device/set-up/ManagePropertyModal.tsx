/*
 * Takes the hotel's id and secret in two fields and sends them as a sign-in request. The store
 * answers with flags and an error: while the sign-in or the sync runs, a busy layer covers the
 * card, and an error becomes a line of text below the fields. useSetUpSignIn is handed the way on
 * to the managing screen. Taps on the title count towards opening the scanner, which is told that
 * it was reached from About.
 */
import { useRef, useState } from 'react';
import { KeyboardAvoidingView, type TextInput, View } from 'react-native';
import { getPresetByKey } from '#/core/presets';
import { useChanged, useTenTaps } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { SignupTextInput } from '#/widgets/fields/SignupTextInput';
import { ModalCard } from '#/widgets/ModalCard';
import { styles } from './ManagePropertyModal.styles';
import { textOfFailure } from './set-up-failure';
import { setUpActions } from './set-up-slice';
import { useSetUpSignIn } from './set-up-state';

/** The hotel's own words would tell of e-mail and password, which nobody has typed here. */
function reasonFor(error: unknown) {
  // textOfFailure turns the error into a string first, so the two are equal only where a string
  // came back unchanged; that one gives way to the general text. An Error object never equals its
  // text, so its text is shown.
  const text = textOfFailure(error);
  return text === error ? translate('PAIRING_EMPTY_ERROR') : text;
}

/** On a tablet that has its room: whoever knows the hotel's id and secret may give it another one. */
export function ManagePropertyModal({ navigation }: ScreenProps<'ManagePropertyModal'>) {
  const dispatch = useAppDispatch();
  const { mobileSignInFetching, mobileSyncFetching, mobileSignInError } = useAppSelector(({ fixDevice }) => fixDevice);
  const busyColor = useAppSelector(({ property }) =>
    getPresetByKey(property.presets, null, 'app_loading_icon_color', color.primary),
  );
  // These two hold the hotel's id and secret; they bear the names that the sign-in request has for
  // them.
  const [email, setId] = useState('');
  const [password, setSecret] = useState('');
  const [reason, setReason] = useState('');
  const secretField = useRef<TextInput>(null);
  const countTap = useTenTaps(() => navigate('QrcodeLogin', { fromScreen: 'About' }));

  useSetUpSignIn(navigation, () => {
    navigation.navigate('FixDeviceManageDeviceRegistered', { fromAboutScreen: true, status: 'MANAGE' });
  });
  // A new request clears the error in the store, which empties the line while the next attempt
  // runs.
  useChanged(mobileSignInError, (error) => setReason(error ? reasonFor(error) : ''));

  const signIn = () => dispatch(setUpActions.mobileSignInRequest({ email, password }));
  // An id or a secret must be sent as it is typed, so the keyboard may not capitalise its first
  // letter.
  const field = { highlightColor: color.primary, placeholderColor: color.charcoal, autoCapitalize: 'none' } as const;

  return (
    <KeyboardAvoidingView style={styles.screen} behavior="padding">
      <ModalCard isFirm title={translate('LOG_IN')} onTitlePress={countTap} onClose={() => navigation.goBack()}>
        <View style={styles.content}>
          <SignupTextInput
            {...field}
            value={email}
            onChangeText={setId}
            placeholderText={translate('PROPERTY_ID')}
            returnKeyType="next"
            onSubmitEditing={() => secretField.current?.focus()}
          />
          <SignupTextInput
            {...field}
            inputRef={secretField}
            value={password}
            onChangeText={setSecret}
            placeholderText={translate('PROPERTY_SECRET')}
            password
            returnKeyType="go"
            onSubmitEditing={signIn}
          />
          <AppText noTranslate role="alert" style={styles.error}>
            {reason}
          </AppText>
        </View>
        <AppButton preset="FULL_WIDTH_BUTTON" label="CONFIRM" uppercase bgColor={color.primary} onPress={signIn} />
        {(mobileSignInFetching || mobileSyncFetching) && <BusyLayer color={busyColor} veil={color.white75Percent} />}
      </ModalCard>
    </KeyboardAvoidingView>
  );
}
