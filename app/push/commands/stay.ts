/*
 * Keeps the app in step with the room a guest is given or leaves. Plain handlers ask for pairing
 * or unpairing, each unless one is already under way. `followPairing` is a generator because
 * entering a room means waiting for the outcome, and maybe trying again. The commands are split in
 * two tables, one for every device and one for phones.
 */
import { delay, put, race, take } from 'typed-redux-saga';
import { config } from '#/core/config';
import { isFixedDevice } from '#/core/meta-info-slice';
import type { PushRequest } from '#/core/push/push-data';
import { currentState } from '#/core/state/store';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { deepNavigate, deepReplace, navigate } from '#/navigation/navigation-service';
import { spaActions } from '#/spa/spa-slice';
import { type Commands, send } from './command';

/**
 * In milliseconds, as `delay` takes it: three seconds.
 */
const RETRY_AFTER = 3000;

function findRoom() {
  if (!currentState().pairingRoom.pairingFetching) send(pairingActions.autoPairRequest());
}

function leaveRoom() {
  if (!currentState().pairingRoom.unpairingFetching) send(pairingActions.unpairRoomRequest());
}

/** The backend may need a moment until it knows what it has just told. */
function* enterRoom() {
  deepNavigate('MainLobby');
  send(pairingActions.autoPairRequest());
  const { failure } = yield* race({
    success: take(pairingActions.autoPairSuccess.type),
    failure: take(pairingActions.pairToRoomFailure.type),
    timeout: delay(config.apiRequestTimeout),
  });
  // The first of the three to happen ends the race, so after a success or a timeout `failure` is
  // undefined and nothing is repeated. A failure leads to one more attempt, whose outcome isn't
  // awaited.
  if (!failure) return;
  yield* delay(RETRY_AFTER);
  yield* put(pairingActions.autoPairRequest());
}

/**
 * The screen of the mobile key is left whatever the status says, on a fixed device too; the rest
 * is for other devices.
 */
function* followPairing({ data }: PushRequest) {
  if (currentState().metaInfo.onScreenName === 'mobile-key') navigate('MainLobby');
  if (isFixedDevice()) return;
  // If a pairing is already running, `enterRoom` is skipped but the spa request still goes out.
  // Otherwise that request waits until `enterRoom` is through, which after a failure includes the
  // three seconds.
  if (data.status === 'PAIRED') {
    if (!currentState().pairingRoom.pairingFetching) yield* enterRoom();
    const hasItinerary = data.has_itinerary === true || data.has_itinerary === 'true';
    yield* put(spaActions.requestSpaIvvy({ hasItinerary }));
  } else if (data.status === 'UNPAIRED') {
    deepReplace('MainLobby');
    leaveRoom();
  }
}

export const stayCommands: Commands = {
  pairing_info: followPairing,
  checked_in_update: () => send(pairingActions.checkinUpdate('roomGotUpdated')),
};

/** A phone finds and leaves its room by itself; a room's tablet starts anew instead. */
export const phoneCommands: Commands = {
  check_in: findRoom,
  check_out: leaveRoom,
};
