/*
 * Does the backend's side of pairing: by code, by an automatic search, and by leaving the room.
 * Both ways in end in `enterRoom`, which stores the hotel and the room; every outcome is put as an
 * action, as the screens watch only the state. What a person asks for goes before the automatic
 * search, which waits for it or is dropped. A goodbye that the backend didn't accept is remembered
 * in `owesGoodbye` and repeated before the next search.
 */
import { call, delay, put, race, take } from 'typed-redux-saga';
import { neighbourActions } from '#/account/session/neighbour-actions';
import { askBackend } from '#/core/backend/ask-backend';
import { callRestApi, waitForTurn } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { adviceFor } from '#/core/backend/failure-reason';
import { isRefusal, messageOf, RequestFailure } from '#/core/backend/response-check';
import { DELETE, GET, POST } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { setHubDebug } from '#/core/debug-log';
import { getAppVersionText, getDeviceUIDForCore, getOSText } from '#/core/launch/device-identity';
import { isFixedDevice } from '#/core/meta-info-slice';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { separateNodes } from '#/core/service-tree';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { forSameUser } from '#/core/state/while-same';
import { defineWorker, onLatest } from '#/core/state/worker';
import { checkTimeStamp } from '#/core/timestamps';
import { hubActions } from '#/hub/hub-slice';
import { uploadHubLog } from '#/hub/log-upload-worker';
import { existLanguage } from '#/i18n/exist-language';
import { offerLanguages } from '#/i18n/offer-languages';
import { switchLanguage, translate } from '#/i18n/translate';
import { appVersion, platformName } from '#/platform/device/device';
import { showAlert } from '#/platform/touch/alert';
import { propertyActions } from '#/property/property-slice';
import { replacePresetsPropertyToCompany } from '#/theme/preset-looks';
import { pairingActions, type RoomInfo, type RoomReply } from './pairing-slice';
import { exchange, userToken } from './room-calls';
import { roomUserWatchers } from './room-users-worker';

/** Seconds in which an in-room tablet pairs by itself only once. */
const AUTO_PAIR_EVERY = 60;

/**
 * Sent as `pt` by both ways of pairing; undefined while no services are held.
 */
const servicesTimestamp = () => currentState().property.guestServices?.timestamp;

/** The hotel is kept before the room, and the pass before both: whoever waits for the room finds everything there. */
function* enterRoom(reply: RoomReply) {
  // Takes the pass out of the info, so that it isn't stored a second time with the room.
  const { iot, ...info } = reply.info ?? {};
  // Thrown before anything is stored. It isn't a RequestFailure, so after a search it counts as
  // having no room.
  if (!info.room) throw new Error();
  yield* call(offerLanguages, info.supported_languages);
  setHubDebug(Boolean(info.room.presets?.hub_debug));
  // A reply without a pass leaves the one in the state as it is.
  if (iot) yield* put(pairingActions.setIotData(iot));
  // Turns the reply into the form that is kept: `info` without the pass replaces the one in
  // `reply`, so it has to come after the spread.
  const paired = {
    ...reply,
    info,
    property_presets: replacePresetsPropertyToCompany(reply.property_presets),
    property_guest_services: separateNodes(reply.property_guest_services),
  };
  yield* put(propertyActions.setPropertyFromPairingData(paired));
  yield* put(pairingActions.pairToRoomSuccess(paired));
}

function* pairByCode({ pairingAction }: Action<typeof pairingActions.pairToRoomRequest>) {
  try {
    const access_token = yield* call(userToken);
    const device_uid = yield* call(getDeviceUIDForCore);
    const timestamp = servicesTimestamp();
    // Part of the address and not of `fields`, hence encoded here; a missing timestamp adds
    // nothing.
    const query = timestamp ? `?pt=${encodeURIComponent(timestamp)}` : '';
    const fields = {
      access_token,
      pairing_code: pairingAction.pairingCode,
      device_uid,
      os: getOSText(),
      brand_id: String(config.brandId),
      app_version: appVersion,
      platform: platformName,
      language: existLanguage(),
    };
    const reply = yield* callRestApi(`v5/rooms/pair_room${query}`, POST, fields, record<RoomReply>('info'));
    yield* call(enterRoom, reply);
  } catch (error) {
    // Covers failures of the token and of `enterRoom` as well. The text is what PairToRoomModal
    // shows as the refusal.
    yield* put(pairingActions.pairToRoomFailure(adviceFor(error)));
  }
}

/**
 * Hands the answer back unjudged: `unpair` looks at `ok`, `repeatGoodbye` at `status`.
 */
function* sayGoodbye() {
  const access_token = yield* call(userToken);
  const device = { language: existLanguage(), app_version: appVersion, platform: platformName };
  return yield* call(askBackend, 'v5/rooms/unpair_room', DELETE, { access_token, ...device });
}

/** Whoever left without a network has left: the backend would bring them back. */
function* repeatGoodbye() {
  const { status } = yield* call(sayGoodbye);
  // Any status settles the debt, even a refusal, because the backend has then heard of it. Without
  // one the search must not go on.
  if (!status) throw new Error('NETWORK_ERROR');
  yield* put(pairingActions.setOwesGoodbye(false));
}

/** Asks the backend which room the user, or this device, belongs to. */
function* findRoom() {
  // Has to come first: otherwise the search could find the very room that the guest has left.
  if (currentState().pairingRoom.owesGoodbye) yield* call(repeatGoodbye);
  const access_token = yield* call(userToken);
  const device_uid = yield* call(getDeviceUIDForCore);
  const query = {
    access_token,
    device_uid,
    os: getOSText(),
    app_version: getAppVersionText(),
    ...(!config.enableCompanyApp && { brand_id: config.brandId }),
    language: existLanguage(),
    pt: servicesTimestamp() || undefined,
  };
  return yield* callRestApi('v5/rooms/auto_pair', GET, query, record<RoomReply>('info'));
}

/** Only the backend's word takes a room away: one that can't answer now knows as little as the app. */
function* keepOrLeaveRoom(error: unknown) {
  const reason = messageOf(error);
  const isBusy = isCurrentlyPaired() && reason.includes('Request waited');
  // Counts only with a room in hand; an unpaired phone has nothing to keep.
  if (isBusy) {
    showAlert(translate('SORRY'), 'Select language error, Please try again', [{ text: 'OK' }], { cancelable: true });
  }
  // A busy backend or a request that failed without a refusal keeps the room. A refusal, or an
  // error of another kind such as a reply without a room, takes it away.
  const fail =
    isBusy || (error instanceof RequestFailure && !isRefusal(error))
      ? pairingActions.pairToRoomFailureNotClearInfo
      : pairingActions.pairToRoomFailure;
  yield* put(fail(reason));
}

function* autoPair() {
  if (isFixedDevice()) {
    const last = currentState().pairingRoom.requestAutoPairTimestamp;
    // With a search done at second 1000, a request at 1030 is skipped and one at 1100 goes ahead.
    if (last && !checkTimeStamp(last, AUTO_PAIR_EVERY)) {
      // The request has already raised the flags, so they must be lowered before leaving early.
      yield* put(pairingActions.resetFetching());
      return;
    }
    yield* call(waitForTurn);
  }
  try {
    // Comes before the search, which sends the language along.
    yield* call(switchLanguage, existLanguage());
    yield* call(enterRoom, yield* call(findRoom));
    // Set only after success, so a failed search doesn't hold back the next one.
    yield* put(pairingActions.setRequestAutoPairTimestamp());
    yield* put(hubActions.resetDevices());
    // Last, because it lowers `autoPairingFetching`: the sheets count as busy until the devices
    // are reset.
    yield* put(pairingActions.autoPairSuccess());
  } catch (error) {
    yield* call(keepOrLeaveRoom, error);
  }
}

/** What somebody does about the room counts for more than what the backend finds: the search waits, or gives way. */
function* autoPairUnlessTold() {
  // The default is read anew at each call, so the loop below sees the current flags and not those
  // of the start.
  const isBusy = ({ codeFetching, unpairingFetching } = currentState().pairingRoom) =>
    codeFetching || unpairingFetching;
  // Any action may have lowered a flag, so each one wakes the loop to look again.
  while (isBusy()) yield* take('*');
  // The loser of a race is cancelled: a code or a goodbye stops the search before it can store a
  // room. Those two requests lower the search's flags in the reducer.
  yield* race([call(autoPair), take([pairingActions.pairToRoomRequest.type, pairingActions.unpairRoomRequest.type])]);
}

/** What the app holds of the room that is left. */
const RESETS = [
  hubActions.disconnectAws(),
  neighbourActions.openKeyReset(),
  hubActions.resetHubState(),
  hubActions.resetDevices(),
  neighbourActions.resetFolio(),
];

/** Whatever the backend answers: whoever wants to leave the room leaves it. */
function* unpair() {
  try {
    const { ok } = yield* call(sayGoodbye);
    // Noted before the rest, so the debt stands even if a later step fails. No answer and a
    // refusal both count as owed.
    yield* put(pairingActions.setOwesGoodbye(!ok));
    for (const reset of RESETS) yield* put(reset);

    const id = currentState().property.info?.id;
    if (id) {
      // The hotel as somebody without a room sees it; once it is there, its worker ends the pairing.
      yield* put(propertyActions.propertyGetAllDataRequest({ id, events: 'unpairRooms' }));
      // The wait has a limit, so a hotel that doesn't load can't keep the guest in the room. If
      // the delay wins, `isDone` is undefined and the pairing is ended below.
      const [isDone] = yield* race([take(pairingActions.unpairRoomSuccess.type), delay(config.apiRequestTimeout)]);
      if (isDone) return;
    }
    // Reached without a hotel or after the timeout; otherwise the success has been put already.
    yield* put(pairingActions.unpairRoomSuccess());
  } catch (error) {
    // Only for something thrown, such as a missing user token; an answer that isn't ok doesn't
    // come here. The room stays and the sheet shows the text.
    yield* put(pairingActions.unpairRoomFailure(adviceFor(error)));
  }
}

/**
 * Ties each request to its saga. Both ways of pairing put `pairToRoomSuccess`, so the log upload
 * follows either. The two plain requests need no saga of their own: `exchange` gets a function
 * that builds the call and the creators for success and failure.
 */
export const pairingWorker = defineWorker(
  onLatest(pairingActions.pairToRoomRequest, forSameUser(pairByCode)),
  onLatest(pairingActions.autoPairRequest, forSameUser(autoPairUnlessTold)),
  onLatest(pairingActions.unpairRoomRequest, forSameUser(unpair)),
  onLatest(pairingActions.pairToRoomSuccess, uploadHubLog),
  onLatest(
    pairingActions.pairingRoomCodeRequest,
    exchange(
      ({ pairingAction: id }) => [
        `v5/rooms/${encodeURIComponent(id)}/room_status`,
        GET,
        {},
        record<{ pairing_code?: string }>(),
      ],
      pairingActions.pairingRoomCodeSuccess,
      pairingActions.pairingRoomCodeFailure,
    ),
  ),
  onLatest(
    pairingActions.requestRoomInfo,
    exchange(
      () => ['v4/rooms/room_info', GET, {}, record<RoomInfo>()],
      pairingActions.roomInfoSuccess,
      pairingActions.roomInfoFailure,
    ),
  ),
  ...roomUserWatchers,
);
