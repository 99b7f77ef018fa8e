/*
 * Carries a confirmed request to the store and reacts to its outcome. confirm dispatches the
 * request and marks this card as sending; the fetching flags in the store show when the work is
 * over, and an effect then settles it. Settling leads to an alert for an error, a choice to retry
 * or leave when pictures failed, or the list of requests. A separate hook asks for the status of a
 * given room.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { accountActions } from '#/account/account-slice';
import { adviceFor } from '#/core/backend/failure-reason';
import type { RootState } from '#/core/state/root';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { openMyRequest } from '#/navigation/navigation-service';
import type { Navigation } from '#/navigation/screen-props';
import { forgetPicture } from '#/platform/pictures/picture-files';
import { showAlert } from '#/platform/touch/alert';
import { propertyActions } from '#/property/property-slice';
import { guestRequestActions } from '../guest-request-slice';
import { isMembership } from './fulfillment';
import type { HandOff } from './hand-off';

/** Lets the lobby come to the front first. */
const DELAY = 500;

/**
 * Pictures go out under flags of their own, so a request counts as finished only once all four are
 * down.
 */
const isUnderWay = ({ guestRequest: request }: RootState) =>
  Boolean(
    request.fulfillmentNodeExecuteFetching ||
      request.addPhotosFetching ||
      request.addPhotosLoadingFetching ||
      request.membershipFetching,
  );

/** Asks whether anybody is paired with the room that staff ask for. */
export function useRoomStatus(number: string) {
  const dispatch = useAppDispatch();
  // Room numbers are compared as text, so 101 matches '101'; an empty number matches no room, and
  // then no status is asked for.
  const id = useAppSelector(
    ({ property }) => property.roomNumbersPayload?.find((room) => number && String(room.number) === number)?.id,
  );
  useEffect(() => {
    if (id !== undefined) dispatch(propertyActions.requestRoomStatus(id));
  }, [dispatch, id]);
}

/** Sends what was confirmed, once, and tells how it went: the way on is the list of requests. */
export function useSending({ bodyText, dataImage, dataTitle, ...rest }: HandOff, navigation: Navigation) {
  const dispatch = useAppDispatch();
  const [isSending, setSending] = useState(false);
  const isBusy = useAppSelector(isUnderWay);

  function showRequests() {
    for (const { path, isKept } of currentState().guestRequest.arrived?.pictures ?? []) if (isKept) forgetPicture(path);
    dispatch(guestRequestActions.requestShown());
    navigation.navigate('MainLobby');
    dispatch(accountActions.requestMyHistory());
    setTimeout(() => openMyRequest(navigation), DELAY);
  }

  // Marking the card as sending again brings the outcome of the retry back through settle. A
  // single picture goes by one action, two or more by the other with the whole list.
  function sendAgain() {
    const { failedPhotos = [] } = currentState().guestRequest;
    const [first, ...others] = failedPhotos;
    if (!first) return;
    setSending(true);
    dispatch(
      others.length
        ? guestRequestActions.requestAddPhotosAsync(failedPhotos)
        : guestRequestActions.requestAddPhotos(first),
    );
  }

  // As an effect event this reads the latest hand-off and navigation without making them
  // dependencies, so a change in either does not settle anything by itself.
  const settle = useEffectEvent(() => {
    setSending(false);
    const { guestRequest } = currentState();
    const error = isMembership(rest.node) ? guestRequest.membershipError : guestRequest.fulfillmentNodeExecuteError;
    if (error) {
      showAlert(translate('SORRY'), adviceFor(new Error(error)));
    } else if (guestRequest.failedPhotos?.length) {
      // A picture that the hotel refuses each time must not hold its guest here.
      showAlert(translate('SORRY'), translate('PICTURES_NOT_SENT'), [
        { text: translate('CANCEL'), style: 'cancel', onPress: showRequests },
        { text: translate('RETRY').toUpperCase(), onPress: sendAgain },
      ]);
    } else {
      showRequests();
    }
  });
  // Relies on the dispatch raising a flag together with isSending; were the flags still down, this
  // would settle before the answer came.
  useEffect(() => {
    if (isSending && !isBusy) settle();
  }, [isSending, isBusy]);

  // What an earlier card has left under way is no longer this one's to wait for.
  useEffect(() => {
    if (isUnderWay(currentState())) dispatch(guestRequestActions.resetFetching());
  }, [dispatch]);

  // isBusy is reported only while this card itself is sending, so flags left up by an earlier card
  // do not show.
  return {
    isBusy: isSending && isBusy,
    confirm() {
      if (isSending) return;
      setSending(true);
      const request = { ...rest, body: bodyText, photos: dataImage, title: dataTitle };
      dispatch(
        isMembership(rest.node)
          ? guestRequestActions.requestMembership(request)
          : guestRequestActions.requestFulfillmentNodeExecute(request),
      );
    },
    close() {
      if (isBusy) dispatch(guestRequestActions.resetFetching());
      navigation.goBack();
    },
  };
}
