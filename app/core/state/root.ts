/*
 * Joins the reducers into one state and runs the workers side by side. An action passes through
 * `reducers`: at sign-out `afterSignOut` first replaces the state, and then the slices receive the
 * same action on top of it, so a slice can still answer `logoutSuccess` itself. With other actions
 * the state reaches the slices untouched. The keys given to `combineReducers` also serve as names
 * in `kept-state.ts` and, behind a prefix, as storage keys, so state kept under a name is no
 * longer found once that name changes.
 */
import { combineReducers } from 'redux';
import { all, call } from 'redux-saga/effects';
import { reducer as account } from '#/account/account-slice';
import { accountWorker } from '#/account/account-worker';
import { reducer as smooch } from '#/chat/guest/guest-chat-slice';
import { guestChatWorker } from '#/chat/guest/guest-chat-worker';
import { reducer as staffMenus } from '#/chat/staff/staff-chat-slice';
import { staffChatWorker } from '#/chat/staff/staff-chat-worker';
import { analyticsWorker } from '#/core/analytics-worker';
import { reducer as appState } from '#/core/launch/app-state-slice';
import { appStateWorker } from '#/core/launch/app-state-worker';
import { reducer as startup } from '#/core/launch/startup-slice';
import { startupWorker } from '#/core/launch/startup-worker';
import { reducer as metaInfo } from '#/core/meta-info-slice';
import { metaInfoWorker } from '#/core/meta-info-worker';
import { reducer as soti } from '#/fixed-device/about/device-management-slice';
import { deviceManagementWorker } from '#/fixed-device/about/device-management-worker';
import { careWorker } from '#/fixed-device/care/care-worker';
import { reducer as fixDevice } from '#/fixed-device/set-up/set-up-slice';
import { setUpWorker } from '#/fixed-device/set-up/set-up-worker';
import { reducer as folio } from '#/folio/folio-slice';
import { folioWorker } from '#/folio/folio-worker';
import { reducer as hub } from '#/hub/hub-slice';
import { hubWorker } from '#/hub/hub-worker';
import { reducer as pairingRoom } from '#/hub/pairing/pairing-slice';
import { pairingWorker } from '#/hub/pairing/pairing-worker';
import { reducer as language } from '#/i18n/language-slice';
import { languageWorker } from '#/i18n/language-worker';
import { reducer as mobileKey } from '#/keys/mobile-key-slice';
import { mobileKeyWorker } from '#/keys/mobile-key-worker';
import { lobbyFilterWorker } from '#/lobby/lobby-filter-worker';
import { reducer as membership } from '#/loyalty/membership-slice';
import { membershipWorker } from '#/loyalty/membership-worker';
import { reducer as preCheckin } from '#/pre-checkin/pre-checkin-slice';
import { preCheckinWorker } from '#/pre-checkin/pre-checkin-worker';
import { reducer as brand } from '#/property/brand-slice';
import { brandWorker } from '#/property/brand-worker';
import { reducer as company } from '#/property/company-slice';
import { companyWorker } from '#/property/company-worker';
import { reducer as location } from '#/property/location-slice';
import { locationWorker } from '#/property/location-worker';
import { reducer as property } from '#/property/property-slice';
import { propertyWorker } from '#/property/property-worker';
import { reducer as huawei } from '#/push/huawei-slice';
import { reducer as pushNotifications } from '#/push/push-slice';
import { pushWorker } from '#/push/push-worker';
import { reducer as guestRequest } from '#/requests/guest-request-slice';
import { guestRequestWorker } from '#/requests/guest-request-worker';
import { reducer as store } from '#/shop/shop-slice';
import { shopWorker } from '#/shop/shop-worker';
import { reducer as spaBooker } from '#/spa/spa-slice';
import { spaWorker } from '#/spa/spa-worker';
import { featureActions } from './feature-actions';
import { afterSignOut } from './kept-state';

/** The one place that knows every slice and every worker. */
const slices = combineReducers({
  startup,
  account,
  location,
  language,
  property,
  metaInfo,
  guestRequest,
  pushNotifications,
  appState,
  brand,
  hub,
  pairingRoom,
  folio,
  smooch,
  store,
  soti,
  spaBooker,
  fixDevice,
  mobileKey,
  preCheckin,
  staffMenus,
  huawei,
  membership,
  company,
});

/**
 * Derived from the reducers, so a new slice shows up here by itself. `kept-state.ts` and
 * `persistence.ts` import it as a type only, which avoids a circular import at run time.
 */
export type RootState = ReturnType<typeof slices>;

/**
 * An undefined state makes the slices fall back to their own defaults. The result is the store's
 * usual starting state, the base that `afterSignOut` fills in, and the list of names from which
 * `keepState` picks what to store.
 */
export const initialState = slices(undefined, { type: '' });

/** Whoever signs in next finds nothing of the last person's, whichever slice it was in. */
export const reducers: typeof slices = (state, action) =>
  slices(
    state && action.type === featureActions.logoutSuccess.type ? afterSignOut(state as RootState, initialState) : state,
    action,
  );

/**
 * Not a mirror of the slices: `lobbyFilterWorker`, `analyticsWorker` and `careWorker` have no
 * slice here, and `huawei` has no worker. A worker that is missing from this list is never
 * started, even if its slice is registered above.
 */
const workerRoots = [
  startupWorker,
  accountWorker,
  locationWorker,
  languageWorker,
  propertyWorker,
  metaInfoWorker,
  guestRequestWorker,
  lobbyFilterWorker,
  pushWorker,
  guestChatWorker,
  appStateWorker,
  analyticsWorker,
  hubWorker,
  folioWorker,
  shopWorker,
  deviceManagementWorker,
  pairingWorker,
  brandWorker,
  spaWorker,
  setUpWorker,
  careWorker,
  mobileKeyWorker,
  preCheckinWorker,
  staffChatWorker,
  membershipWorker,
  companyWorker,
];

/**
 * `createStore` runs this once, after the store has been built, and returns the task as `workers`.
 */
export function* rootWorker() {
  // `all` starts the calls together and ends when the last one has returned. An error that escapes
  // one worker cancels the others that still run, so a worker has to catch what it can survive.
  yield all(workerRoots.map((root) => call(root)));
}
