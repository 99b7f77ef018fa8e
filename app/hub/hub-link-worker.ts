import type { Action as AnyAction } from 'redux';
import { call, delay, put, race, take } from 'typed-redux-saga';
import { addLogLine, ERROR, WARN } from '#/core/debug-log';
import { currentAppState } from '#/core/launch/app-state-slice';
import { metaInfoActions } from '#/core/meta-info-slice';
import { isCurrentlyPaired, isIotTokenExpired } from '#/core/pairing-state';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { onLatestOf } from '#/core/state/worker';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { connect, disconnect } from './hub-client';
import { hubActions } from './hub-slice';

/** Seconds before each further attempt. */
const PAUSES = [0, 1, 2, 4, 8, 15];
/** The longest pause, by its place above, after a link that broke soon: on weak Wi-Fi the next one may hold. */
const AFTER_WEAK_LINK = 2;
/** Attempts in vain. */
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

/** How an attempt ends: somebody wants the next at once, the link was up and broke, or it never was. */
type Outcome = 'wanted' | 'broken' | 'failed';

/** Asks the backend for a pass. Its answer brings one and nudges; if it doesn't, the hotel has no hub. */
function* requestPass() {
  const isMissing = !currentState().pairingRoom.iot?.message;
  addLogLine(ERROR, isMissing ? 'Hub state fail to connect' : 'Token expired, not connecting to hub');
  yield* put(metaInfoActions.checkDeviceDataRequest());
  const { dataUpdated } = yield* take<Action<typeof metaInfoActions.setDeviceUpdatedData>>(
    metaInfoActions.setDeviceUpdatedData.type,
  );
  if (!dataUpdated) return 'failed';
  yield* nudge();
  // A device whose clock is wrong finds every pass expired.
  return isIotTokenExpired() ? 'failed' : 'wanted';
}

function* askAgain() {
  yield* delay(PATIENCE);
  yield* nudge();
  return true;
}

/** Until the link is lost, or somebody asks for a new one. */
function* holdLink() {
  addLogLine(WARN, `Hub connected, expiry date${currentState().pairingRoom.iot?.message?.expiry}`);
  yield* put(hubActions.hubLastConnectedTime());
  const { isUp, isWanted = false } = yield* race({ isUp: call(connect), isWanted: call(askAgain) });
  if (!isUp) return isWanted ? 'wanted' : 'failed';
  // What has been switched meanwhile.
  yield* put(hubActions.requestSendMsgToHub('QUERY'));
  const { isLost } = yield* race({ isLost: take(isLoss), isNudged: nudge() });
  return isLost ? 'broken' : 'wanted';
}

/** Before the next attempt; true when somebody asks for it sooner. Whoever opens the app again does. */
function* rest(seconds: number) {
  if (currentAppState() !== 'active') return Boolean(yield* nudge());
  const { isNudged } = yield* race({ isDue: delay(seconds * 1000), isNudged: nudge() });
  return Boolean(isNudged);
}

/** A link that breaks is opened anew, after pauses that grow with each attempt in vain that nobody has asked for. */
function* keepLink() {
  let pause = 0;
  let inVain = 0;
  let isNudged = false;
  while (true) {
    const began = Date.now();
    const outcome: Outcome = yield* isIotTokenExpired() ? requestPass() : holdLink();
    if (outcome === 'wanted') {
      isNudged = true;
      continue;
    }

    inVain = outcome === 'broken' ? 0 : inVain + 1;
    // Perhaps the room is no longer theirs: the backend knows.
    if (inVain % CHECK_EVERY === CHECK_EVERY - 1) yield* put(metaInfoActions.checkDeviceDataRequest());
    if (outcome === 'broken') pause = Date.now() - began > GOOD_LINK ? 0 : Math.min(pause + 1, AFTER_WEAK_LINK);
    else if (!isNudged) pause = Math.min(pause + 1, PAUSES.length - 1);
    isNudged = yield* rest(PAUSES[pause] ?? 0);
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
