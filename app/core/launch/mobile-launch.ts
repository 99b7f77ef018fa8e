/*
 * Asks the backend for the launch data in one request and spreads the reply over the store. The
 * property goes first, then the brand, whose services a company's app falls back on, then the
 * company. Only after that does `mobileLaunchSuccess` record the device type and end the fetching
 * flag. An error at any step ends in `mobileLaunchFailure` instead, and whatever was stored before
 * it stays stored.
 */
import { call, put } from 'typed-redux-saga';
import { getAppToken } from '#/core/backend/app-token';
import { askBackend } from '#/core/backend/ask-backend';
import { record } from '#/core/backend/expected';
import { messageOf, validateOrThrowApiResponse } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { callRefreshToken, getProfileId, getUserToken } from '#/core/backend/user-token';
import { config } from '#/core/config';
import { type DeviceType, isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { type GuestServices, separateNodes } from '#/core/service-tree';
import { featureActions } from '#/core/state/feature-actions';
import { currentState } from '#/core/state/store';
import { existLanguage } from '#/i18n/exist-language';
import { languageActions, type SupportedLanguages } from '#/i18n/language-slice';
import { offerLanguages } from '#/i18n/offer-languages';
import { switchLanguage } from '#/i18n/translate';
import { appVersion, platformName } from '#/platform/device/device';
import { goAndroidFullScreen } from '#/platform/device/full-screen';
import type { BrandInfo, CompanyInfo, LevelReply, PropertyInfo } from '#/property/property-records';
import { replacePresetsPropertyToCompany } from '#/theme/preset-looks';
import { getDeviceUIDForCore } from './device-identity';

/**
 * `device_type` is the field that the validation is given. The languages come in two places: those
 * at the top go with the brand and the company, those under `info` with the property.
 */
interface LaunchReply {
  device_type?: DeviceType;
  property?: LevelReply<PropertyInfo>;
  brand?: LevelReply<BrandInfo>;
  company?: LevelReply<CompanyInfo> & { brands?: unknown[]; partner?: unknown };
  supported_languages?: SupportedLanguages;
  info?: { supported_languages?: SupportedLanguages };
}

/** Asks for the launch data, and once more with the app's token when the backend no longer knows the user. */
function* fetchLaunchData() {
  const device_uid = yield* call(getDeviceUIDForCore);
  // Must come before `getUserToken`, so that the token read there is the one left after the
  // refresh.
  yield* call(callRefreshToken);
  const userToken = getUserToken();
  const appToken = yield* call(getAppToken);
  const { brand, property } = currentState();

  // A function, because the same question may be asked twice with different tokens. `bt` and `pt`
  // carry the timestamps of the guest services already held for the brand and the property.
  const request = (access_token?: string | null) =>
    call(askBackend, 'v5/mobile/launch', GET, {
      language: config.enableCompanyApp ? 'en' : existLanguage(),
      app_version: appVersion,
      platform: platformName,
      ...(!config.enableCompanyApp && { brand_id: config.brandId }),
      device_uid,
      profile_id: String(getProfileId()),
      access_token: String(access_token ?? undefined),
      bt: brand.guestServices?.timestamp,
      pt: property.guestServices?.timestamp,
    });

  let response = yield* request(userToken ?? appToken);
  // 404 in answer to a user's token means that the user is gone, so the guest is signed out as
  // well. A 401 leaves the account alone.
  if (userToken && response.status === 404) yield* put(featureActions.requestLogout());
  // With a user token, a 401 or 404 leads to a second request with the app's token, and that reply
  // is the one validated below. Without a user token the first request already used the app's, so
  // it isn't repeated.
  if (userToken && (response.status === 404 || response.status === 401)) response = yield* request(appToken);
  return validateOrThrowApiResponse(response, record<LaunchReply>('device_type'));
}

function* storeProperty({ property, info }: LaunchReply) {
  // A reply without a property leaves the stored one as it is; `storeBrand` has no such check and
  // always dispatches.
  if (!property) return;
  yield* put(
    featureActions.setPropertyData({
      ...property,
      presets: replacePresetsPropertyToCompany(property.presets),
      guest_services: separateNodes(property.guest_services),
    }),
  );
  yield* call(offerLanguages, info?.supported_languages);
}

function* storeBrand({ brand, supported_languages }: LaunchReply) {
  const guest_services: GuestServices = brand?.guest_services ? separateNodes(brand.guest_services) : {};
  yield* put(featureActions.setBrandData({ ...brand, guest_services }));
  yield* put(languageActions.setSupportedLanguages(supported_languages));
  // Handed to `storeCompany`, which uses them when the company brings none of its own.
  return guest_services;
}

function* storeCompany({ company, supported_languages }: LaunchReply, brandServices: GuestServices) {
  const guest_services = company?.guest_services ? separateNodes(company.guest_services) : brandServices;
  yield* put(featureActions.setCompanyData({ ...company, guest_services }));
  yield* put(languageActions.setSupportedLanguages(supported_languages));
  yield* put(languageActions.setCompanySupportedLanguages(supported_languages));
  // Read after the languages are stored. An empty or missing code becomes 'en'.
  const code = currentState().language.currentLanguage || 'en';
  yield* put(languageActions.setLanguageComplete(code));
  yield* call(switchLanguage, code);
}

/** An in-room tablet that the backend has released signs its guest out. */
function* settleFixedDevice({ device_type }: LaunchReply) {
  if (platformName === 'android') yield* call(goAndroidFullScreen);
  // Only reached when the device was a fixed one before this launch, so a guest's own phone is
  // never signed out here.
  if (device_type !== 'fixed_device' && currentState().account.info) yield* put(featureActions.requestLogout());
}

/** One request that brings the brand, the current property, the languages and what kind of device this is. */
export function* requestMobileLaunch() {
  // Taken before the request because `mobileLaunchSuccess` replaces the device type, while
  // `settleFixedDevice` is about what the device was until now.
  const wasFixedDevice = isFixedDevice();
  // Storing the supported languages can change what `existLanguage` answers. If the device asked
  // in one language and ends up with another, the brand's data is requested again at the end.
  const askedIn = existLanguage();
  try {
    const reply = yield* call(fetchLaunchData);
    yield* call(storeProperty, reply);
    const brandServices = yield* call(storeBrand, reply);
    // Must follow `storeBrand`: it needs the services returned there, and its own
    // `setSupportedLanguages` has to be the last one.
    if (config.enableCompanyApp) yield* call(storeCompany, reply, brandServices);
    if (wasFixedDevice) yield* call(settleFixedDevice, reply);
    // A company's app has already switched its language in `storeCompany`.
    if (!config.enableCompanyApp) yield* call(switchLanguage, existLanguage());
    yield* put(metaInfoActions.mobileLaunchSuccess(reply));
    // The first reply tells whether the hotel speaks the device's language.
    if (existLanguage() !== askedIn) yield* put(featureActions.brandGetAllDataRequest());
  } catch (error) {
    // The texts are needed after a failure too, since the screens open without the backend.
    if (!config.enableCompanyApp) yield* call(switchLanguage, existLanguage());
    yield* put(metaInfoActions.mobileLaunchFailure(messageOf(error)));
  }
}
