import { call, delay, put } from 'typed-redux-saga';
import { accountActions } from '#/account/account-slice';
import { lastPosition } from '#/account/session/session';
import { getAppToken } from '#/core/backend/app-token';
import { callRestApi } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { POST } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { isFixedDevice, metaInfoActions, type RoomInformation } from '#/core/meta-info-slice';
import { isCurrentlyPaired } from '#/core/pairing-state';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { checkTimeStamp } from '#/core/timestamps';
import { randomNumber } from '#/core/utils/numbers';
import { deviceManagementActions, GetMdmDeviceId } from '#/fixed-device/about/device-management-slice';
import { appVersion, bundleId, platformName } from '#/platform/device/device';
import { hubAddress, readTabletFacts } from './tablet-facts';

/** Seconds. Screens, pushes and timers all ask for reports. */
const REPORT_EVERY = 30;
/** Seconds. A room whose guest seems to change all the time must not keep its tablet restarting. */
const RESTART_EVERY = 180_000;

const TALKING = ['CONNECTED', 'LOGGED_IN', 'ACTIVITY'];

function* writeReport() {
  const { hub, property } = currentState();
  const { name, uptime, wifiName, wifiSignal, ipAddress, pushStatus, battery } = yield* call(readTabletFacts);
  return {
    app_version: appVersion,
    app_name: bundleId,
    platform: platformName,
    app_brand: config.brand,
    device_name: name,
    device_uid: yield* call(getDeviceUIDForCore),
    mdm_device_id: GetMdmDeviceId() || undefined,
    device_uptime: uptime,
    wifi_ssid: wifiName,
    wifi_signal: wifiSignal,
    wifi_ip: ipAddress,
    hub_url: hubAddress(property.presets),
    hub_status: TALKING.includes(hub.hubState ?? '') ? 'Connected' : 'Disconnected',
    last_hub_connection: hub.hubLastConnectedTime ?? null,
    push_notif_status: pushStatus,
    pairing_status: isCurrentlyPaired(),
    battery_status: battery,
    ...lastPosition(),
  };
}

const accountId = () => currentState().account.info?.id;

/** An id comes as a number here and as a text there; 0 and nothing name nobody. */
const nameOf = (id?: unknown) => (id ? String(id) : undefined);

/** Makes the tablet what the hotel says that it is: whose, and whether anybody's. */
function* follow(room: RoomInformation) {
  const { fixedDeviceGuest, restartAppTimestamp } = currentState().metaInfo;
  // Signing out forgets who stayed; whoever is signed in by now is no news.
  const guest = fixedDeviceGuest ?? accountId();
  const isPaired = isCurrentlyPaired();
  const isPairedThere = Boolean(room.pairing_status);
  const isExpected = room.paired_user_ids?.some((id) => nameOf(id) === nameOf(accountId()));

  if (isPairedThere !== isPaired || (isPaired && !isExpected)) yield* put(accountActions.requestGetUser());
  if (!isPairedThere && accountId()) yield* put(accountActions.requestLogout());
  if (platformName === 'android') {
    yield* put(deviceManagementActions.sotiDeviceIdSuccess({ deviceId: room.mdm_device_id }));
  }
  const hasNewGuest = nameOf(room.user_id) !== nameOf(guest);
  if (hasNewGuest && checkTimeStamp(restartAppTimestamp, RESTART_EVERY))
    yield* put(metaInfoActions.requestRestartApp());
}

interface StatusReply {
  room_information?: RoomInformation;
}

/** Tells the hotel how its tablet is, and hears whose it is now. */
export function* reportStatus({ data }: Partial<Action<typeof metaInfoActions.fixedDeviceStatusRequest>> = {}) {
  if (!isFixedDevice()) {
    yield* put(metaInfoActions.fixedDeviceStatusFailure('It is not Fixed Device'));
    return;
  }
  const isForced = Boolean((data || undefined)?.forceSend);
  if (!isForced && !checkTimeStamp(currentState().metaInfo.requestFixedDeviceStatusTimestamp, REPORT_EVERY)) return;
  // The tablets of a whole hotel must not report in the same second.
  yield* delay(randomNumber(0, 10) * 1000);

  try {
    const token = yield* call(getAppToken);
    if (!token) throw new Error(String(currentState().metaInfo.appTokenError ?? ''));
    if (platformName === 'ios' && !GetMdmDeviceId()) yield* put(deviceManagementActions.requestSotiDeviceId());
    const report = yield* writeReport();
    const reporter = accountId();
    const path = `v4/mobile/fixed_device_status?access_token=${encodeURIComponent(token)}`;
    const reply = yield* callRestApi(path, POST, report, record<StatusReply>());
    if (accountId() !== reporter) {
      // What was said of somebody who has left meanwhile must not send away whoever came.
      yield* put(metaInfoActions.fixedDeviceStatusRequest({ forceSend: true }));
      return;
    }
    if (reply.room_information) yield* call(follow, reply.room_information);
    yield* put(metaInfoActions.setFixedDeviceStatusRequestTimestamp());
    yield* put(metaInfoActions.fixedDeviceStatusSuccess(reply));
  } catch (error) {
    yield* put(metaInfoActions.fixedDeviceStatusFailure(messageOf(error)));
  }
}
