import { useEffect } from 'react';
import { metaInfoActions } from '#/core/meta-info-slice';
import { useAppDispatch } from '#/core/state/store';
import { deepNavigate } from '#/navigation/navigation-service';
import { hideSplash } from '#/platform/app-life';
import { useTimeout } from './timers';
import type { WatchedState } from './watched-state';

/** The splash picture goes as soon as a screen is there to see, at the latest a moment after start-up. */
export function useSplash({ isStarted, isAlreadyMounted }: WatchedState) {
  const dispatch = useAppDispatch();
  useTimeout(isStarted, 2500, hideSplash);

  useEffect(() => {
    if (!isAlreadyMounted) return;
    hideSplash();
    dispatch(metaInfoActions.initialScreenMounted(false));
  }, [dispatch, isAlreadyMounted]);
}

/** An in-room tablet opens its hotel's lobby, after start-up and after each restart. */
export function useRoomLobby({ isStarted, isInRoom, restartAppFetching }: WatchedState) {
  const isReady = isStarted && isInRoom && !restartAppFetching;
  useEffect(() => {
    if (!isReady) return;
    deepNavigate('MainLobby');
    hideSplash();
  }, [isReady]);
}
