import type { Action as AnyAction } from 'redux';
import { call, delay, put, race, take } from 'typed-redux-saga';
import { currentAppState } from '#/core/app-state-slice';
import { addLogLine, ERROR, WARN } from '#/core/debug-log';
import { metaInfoActions } from '#/core/meta-info-slice';
import { isCurrentlyPaired, isIotTokenExpired } from '#/core/pairing-state';
import type { Action } from '#/core/slice';
import { currentState } from '#/core/store';
import { onLatestOf } from '#/core/worker';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { connect, disconnect, isConnected } from './hub-client';
import { hubActions } from './hub-slice';

/** Seconds before each further attempt. */
const PAUSES = [0, 1, 2, 4, 8, 15];
/** Failures in a row. */
const CHECK_EVERY = 4;
/** Milliseconds after which a link that breaks was a good one. */
const GOOD_LINK = 30_000;
/** Milliseconds that an attempt may hang before whoever asks again gets a new one. */
const PATIENCE = 10_000;

/** Somebody needs the hub now. */
const nudge = () => take(hubActions.reConnectAws.type);

const isLoss = (action: AnyAction) =>
  action.type === hubActions.onHubState.type &&
  (action as Action<typeof hubActions.onHubState>).hubState === 'DISCONNECTED';

/** Asks the backend for a pass. Its answer brings one and nudges; if it doesn't, the hotel has no hub. */
function* requestPass() {
  const isMissing = !currentState().pairingRoom.iot?.message;
  addLogLine(ERROR, isMissing ? 'Hub state fail to connect' : 'Token expired, not connecting to hub');
  yield* put(metaInfoActions.checkDeviceDataRequest());
  const { dataUpdated } = yield* take<Action<typeof metaInfoActions.setDeviceUpdatedData>>(
    metaInfoActions.setDeviceUpdatedData.type,
  );
  if (!dataUpdated) return false;
  yield* nudge();
  // A device whose clock is wrong finds every pass expired.
  return !isIotTokenExpired();
}

function* askAgain() {
  yield* delay(PATIENCE);
  yield* nudge();
  return true;
}

/** Until the link is lost, or somebody asks for a new one: then it is true. */
function* holdLink() {
  addLogLine(WARN, `Hub connected, expiry date${currentState().pairingRoom.iot?.message?.expiry}`);
  yield* put(hubActions.hubLastConnectedTime());
  const { isUp, isWanted = false } = yield* race({ isUp: call(connect), isWanted: call(askAgain) });
  if (!isUp) return isWanted;
  // What has been switched meanwhile.
  yield* put(hubActions.requestSendMsgToHub('QUERY'));
  yield* race([take(isLoss), nudge()]);
  return isConnected();
}

/** A link that breaks is opened anew, after pauses that grow while it keeps breaking. */
function* keepLink() {
  let failures = 0;
  while (true) {
    const began = Date.now();
    const isWanted = yield* call(isIotTokenExpired() ? requestPass : holdLink);
    failures = isWanted || Date.now() - began > GOOD_LINK ? 0 : failures + 1;
    // Perhaps the room is no longer theirs: the backend knows.
    if (failures % CHECK_EVERY === CHECK_EVERY - 1) yield* put(metaInfoActions.checkDeviceDataRequest());
    const pause = PAUSES[failures] ?? PAUSES.at(-1) ?? 0;
    // Whoever opens the app again nudges.
    if (!isWanted) yield* currentAppState() === 'active' ? race([delay(pause * 1000), nudge()]) : nudge();
  }
}

/** Somebody with a room needs its hub, or has only the room that was kept to go by. */
function* awaitWish() {
  do yield* take([hubActions.reConnectAws.type, pairingActions.pairToRoomFailureNotClearInfo.type]);
  while (!isCurrentlyPaired());
}

const ENDS = [
  pairingActions.pairToRoomFailure,
  pairingActions.unpairRoomSuccess,
  pairingActions.logoutSuccess,
  hubActions.disconnectAws,
];

/** From a pairing to its end there is a link to the room. */
function* runLink({ type }: AnyAction) {
  if (ENDS.some((end) => end.type === type)) {
    addLogLine(WARN, `Hub disconnected, reason :${type.replace('_AWS', '')}`);
  }
  // A link that is still up leads to the room before.
  disconnect();
  if (type !== pairingActions.pairToRoomSuccess.type) yield* call(awaitWish);
  yield* call(keepLink);
}

export const linkWatcher = onLatestOf([pairingActions.startup, pairingActions.pairToRoomSuccess, ...ENDS], runLink);
