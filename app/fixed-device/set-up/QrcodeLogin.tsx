/*
 * Signs the tablet in with the account from a scanned code. Each text from the scanner goes
 * through read, which ignores it, renews the wait or sends a sign-in request; goOn and tell are
 * handed to useSetUpSignIn for the outcome. A timer closes the screen when no usable code turns
 * up. The route's fromScreen decides both where closing leads and which screen follows the
 * sign-in.
 */
import { useEffect, useRef, useState } from 'react';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { ScannerPage } from '#/widgets/ScannerPage';
import { accountInCode } from './set-up-code';
import { showFailure } from './set-up-failure';
import { type SetUpFailure, setUpActions } from './set-up-slice';
import { useSetUpSignIn } from './set-up-state';

/** A guest who has come here by accident is led back. */
const CLOSES_AFTER = 30_000;

/** An installer holds a set-up code before the tablet. */
export function QrcodeLogin({ navigation, route }: ScreenProps<'QrcodeLogin'>) {
  const isFromAbout = route.params?.fromScreen === 'About';
  const dispatch = useAppDispatch();
  const { mobileSignInFetching, mobileSyncFetching, mobileSignInError } = useAppSelector(({ fixDevice }) => fixDevice);
  const isBusy = mobileSignInFetching || mobileSyncFetching;
  const [isResting, setResting] = useState(false);
  /** The code is still in view while the installer reads what is wrong with it. */
  const isTelling = useRef(false);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stopWaiting = () => clearTimeout(timer.current);
  // Starts the full wait anew. The old timer has to be cleared first, or it would still close the
  // screen at its own time.
  function waitForCode() {
    stopWaiting();
    const close = () => (isFromAbout ? navigate('About') : navigation.goBack());
    timer.current = setTimeout(close, CLOSES_AFTER);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    waitForCode();
    return stopWaiting;
  }, []);

  function tell(failure: SetUpFailure) {
    isTelling.current = true;
    showFailure(failure, () => {
      isTelling.current = false;
    });
  }

  function goOn() {
    setResting(true);
    if (isFromAbout) {
      navigation.navigate('FixDeviceManageDeviceRegistered', { fromAboutScreen: true, status: 'MANAGE' });
    } else {
      navigation.navigate('SetupDeviceRoom');
    }
  }

  useSetUpSignIn(navigation, goOn, tell);
  useChanged(mobileSignInError, (error) => {
    // The store's error is shared with the form for id and secret, so only the screen in front
    // raises an alert.
    if (error && navigation.isFocused()) tell(error);
  });

  function read(text: string) {
    if (isBusy || isTelling.current) return;
    const account = accountInCode(text);
    if (account === 'none') return waitForCode();
    if (!account) return;
    stopWaiting();
    dispatch(setUpActions.mobileSignInRequest(account));
  }

  return (
    <ScannerPage
      title="QR Code Log In"
      navigation={navigation}
      isBusy={isBusy}
      isResting={isResting}
      onWake={() => setResting(false)}
      onRead={read}
    />
  );
}
