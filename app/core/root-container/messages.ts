/*
 * Two hooks that turn messages in the watched state into something the guest sees: a pop-up screen
 * or an alert.
 */
import { useEffect } from 'react';
import { metaInfoActions } from '#/core/meta-info-slice';
import { useAppDispatch } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { showAlert } from '#/platform/touch/alert';
import { openUnasked } from './open-unasked';
import type { WatchedState } from './watched-state';

/** A pop-up message stays in front until the guest has dealt with it; on a locked device it waits. */
export function usePopupMessage(watched: WatchedState) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const { accountToken, isStarted, lockDevice, popupMessagePayload } = watched;
    // An empty payload counts as no message.
    if (!isStarted || !accountToken || lockDevice || !Object.keys(popupMessagePayload ?? {}).length) return;
    // Keeps the idle clock from opening over the message. The effect follows every change of the
    // watched state, so the screen is asked for again each time while the payload is there.
    dispatch(metaInfoActions.isDisableDockClock(true));
    openUnasked('PopupMessage');
  }, [dispatch, watched]);
}

export function useChatError({ errorMessage }: WatchedState) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!errorMessage) return;
    // Emptying the message lets the same text raise an alert again later, since the effect only
    // runs when the text changes.
    const forget = () => dispatch(metaInfoActions.errorMessageOpenChat(''));
    showAlert(translate('SORRY'), errorMessage, [{ text: 'OK', onPress: forget }]);
  }, [dispatch, errorMessage]);
}
