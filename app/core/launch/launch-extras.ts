/*
 * Sagas and a helper for small extras around the launch: an in-app message to show, the
 * temperature at the hotel and the name of the Wi-Fi network. The sagas take what they need from
 * the store and answer only through success or failure actions, whose reducer also ends the
 * matching fetching flag. The message saga holds its answer back while a pairing or unpairing
 * runs.
 */
import { call, delay, put, race, take } from 'typed-redux-saga';
import { callBackend } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { execute, GET } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { metaInfoActions } from '#/core/meta-info-slice';
import { featureActions } from '#/core/state/feature-actions';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { platformName } from '#/platform/device/device';
import { getWifiName } from '#/platform/device/network';
import { requestPermission } from '#/platform/permissions';

const PAIRING_WAIT = 30_000;

/** A message must not open over a pairing that is under way: it waits for the room. */
function* waitForPairing() {
  const { pairingFetching, autoPairingFetching, unpairingFetching } = currentState().pairingRoom;
  if (!pairingFetching && !autoPairingFetching && !unpairingFetching) return;
  // Whichever comes first cancels the other. `delay` resolves to true, so `timeout` is set only
  // when 30 seconds have passed without one of these three successes.
  const { timeout } = yield* race({
    paired: take([
      featureActions.pairToRoomSuccess.type,
      featureActions.autoPairSuccess.type,
      featureActions.unpairRoomSuccess.type,
    ]),
    timeout: delay(PAIRING_WAIT),
  });
  // Caught in `popupMessageRequest`, where it becomes a `popupMessageFailure`; the message fetched
  // just before is then dropped.
  if (timeout) throw new Error('fail');
}

export function* popupMessageRequest({
  popupMessageRequestAction,
}: Action<typeof metaInfoActions.popupMessageRequest>) {
  try {
    const { messageId, promotionMessageId } = popupMessageRequestAction;
    if (!messageId && !promotionMessageId) throw new Error('[ERROR] Invalid action params');
    // When both ids are given, `messageId` wins and the promotion's id isn't sent.
    const query = messageId ? { message_id: messageId } : { promotion_message_id: promotionMessageId };
    const message = yield* callBackend('v4/popup_message/show_message', GET, query, record<Record<string, unknown>>());
    yield* call(waitForPairing);
    // The clock is disabled first, so that it is already off when the message reaches the state.
    yield* put(metaInfoActions.isDisableDockClock(true));
    yield* put(metaInfoActions.popupMessageSuccess(message));
  } catch (error) {
    const text = messageOf(error);
    yield* put(metaInfoActions.popupMessageFailure(text === 'Failed' ? 'fail' : text));
  }
}

function whereaboutsOfHotel() {
  const { latitude, longitude } = currentState().property.info ?? {};
  if (latitude && longitude) return { lat: latitude, lon: longitude };
  const coords = currentState().location.gpsLocationPayload?.coords;
  return { lat: String(coords?.latitude ?? null), lon: String(coords?.longitude ?? null) };
}

export function* requestWeatherTemperature() {
  const query = { ...whereaboutsOfHotel(), cnt: '1', units: 'imperial', appid: config.weatherKey };
  const { data, problem } = yield* call(execute, config.weatherUrl, GET, query, { skipPinning: true });
  // `cod` is compared with the text '200'. An object with anything else there counts as a refusal
  // and hands on its own `message`, if it has one.
  if (data && typeof data === 'object' && 'cod' in data && data.cod === '200') {
    yield* put(metaInfoActions.weatherTemperatureSuccess(data));
  } else if (data && typeof data === 'object') {
    yield* put(metaInfoActions.weatherTemperatureFailure('message' in data ? data.message : undefined));
  } else {
    // Without a body there is no message to hand on, so the kind of problem decides: a text for
    // the guest when the network is missing, an empty code otherwise.
    const isOffline = problem === 'NETWORK_ERROR';
    yield* put(metaInfoActions.weatherTemperatureFailure(isOffline ? translate('NO_INTERNET') : { code: '' }));
  }
}

/** The Wi-Fi network's name, or "". Android tells it only to apps that may know the position. */
export async function getWifiSSID() {
  // The request isn't awaited, and its rejection is swallowed: the name is looked up at once, and
  // a refusal costs no more than the name.
  if (platformName === 'android') requestPermission('location').catch(() => {});
  return getWifiName().catch(() => '');
}
