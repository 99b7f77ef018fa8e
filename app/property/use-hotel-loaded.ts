import { useEffect, useRef } from 'react';
import { reasonOf } from '#/core/backend/failure-reason';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { useChanged } from '#/core/screen-hooks';
import { currentState, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { deepNavigate } from '#/navigation/navigation-service';
import type { Navigation } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';

export const openLobby = () => deepNavigate('MainScreen', { screen: 'MainLobby' });

/** The lobby takes the place of every screen that led to it, if there is a hotel to show. */
export function startAtLobby(navigation: Navigation) {
  if (currentState().property.info) navigation.reset({ index: 0, routes: [{ name: 'MainScreen' }] });
}

function tellWhy(error: string, onPress?: () => void) {
  const text = reasonOf(error);
  // It goes on in the middle of a sentence.
  const reason = text.charAt(0).toLowerCase() + text.slice(1);
  showAlert(translate('ERROR'), translate('PROPERTY_NOT_LOADED', { reason }), [{ text: translate('OK'), onPress }]);
}

/**
 * Leads on when the load of a hotel ends, whoever began it, and says so when it has failed. A screen that waits for
 * its own choice only says whether it does: a pull to refresh that ends is none.
 */
export function useHotelLoaded(leadOn: () => void, isAwaited?: boolean) {
  const fetching = useAppSelector(({ property }) =>
    isAwaited === undefined ? property.fetching : property.infoFetching,
  );
  const error = useAppSelector((state) => state.property.error);
  const before = useRef({ fetching, error });

  useEffect(() => {
    const { fetching: wasFetching, error: lastError } = before.current;
    before.current = { fetching, error };
    if (!wasFetching || fetching || isAwaited === false) return;
    leadOn();
    // An error from before this load says nothing about it.
    if (!error || error === lastError) return;
    tellWhy(error, openLobby);
  });
}

/** Says so when the hotel that was asked for didn't come, so that nobody takes the one before for it. */
export function useMissedHotel(isInFront: boolean) {
  const { infoFetching, error, action, info } = useAppSelector((state) => state.property);
  useChanged(Boolean(infoFetching), (isLoading) => {
    // While a room is paired, its hotel stays whatever else is asked for.
    if (isLoading || !isInFront || !error || isCurrentlyPaired()) return;
    if (String(action?.id) !== String(info?.id)) tellWhy(error);
  });
}
