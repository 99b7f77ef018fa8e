import { useEffect, useState } from 'react';
import { metaInfoActions } from '#/core/meta-info-slice';
import { subscribeDevice } from '#/core/push/push-channels';
import { useChanged } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { randomNumber } from '#/core/utils/numbers';
import { presentDayBrightness } from '#/fixed-device/clock/day-brightness';
import { getNavigation } from '#/navigation/navigation-service';
import { isInFront } from '#/navigation/tree-state';
import { setScreenBrightness } from '#/platform/device/brightness';
import { platformName } from '#/platform/device/device';
import { onNetworkChange } from '#/platform/device/network';
import { openUnasked } from './open-unasked';
import { useInterval, useTimeout } from './timers';
import type { WatchedState } from './watched-state';

/** What the clock leaves behind is as bright as the room was: with the next guest, or none, that changes. */
export function useRoomLight({ isInRoom }: WatchedState) {
  const level = useAppSelector(presentDayBrightness);
  useChanged(level, () => {
    if (isInRoom && !currentState().metaInfo.dockClockShowed) setScreenBrightness(level);
  });
}

const STATUS_PERIOD = 600_000;

/** An in-room tablet reports to the hotel at once and then all the time, each at a second of its own. */
export function useStatusReports({ isStarted, isInRoom }: WatchedState) {
  const dispatch = useAppDispatch();
  const [period] = useState(() => STATUS_PERIOD + randomNumber(0, 60) * 1000);
  const isReporting = isStarted && isInRoom;

  useEffect(() => {
    if (isReporting) dispatch(metaInfoActions.fixedDeviceStatusRequest(''));
  }, [dispatch, isReporting]);

  // What the hotel had to say meanwhile is lost: somebody else may stay in the room by now.
  useEffect(() => {
    if (!isReporting) return;
    let wasInReach = true;
    return onNetworkChange((_, isInReach) => {
      if (isInReach && !wasInReach) dispatch(metaInfoActions.fixedDeviceStatusRequest(''));
      wasInReach = isInReach;
    });
  }, [dispatch, isReporting]);

  useInterval(isReporting, period, () => {
    dispatch(metaInfoActions.fixedDeviceStatusRequest(''));
    dispatch(metaInfoActions.checkDeviceDataRequest());
    if (platformName === 'ios') subscribeDevice();
  });
}

/** Only whoever types the passcode that ends it stays in front of it. */
function openLockScreen() {
  if (!isInFront('UnlockModal', getNavigation()?.getRootState())) openUnasked('LocateDevice');
}

/** Whatever happens on a locked device, its lock screen comes back to the front. */
export function useLockScreen(watched: WatchedState) {
  const { isStarted, isInRoom, lockDevice } = watched;

  useEffect(() => {
    if (watched.isStarted && watched.lockDevice) openLockScreen();
  }, [watched]);

  useInterval(isStarted && isInRoom && lockDevice, 30_000, () => {
    if (!currentState().metaInfo.appLocked) openLockScreen();
  });
}

/** A restart that hangs must not keep the tablet on its waiting screen. */
export function useRestartWatchdog({ restartAppFetching }: WatchedState) {
  const dispatch = useAppDispatch();
  useTimeout(restartAppFetching, 120_000, () => dispatch(metaInfoActions.restartAppReset()));
}
