/*
 * Ties store actions to the room's hub: outgoing messages are sent and tracked, incoming ones are
 * filtered and turned into further actions, and a link found down is asked to reconnect. Sending
 * and hearing meet in the command record: sendCommand notes a command there, hear asks it whether
 * a message is still current, and a disconnect empties it. Beside that, the worker loads TV
 * channels, derives the state of audio zones, and starts the device search and the casting offer
 * after pairing.
 */
import { call, put } from 'typed-redux-saga';
import { callBackend } from '#/core/backend/backend';
import { list } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { addLogLine, WARN } from '#/core/debug-log';
import { appStateActions } from '#/core/launch/app-state-slice';
import { metaInfoActions } from '#/core/meta-info-slice';
import type { Action } from '#/core/state/slice';
import { defineWorker, onEvery, onLatest } from '#/core/state/worker';
import { getTvsTemperaturesLightsData } from '#/core/utils/room';
import { checkPairingRoom, pairingActions } from '#/hub/pairing/pairing-slice';
import { GetCurrentLanguage } from '#/i18n/language-slice';
import { offerCasting } from './casting-worker';
import { awaitAnswer, forgetCommands, isCurrent, noteCommand } from './command-record';
import { findHvacs, setWindowsComponent } from './find-devices';
import { isConnected, send } from './hub-client';
import { linkWatcher } from './hub-link-worker';
import { expectationOf, reactionsTo } from './hub-messages';
import { audioZonesIn } from './hub-protocol';
import { hubActions } from './hub-slice';
import type { TvChannel } from './tv-channels';

function* sendCommand({ hubMsg }: Action<typeof hubActions.requestSendMsgToHub>) {
  // Without a connection nothing changes in the room, and nothing may look so.
  const isUp = isConnected();
  // The command is noted, and its expected outcome put into the store, before the send, so an
  // answer that comes at once already finds both.
  const command = isUp ? noteCommand(hubMsg) : undefined;
  const expected = isUp ? expectationOf(hubMsg) : undefined;
  if (expected) yield* put(expected);
  // A message that went out ends here, after the wait for its answer if it was noted. Otherwise a
  // reconnect is requested; this handler doesn't send the message a second time.
  if (yield* call(send, hubMsg)) {
    if (command) yield* call(awaitAnswer, command);
    return;
  }
  addLogLine(WARN, `Hub Reconnect with hub message${hubMsg}`);
  yield* put(hubActions.reConnectAws());
}

/**
 * Matches how a device key begins, in either case: "light-3" and "TV-1" match, while "lights"
 * doesn't, because the hyphen is required.
 */
const DEVICE = /^(ac|light|fan|curtain|tv|window)-/i;

/** Anybody in the room can speak of devices that it doesn't have. */
function isOfRoom(text: string) {
  // The key is the second word. "set light-3 on" gives "light-3"; a single word gives "", which
  // matches no device prefix and so passes.
  const key = text.split(' ')[1] ?? '';
  const groups = checkPairingRoom()?.room?.devices ?? [];
  // A key that doesn't look like a device passes unchecked. One that does must equal a
  // component_uid exactly, case included, so without a paired room it is turned away.
  return !DEVICE.test(key) || groups.some((group) => group.components?.some((device) => device.component_uid === key));
}

function* hear({ hubCommand }: Action<typeof hubActions.onHubMsg>) {
  addLogLine(WARN, `Hub Parse message${hubCommand}`);
  if (!isOfRoom(hubCommand) || !isCurrent(hubCommand)) return;
  for (const reaction of reactionsTo(hubCommand)) yield* put(reaction);
}

function onHubState({ hubState }: Action<typeof hubActions.onHubState>) {
  // Commands noted on a connection that is gone are dropped; other states leave the record as it
  // is.
  if (hubState === 'DISCONNECTED') forgetCommands();
}

/**
 * Serves both an explicit check and the app's return to the foreground. With the link up it does
 * nothing.
 */
function* wakeLink() {
  if (!isConnected()) yield* put(hubActions.reConnectAws());
}

function* onAppState({ appState }: Action<typeof appStateActions.appStateChanged>) {
  if (appState === 'active') yield* call(wakeLink);
}

function* mergeAudio({ command }: Action<typeof hubActions.mergeAudioState>) {
  // The zones come from the paired room's devices, and the command is read against them; levels
  // and mutes then go to the store as two separate actions.
  const { audioZones } = getTvsTemperaturesLightsData(checkPairingRoom()?.room?.devices);
  const { levels, mutes } = audioZonesIn(command, audioZones);
  yield* put(metaInfoActions.setVolumeLevelAudioZones(levels));
  yield* put(metaInfoActions.setMuteAudioZones(mutes));
}

function* loadChannels() {
  try {
    const room = checkPairingRoom()?.room;
    // Thrown inside the try, so a missing room ends in channelFailure just as a failed request
    // does.
    if (!room) throw new Error('Connect payload is empty!');
    const path = `v4/properties/${encodeURIComponent(room.property_id ?? '')}/tv_channels`;
    const channels = yield* callBackend(path, GET, { language: GetCurrentLanguage() }, list<TvChannel>());
    yield* put(hubActions.channelSuccess(channels));
  } catch (error) {
    yield* put(hubActions.channelFailure(messageOf(error)));
  }
}

/** The controls find their devices listed. A remote lists the TVs itself. */
function findDevices() {
  setWindowsComponent();
  findHvacs();
}

/**
 * A success of pairToRoom starts both a casting offer, without a counter, and the device search; a
 * success of autoPair starts the device search alone.
 */
export const hubWorker = defineWorker(
  linkWatcher,
  onEvery(hubActions.requestSendMsgToHub, sendCommand),
  onEvery(hubActions.onHubMsg, hear),
  onEvery(hubActions.onHubState, onHubState),
  onLatest(hubActions.checkHub, wakeLink),
  onLatest(appStateActions.appStateChanged, onAppState),
  onEvery(hubActions.mergeAudioState, mergeAudio),
  onLatest(hubActions.channelRequest, loadChannels),
  onLatest(hubActions.requestCasting, ({ requestCastingAction }) => offerCasting(requestCastingAction?.counter)),
  onLatest(pairingActions.pairToRoomSuccess, () => offerCasting()),
  onLatest(pairingActions.pairToRoomSuccess, findDevices),
  onLatest(pairingActions.autoPairSuccess, findDevices),
);
