import { useEffect } from 'react';
import { config } from '#/core/config';
import { metaInfoActions } from '#/core/meta-info-slice';
import { followHuaweiToken } from '#/core/push/push-handlers';
import { featureActions } from '#/core/state/feature-actions';
import { currentState, useAppDispatch } from '#/core/state/store';
import { leaveApp, onAppStateChange, onBackButton } from '#/platform/app-life';
import { onNetworkChange } from '#/platform/device/network';
import { lockToLandscape, lockToPortrait, unlockOrientations } from '#/platform/device/orientation';
import { getWindowSize, onWindowSizeChange } from '#/platform/device/screen';
import { voiceShortcuts } from '#/platform/kits/voice-shortcuts';
import { metrics } from '#/theme/metrics';
import type { WatchedState } from './watched-state';

const FIRST_SCREENS = ['main-lobby', 'landing-page'];

/** The last to listen is asked first: on an in-room tablet this comes before the navigation, elsewhere after it. */
export function useBackButton(watched: WatchedState) {
  useEffect(() => (watched.isInRoom ? onBackButton(() => true) : undefined), [watched]);

  useEffect(
    () =>
      onBackButton(() => {
        if (FIRST_SCREENS.includes(currentState().metaInfo.onScreenName ?? '')) leaveApp();
        return false;
      }),
    [],
  );
}

const AUTO_ROTATE = 'app_feature_landscape_mode_enable_auto_rotate';

/** A phone stands upright; a tablet turns freely where the hotel, else its brand, allows it, and lies down elsewhere. */
export function useOrientation({ brandPresets, isStarted, propertyPresets }: WatchedState) {
  const dispatch = useAppDispatch();
  const isTurning = (propertyPresets?.[AUTO_ROTATE] ?? brandPresets?.[AUTO_ROTATE]) === true;

  useEffect(() => {
    if (metrics.isTablet && (isTurning || !isStarted)) unlockOrientations();
    else if (metrics.isTablet) lockToLandscape();
    else if (isStarted) lockToPortrait();
  }, [isStarted, isTurning]);

  // Start-up restores what the last run saw, so the window is looked at once more after it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    const report = ({ width, height } = getWindowSize()) =>
      dispatch(metaInfoActions.setIsTabletLandscape({ isLandscape: metrics.isTablet && width > height }));
    report();
    return onWindowSizeChange(report);
  }, [dispatch, isStarted]);
}

/** The push worker sets its listeners up anew whenever they may have been lost. */
export function usePush() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const setUp = () => dispatch(featureActions.initPushNotification());
    setUp();
    const stops = [
      followHuaweiToken(),
      onAppStateChange((state) => state === 'active' && setUp()),
      onNetworkChange((isConnected) => isConnected && setUp()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [dispatch]);
}

export function useVoiceCommands(onVoiceCommand?: (phrase: string) => void) {
  useEffect(() => {
    if (!config.enableSiri || !onVoiceCommand) return;
    return voiceShortcuts.onActivity(({ userInfo }) => {
      if (userInfo?.commands) onVoiceCommand(userInfo.commands);
    });
  }, [onVoiceCommand]);
}
