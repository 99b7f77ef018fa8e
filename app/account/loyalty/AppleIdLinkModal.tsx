/*
 * Asks for the password of an existing account and signs in with it in the background, under the
 * provider that the guest came from. The address comes from the social login's payload in the
 * store, the password from the field. The outcome isn't returned to the caller: the screen watches
 * the store's fetching flag, tells of an error when the flag drops, and leaves moving on after a
 * success to the completed sign-in hook. A ref keeps apart the sign-ins begun here and those begun
 * elsewhere.
 */
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { TextInput, View } from 'react-native';
import type { LoginProvider } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { switchLevelPresets } from '#/core/levels';
import { fieldOf, getPresetByKey } from '#/core/presets';
import { isStaff } from '#/core/roles';
import { useChanged } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { goToScreenWithLogin } from '#/core/utils/account-routes';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { buttonStylePreset } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { Icon } from '#/widgets/icons/Icon';
import { ModalCard } from '#/widgets/ModalCard';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { landingScreen, screenAfterSignIn } from '../sign-in/after-sign-in';
import { useCompletedSignIn } from '../sign-in/sign-in-hooks';
import { styles } from './AppleIdLinkModal.styles';

const tell = (text: string) => showAlert(translate('SORRY'), text, [{ text: translate('OK') }], { cancelable: true });

/** The loyalty programme knows the address that Apple or Facebook has told: its password joins the two, once. */
export function AppleIdLinkModal({ navigation, route }: ScreenProps<'AppleIdLinkModal'>) {
  const dispatch = useAppDispatch();
  // The screen can be opened without params and then acts for Apple. The value picks the icon and
  // the wording, and goes along with the request.
  const provider = route.params?.provider ?? 'apple';
  const [password, setPassword] = useState('');
  // True from pressing the button until that sign-in ends. As a ref it can be read and cleared in
  // a later callback without another render.
  const isMine = useRef(false);

  const presets = useAppSelector(switchLevelPresets);
  const buttonStyle = useAppSelector(buttonStylePreset);
  // Shown as plain text and not editable, since the password has to fit this very address. A
  // payload without an email gives an empty string.
  const email = useAppSelector((state) => String(fieldOf(state.account.socialLoginPayload, 'email') ?? ''));
  // Kept apart from the other fetching flags because its change also triggers the check for errors
  // below; the flags in the next line only add to the busy layer.
  const isLinking = useAppSelector((state) => Boolean(state.account.backgroundLoginFetching));
  const isBusy = useAppSelector(({ account }) => Boolean(account.loginFetching || account.autoLoginFetching));
  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);

  // Staff who would land in the DrawerStack are taken to the MainLobby instead; all others go to
  // the landing screen. The choice is made inside the callback, so it rests on the roles and state
  // after the sign-in, not on those at render.
  useCompletedSignIn(navigation, ['email', 'apple', 'facebook'], () =>
    goToScreenWithLogin(isStaff() && screenAfterSignIn() === 'DrawerStack' ? 'MainLobby' : landingScreen()),
  );
  // Called when the flag goes up as well as when it goes down; only the way down of a sign-in
  // begun here counts. The mark is cleared first, so that a later background sign-in from
  // elsewhere raises no alert. The errors are read from the store at that moment, and whichever of
  // the three is set, the guest reads the same text.
  useChanged(isLinking, (isUnderWay) => {
    if (isUnderWay || !isMine.current) return;
    isMine.current = false;
    const { autoLoginError, backgroundLoginError, loginError } = currentState().account;
    if (autoLoginError || backgroundLoginError || loginError) tell('Invalid Password.');
  });

  function link() {
    // Stops before the mark is set, so an empty field neither sends a request nor leaves the
    // screen waiting for an answer. The keyboard's submit key and the button both come through
    // here.
    if (!password) return tell('Please enter your DEZ Discovery password.');
    // Has to come before the dispatch: if the flag rose and fell with the mark still unset, a
    // refusal would go untold.
    isMine.current = true;
    dispatch(accountActions.requestBackgroundLogin({ provider: provider as LoginProvider, email, password }));
  }

  const button = {
    preset: buttonStyle,
    resourceType: 'Brand',
    uppercase: true,
    size: '100%',
    bgColor: brandColor,
    textStyle: theme.title.medium,
  } as const;
  return (
    <ModalCard title={translate('DISCOVERY_LOG_IN')} isFirm>
      <StatusBarStyle screenName="sign-up" />
      <View style={styles.body}>
        <View style={styles.signs}>
          <Icon name={provider} size={48} color={color.black} />
          <Icon name="angle-right" size={32} color={brandColor} />
          <Image source={imageRegistry.discoveryIconHighRes} tintColor={color.black} style={styles.sign} />
        </View>
        <AppText preset="INSTRUCTION" style={styles.text}>
          DEZ_ACCOUNT_EXIST_1
        </AppText>
        <AppText noTranslate preset="INSTRUCTION" style={[styles.text, styles.address]}>
          {email}
        </AppText>
        <AppText preset="INSTRUCTION" style={styles.text}>
          {provider === 'facebook' ? 'DEZ_ACCOUNT_EXIST_2_FACEBOOK' : 'DEZ_ACCOUNT_EXIST_2'}
        </AppText>
        <AppText preset="INSTRUCTION" style={styles.text}>
          YOU_ONLY_NEED_THIS_ONCE
        </AppText>
        <TextInput
          value={password}
          onChangeText={setPassword}
          aria-label={translate('PASSWORD')}
          secureTextEntry
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="current-password"
          onSubmitEditing={link}
          style={styles.input}
        />
        <AppButton {...button} label="CONTINUE" onPress={link} />
        <AppButton {...button} label="CANCEL" onPress={() => navigation.goBack()} />
      </View>
      {(isLinking || isBusy) && (
        <BusyLayer
          color={getPresetByKey(null, presets, 'app_loading_icon_color', color.primary)}
          veil={color.blackOpacity20Percent}
        />
      )}
    </ModalCard>
  );
}
