import { useEffect, useRef } from 'react';
import { metaInfoActions } from '#/core/meta-info-slice';
import { currentState, getStore } from '#/core/state/store';
import { onAppStateChange } from '#/platform/app-life';
import { isBrowser } from '#/platform/device/device';
import { onNetworkChange } from '#/platform/device/network';
import type { WatchedState } from './watched-state';

/**
 * Seconds before each further attempt. A hotel's many phones must not storm a backend that comes up again; in a browser
 * somebody looks at the page and waits.
 */
const pausesFor = (inBrowser: boolean) => (inBrowser ? [2, 4, 8, 16, 30] : [120]);

/** Whoever else has asked meanwhile is not interrupted. */
function askForLaunchData() {
  if (!currentState().metaInfo.mobileLaunchFetching) getStore()?.dispatch(metaInfoActions.requestMobileLaunch());
}

const hasFailed = () => Boolean(currentState().metaInfo.mobileLaunchError);

/** Launch data that couldn't be had is asked for again: after a pause, and at once when the way there may be open. */
export function useLaunchRetry({ isStarted, mobileLaunchError, mobileLaunchFetching }: WatchedState) {
  const attempts = useRef(0);

  useEffect(() => {
    if (mobileLaunchFetching) return;
    if (!mobileLaunchError) {
      attempts.current = 0;
      return;
    }
    const pauses = pausesFor(isBrowser);
    const pause = pauses[attempts.current] ?? pauses.at(-1) ?? 0;
    attempts.current += 1;
    const timer = setTimeout(askForLaunchData, pause * 1000);
    return () => clearTimeout(timer);
  }, [mobileLaunchError, mobileLaunchFetching]);

  useEffect(() => {
    // Until then start-up itself asks for everything.
    if (!isStarted) return;
    const stopNetwork = onNetworkChange((isConnected, isInReach) => {
      getStore()?.dispatch(metaInfoActions.isInternetAvailable(isConnected));
      // Out of reach, the hotel is asked in vain: that says so on the screen, and keeps trying.
      if (!isInReach || hasFailed()) askForLaunchData();
    });
    const stopAppState = onAppStateChange((state) => {
      if (state === 'active' && hasFailed()) askForLaunchData();
    });
    return () => {
      stopNetwork();
      stopAppState();
    };
  }, [isStarted]);
}
