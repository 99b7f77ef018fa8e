/*
 * Collects a PIN through PinField, sends it to the store and reacts to what the account state then
 * says. The last digit starts a short timer, after which send dispatches the request and empties
 * the field. A refusal returns as pincodeError, which shows the message and focuses the field, and
 * as a higher count, which swaps this page for PinCodeContact once it reaches MOST_REFUSALS. A
 * sign-in that succeeds leads on through useCompletedSignIn.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, type TextInput, View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { setFireBaseAnalytics } from '#/core/analytics';
import { getPresetByKey } from '#/core/presets';
import { useChanged, useReportMounted } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { deepReplace } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { useNativeDriver } from '#/platform/touch/motion';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { isSigningIn } from '../after-sign-in';
import { useCompletedSignIn } from '../sign-in-hooks';
import { RED, styles } from './PinCode.styles';
import { PinField } from './PinField';
import { PinFrame } from './PinFrame';
import { MOST_REFUSALS, PIN_LENGTH } from './pin-length';

/** Long enough to see that one has mistyped. */
const PAUSE = 500;

/**
 * Serves both as a selector and, called bare, as a look at the current state. Counts of 0, 1 and 2
 * leave the page open, 3 locks it, and a missing count reads as 0.
 */
const isLocked = ({ account } = currentState()) => (account.countPincode ?? 0) >= MOST_REFUSALS;

function useShake() {
  const [shift] = useState(() => new Animated.Value(0));
  // Four moves of 60 ms each, 240 ms in all; the last one goes to 0, so the cells end where they
  // began.
  const shake = () =>
    Animated.sequence(
      [12, -12, 8, 0].map((toValue) => Animated.timing(shift, { toValue, duration: 60, useNativeDriver })),
    ).start();
  return { shift, shake };
}

/** Staff sign in with six digits, which are sent as soon as they are all there. */
export function PinCodeLogin({ navigation }: ScreenProps<'PinCodeLogin'>) {
  const dispatch = useAppDispatch();
  const field = useRef<TextInput>(null);
  const [pin, setPin] = useState('');
  const typed = useRef(pin);
  // Renewed at each render, so that send reads the latest digits. The timer holds a send from the
  // render before the sixth digit arrived, whose own pin would still have five.
  typed.current = pin;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { shift, shake } = useShake();
  /** Whoever is signed in already has nothing to do here. */
  const [isTaken] = useState(() => Boolean(currentState().account.token));

  const presets = useAppSelector((state) => state.brand.presets);
  const { pincodeFetching, pincodeError } = useAppSelector((state) => state.account);
  const isBusy = useAppSelector(isSigningIn) || pincodeFetching;
  const background = getPresetByKey(null, presets, 'app_top_nav_bg_color', color.primary);
  const ink = getPresetByKey(null, presets, 'app_home_text_top_nav', '#4a4a4a');

  useReportMounted();
  // Somebody who was signed in before the page opened is sent back by the effect below; without
  // the check on isTaken this hook could open the lobby as well.
  useCompletedSignIn(navigation, ['pincode'], () => !isTaken && deepReplace('MainLobby'));

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the page opens
  useEffect(() => {
    setFireBaseAnalytics('PINCODE_LOGIN_SCREEN');
    // Otherwise the message from an earlier visit would still stand above the empty cells.
    dispatch(accountActions.clearErrorPincode());
    // The lock is looked at first. Its count lives in the store and outlasts this page, so opening
    // the page again brings no new tries.
    if (isLocked()) navigation.replace('PinCodeContact');
    else if (isTaken) {
      navigation.goBack();
      showAlert('Already paired');
    }
    // Whoever leaves during the pause takes the PIN along: it is not sent.
    return () => clearTimeout(timer.current);
  }, []);

  // The effect above sees only a lock that was there at the start; this catches the refusal that
  // brings it about while the page is open.
  useChanged(useAppSelector(isLocked), (isNow) => isNow && navigation.replace('PinCodeContact'));
  // The field lost its focus when the PIN was complete, so a refusal gives it back for the next
  // try.
  useChanged(pincodeError, (isWrong) => isWrong && field.current?.focus());

  function send() {
    // Digits may have been deleted during the pause; then the cells shake and nothing is sent.
    if (typed.current.length !== PIN_LENGTH) return shake();
    dispatch(accountActions.requestPincodeLogin({ provider: 'pincode', pinCode: typed.current }));
    setPin('');
  }

  function change(next: string) {
    dispatch(accountActions.clearErrorPincode());
    setPin(next);
    if (next.length !== PIN_LENGTH) return;
    field.current?.blur();
    // A PIN completed a second time within the pause starts it anew, so one request goes out and
    // not two.
    clearTimeout(timer.current);
    timer.current = setTimeout(send, PAUSE);
  }

  const getHelp = () => navigation.navigate('PinCodeContact');
  return (
    <>
      <PinFrame background={background} ink={ink} onClose={() => navigation.goBack()}>
        <AppText role={pincodeError ? 'alert' : undefined} noTranslate style={[styles.text, styles.wrong]} color={RED}>
          {pincodeError ? translate('WRONG_PIN') : ''}
        </AppText>
        <AppText noTranslate style={styles.text} color={ink}>
          {translate('ENTER_DIGIT_PIN', { digit: PIN_LENGTH })}
        </AppText>
        <PinField inputRef={field} pin={pin} ink={ink} isWrong={pincodeError} shift={shift} onChange={change} />
        <View style={styles.help}>
          <AppText style={[styles.text, styles.link]} color={ink} onPress={getHelp}>
            DONT_REMEMBER_YOUR_PIN
          </AppText>
          <Pressable role="button" style={[styles.button, { borderColor: ink }]} onPress={getHelp}>
            <AppText upperCase style={styles.buttonText} color={ink}>
              PIN_CHECK_HERE
            </AppText>
          </Pressable>
        </View>
      </PinFrame>
      {isBusy && (
        <BusyLayer
          color={getPresetByKey(null, presets, 'app_loading_icon_color', color.primary)}
          veil={color.blackOpacity40Percent}
        />
      )}
    </>
  );
}
