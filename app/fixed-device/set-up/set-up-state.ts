import { useEffect, useRef, useState } from 'react';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import type { Navigation } from '#/navigation/screen-props';
import { showFailure } from './set-up-failure';
import { type ChosenRoom, type RoomDevice, type SetUpFailure, setUpActions, type TabletRecord } from './set-up-slice';

/** What the backend calls this device; empty until it has been read. */
export function useDeviceId() {
  const [id, setId] = useState('');
  useEffect(() => {
    getDeviceUIDForCore().then(setId);
  }, []);
  return id;
}

/**
 * Follows an installer's sign-in up to what the backend knows of this tablet. Several screens offer it, and some lie on top
 * of each other: only the one in front goes on.
 */
export function useSetUpSignIn(
  { isFocused }: Pick<Navigation, 'isFocused'>,
  goOn: (tablet: TabletRecord) => void,
  tell: (failure: SetUpFailure) => void = showFailure,
) {
  const dispatch = useAppDispatch();
  const { mobileSignInPayload, mobileSyncPayload, mobileSyncFetching, mobileSyncError } = useAppSelector(
    ({ fixDevice }) => fixDevice,
  );
  useChanged(mobileSignInPayload, (account) => {
    if (account?.access_token && isFocused()) dispatch(setUpActions.mobileSyncRequest());
  });
  useChanged(mobileSyncPayload, (tablet) => {
    if (tablet && isFocused()) goOn(tablet);
  });
  useChanged(mobileSyncFetching, (isFetching) => {
    if (!isFetching && mobileSyncError && isFocused()) tell(mobileSyncError);
  });
}

/** Asks which devices stand in a room. Other steps ask as well: only the answer to this one's own question counts. */
export function useRoomDevices(goOn: (devices: RoomDevice[]) => void) {
  const dispatch = useAppDispatch();
  const isAsking = useRef(false);
  const { roomDevicesFetching, roomDevicesPayload, roomDevicesError } = useAppSelector(({ fixDevice }) => fixDevice);
  useChanged(roomDevicesFetching, (isFetching) => {
    if (isFetching || !isAsking.current) return;
    isAsking.current = false;
    if (roomDevicesError) showFailure(roomDevicesError);
    else goOn(roomDevicesPayload ?? []);
  });
  return {
    isAsking: roomDevicesFetching,
    ask(room: ChosenRoom) {
      isAsking.current = true;
      dispatch(setUpActions.roomDevicesRequest(room));
    },
  };
}
