/*
 * Serves the setting up of in-room tablets: one hook follows an installer's sign-in to the fitting
 * screen, the other opens a hidden entrance after ten taps.
 */
import { useEffect, useRef } from 'react';
import { neighbourActions } from '#/account/session/neighbour-actions';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { navigate } from '#/navigation/navigation-service';

/** Somebody has signed in to set up an in-room tablet: is it registered already? */
export function useSetUpAccount() {
  const dispatch = useAppDispatch();
  // The two watchers form a chain: a token starts the sync, and the sync's answer chooses the
  // screen. A device that already has a room is managed, one without gets a room first.
  useChanged(
    useAppSelector(({ fixDevice }) => fixDevice.mobileSignInPayload),
    (account) => account?.access_token && dispatch(neighbourActions.mobileSyncRequest()),
  );
  useChanged(
    useAppSelector(({ fixDevice }) => fixDevice.mobileSyncPayload),
    (device) => {
      if (!device) return;
      if (device.room_information?.room_id) {
        navigate('FixDeviceManageDevice', { fromAboutScreen: true, fromScreen: 'About' });
      } else {
        navigate('SetupDeviceRoom', { fromAboutScreen: false, fromScreen: 'EmailLogin' });
      }
    },
  );
}

const TAPS = 10;
const PAUSE = 1000;

/** For installers: ten quick taps on a place where guests find nothing. */
export function useTenTaps(open: () => void) {
  const taps = useRef(0);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  return () => {
    clearTimeout(pause.current);
    // The tenth tap turns 9 into 0, which both opens and starts the count afresh. A pause of a
    // second also returns it to 0, and each tap puts that pause off.
    taps.current = (taps.current + 1) % TAPS;
    if (taps.current === 0) open();
    pause.current = setTimeout(() => {
      taps.current = 0;
    }, PAUSE);
  };
}
