import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { accountActions } from '#/account/account-slice';
import { accountRoutes } from '#/account/routes';
import { isSkipAuthenticationFlow } from '#/core/levels';
import { isFixedDevice } from '#/core/meta-info-slice';
import { isStaff, signedInStatus } from '#/core/roles';
import { useChanged, useReportMounted } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { membershipActions } from '#/loyalty/membership-slice';
import { getNavigation, navigate, replace } from '#/navigation/navigation-service';
import { isInFront } from '#/navigation/tree-state';
import { locationActions } from '#/property/location-slice';

/** Asks for what the profile shows, and again for the person's record whenever the screen comes to the front. */
export function useProfileRequests(isMember: boolean) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(signedInStatus);
  const gpsPermission = useAppSelector(({ location }) => location.gpsPermission);

  useEffect(() => {
    // Staff's own orders and a member's are held in the same place.
    if (isMember) dispatch(accountActions.clearUserHistories());
    return () => {
      dispatch(membershipActions.resetMembershipFetching());
      if (!isMember) return;
      dispatch(accountActions.clearUserHistories());
      // This also ends the question for the member's, should its answer still be on the way.
      if (signedInStatus()) dispatch(accountActions.requestUserHistories(1));
    };
  }, [dispatch, isMember]);

  useEffect(() => {
    if (!isSignedIn) return;
    dispatch(accountActions.requestUserHistories(1));
    dispatch(accountActions.currentLocationRequest());
    dispatch(accountActions.requestPairedGuest());
  }, [dispatch, isSignedIn]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a permission given meanwhile tells where the device is
  useEffect(() => {
    if (isSignedIn) dispatch(locationActions.requestGpsLocation());
  }, [dispatch, isSignedIn, gpsPermission]);

  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) dispatch(accountActions.requestUserProfile(false));
    }, [dispatch, isSignedIn]),
  );
  useReportMounted();
}

/** Whoever hasn't confirmed their address finishes signing in first. */
export function useVerifiedOnly(isMember: boolean) {
  const mustSignIn = useAppSelector(
    (state) => state.account.info && !state.account.info.email_verified && !isFixedDevice(state),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the screen opens
  useEffect(() => {
    if (mustSignIn && !isMember) navigate('Auth');
  }, []);
}

/** Whoever signs out, wherever they asked for it, leaves every screen behind. */
export function useSignedOut() {
  const isSignedIn = useAppSelector(signedInStatus);
  const isStaffHere = useAppSelector(isStaff);
  const wasStaff = useRef(isStaffHere);
  useEffect(() => {
    if (isSignedIn) wasStaff.current = isStaffHere;
  }, [isSignedIn, isStaffHere]);

  useEffect(() => {
    accountRoutes.LandingPage.preload();
    accountRoutes.LoginOptions.preload();
  }, []);

  useChanged(isSignedIn, () => {
    // Somebody who has come to sign in anew is where they want to be.
    if (isSignedIn || isInFront('Auth', getNavigation()?.getRootState())) return;
    // The tablet of a room waits for the next guest.
    if (isFixedDevice()) return navigate('MainLobby');
    const goesStraightIn = wasStaff.current || isSkipAuthenticationFlow();
    replace('Auth', goesStraightIn ? { screen: 'LoginOptions' } : {});
  });
}
