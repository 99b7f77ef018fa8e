import { useEffect } from 'react';
import { isFixedDevice } from '#/core/meta-info-slice';
import { signedInStatus } from '#/core/roles';
import { currentState, useAppSelector } from '#/core/state/store';
import type { Navigation } from '#/navigation/screen-props';
import { followBattery } from '#/platform/device/battery';
import { keepAwake } from '#/platform/device/keep-awake';

const DELAY = 300;

/** On its charger an in-room tablet stays awake; when it is put there, it becomes a clock. */
export function useClockOnCharger(navigation: Navigation) {
  const isInUse = useAppSelector((state) => isFixedDevice(state) && signedInStatus(state));
  useEffect(() => {
    if (!isInUse) return;
    let wasPlugged: boolean | undefined;
    // Every percent is told of: only the charger matters here.
    const stop = followBattery(({ isPlugged }) => {
      if (isPlugged === wasPlugged) return;
      const isPutThere = isPlugged && wasPlugged === false;
      wasPlugged = isPlugged;
      keepAwake(isPlugged);
      const { lockDevice, disableDockClock } = currentState().metaInfo;
      if (isPutThere && !lockDevice && !disableDockClock) setTimeout(() => navigation.navigate('DockClock'), DELAY);
    });
    return () => {
      stop();
      keepAwake(false);
    };
  }, [isInUse, navigation]);
}
