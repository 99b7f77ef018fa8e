/*
 * Asks the backend whether the data kept on the device are current and puts the verdict into the
 * store. checkDeviceStatusRequest reports a plain yes or no, while checkDeviceDataRequest keeps
 * the whole answer and has fetchAgain request the stale parts. Both first get a token and the
 * device id, and both send the time stamps of what they hold for the backend to compare. When
 * anything throws, they report false.
 */
import { call, put } from 'typed-redux-saga';
import { callRestApi, tokenForRequest, waitForTurn } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { POST } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { type DeviceDataReply, GetDeviceType, metaInfoActions } from '#/core/meta-info-slice';
import { isCurrentlyPaired, isIotTokenExpired } from '#/core/pairing-state';
import { featureActions } from '#/core/state/feature-actions';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import type { IotPass } from '#/hub/pairing/pairing-slice';
import { appVersion, platformName } from '#/platform/device/device';
import type { KeptLevel } from '#/property/property-records';
import { getDeviceUIDForCore } from './device-identity';

const CHECK = 'v5/mobile/check_device_status';
const aStatus = record<DeviceDataReply>('all_updated');

/**
 * One of the two is enough, and an empty object counts as data.
 */
const holdsData = ({ guestServices, presets }: KeptLevel<unknown>) => Boolean(guestServices || presets);

/** Asks whether what the app kept is still current, by the time stamps of what it holds. */
export function* checkDeviceStatusRequest({
  checkDeviceActionName,
}: Action<typeof metaInfoActions.checkDeviceStatusRequest>) {
  try {
    const access_token = yield* call(tokenForRequest);
    const device_uid = yield* call(getDeviceUIDForCore);
    const { brand, language } = currentState();
    const isLaunch = checkDeviceActionName === 'launch';
    // At launch without brand data there is nothing to compare, so the verdict is false without a
    // request. Other action names skip this test and send the shorter set of fields.
    if (isLaunch && !holdsData(brand)) {
      yield* put(metaInfoActions.setDeviceUpdatedStatus(false));
      return;
    }
    const fields = {
      access_token,
      action_name: checkDeviceActionName,
      brand_id: config.brandId,
      app_version: appVersion,
      platform: platformName,
      device_uid,
      ...(isLaunch && {
        brand_guest_services_timestamp: brand.guestServices?.timestamp,
        brand_presets_timestamp: brand.presetsTimestamp,
        device_type: GetDeviceType(),
        supported_languages: Object.keys(language.supportedLanguages ?? {}),
      }),
    };
    const answer = yield* callRestApi(CHECK, POST, fields, aStatus);
    yield* put(metaInfoActions.setDeviceUpdatedStatus(answer.all_updated));
  } catch {
    // A failed check counts as not updated, so whoever waits for the status gets one even without
    // a network.
    yield* put(metaInfoActions.setDeviceUpdatedStatus(false));
  }
}

function* fetchAgain(answer: DeviceDataReply, propertyId: string | number | undefined, pairingStatus: string) {
  // A flag that the answer lacks counts as out of date, so the level is fetched rather than
  // trusted.
  if (!answer.brand_updated) yield* put(featureActions.brandGetAllDataRequest());
  if (!answer.property_updated && propertyId !== undefined) {
    yield* put(featureActions.propertyGetAllDataRequest({ id: propertyId }));
  }
  if (!answer.user_updated) yield* put(featureActions.requestUserProfile());
  if (!answer.languages_updated) yield* put(metaInfoActions.requestMobileLaunch());
  // Compares with the status that was sent, not with the store's present one. If "unpaired" was
  // sent and "paired" comes back, pairing is requested; an answer without a status changes
  // nothing.
  if (answer.pairing_status && answer.pairing_status !== pairingStatus) yield* put(featureActions.autoPairRequest());
}

/** The same while the app runs, for everything it holds; fetches again only what is out of date. */
export function* checkDeviceDataRequest() {
  try {
    yield* call(waitForTurn);
    const access_token = yield* call(tokenForRequest);
    const device_uid = yield* call(getDeviceUIDForCore);
    // The state is read after the waiting above, so the time stamps describe what the app holds
    // when the request goes out, not when the check was asked for.
    const { account, brand, language, property } = currentState();
    // Unlike the check at launch, this one needs both levels: a device with brand data but no
    // property data reports false and asks nothing.
    if (!holdsData(brand) || !holdsData(property)) {
      yield* put(metaInfoActions.setDeviceUpdatedData(false));
      return;
    }
    const pairing_status = isCurrentlyPaired() ? 'paired' : 'unpaired';
    const fields = {
      access_token,
      brand_id: config.brandId,
      property_id: property.info?.id,
      brand_guest_services_timestamp: brand.guestServices?.timestamp,
      brand_presets_timestamp: brand.presetsTimestamp,
      property_guest_services_timestamp: property.guestServices?.timestamp,
      property_presets_timestamp: property.presetsTimestamp,
      user_timestamp: account.info?.timestamp,
      supported_languages: Object.keys(language.supportedLanguages ?? {}),
      need_iot_info: String(isIotTokenExpired()),
      device_uid,
      platform: platformName,
      app_version: appVersion,
      pairing_status,
    };
    const answer = yield* callRestApi(CHECK, POST, fields, aStatus);
    yield* put(metaInfoActions.setDeviceUpdatedData(answer));
    // The verdict is stored before any new fetch is requested. fetchAgain only puts actions, so
    // this saga doesn't wait for the fetched data.
    if (!answer.all_updated) yield* call(fetchAgain, answer, property.info?.id, pairing_status);
    // Stands apart from all_updated, because a new pass can come even when all data are current.
    // It is stored before the reconnect is requested, so that the connection can find it.
    if (answer.iot_info) {
      yield* put(featureActions.setIotData(answer.iot_info as IotPass));
      yield* put(featureActions.reConnectAws());
    }
  } catch {
    yield* put(metaInfoActions.setDeviceUpdatedData(false));
  }
}
