/*
 * Loads the current hotel and what belongs to it: its record, menu, rooms, delivery places, staff
 * and chat data, and whether a room is paired. An action reaches its generator through the table
 * at the end, and the result goes back to the store as a success or a failure. Menu, rooms,
 * delivery places and staff are asked for by the id of the hotel in the store, so that hotel has
 * to be there first. A pull to refresh loads nothing itself: it dispatches other requests and
 * waits for their outcome.
 */
import { call, delay, put, race, take } from 'typed-redux-saga';
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { getAppToken } from '#/core/backend/app-token';
import { callBackend, callRestApi, waitForTurn } from '#/core/backend/backend';
import { list, record } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { callRefreshToken, getUserToken } from '#/core/backend/user-token';
import { config } from '#/core/config';
import { startupActions } from '#/core/launch/startup-slice';
import { isSingleApp } from '#/core/levels';
import type { Id } from '#/core/records';
import { startTimeOutFunction, stopTimeOutFunction } from '#/core/retry-timers';
import { type GuestServicesReply, separateNodes } from '#/core/service-tree';
import { featureActions } from '#/core/state/feature-actions';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { forSameHotel, forSameUser } from '#/core/state/while-same';
import { defineWorker, onLatest } from '#/core/state/worker';
import { existLanguage } from '#/i18n/exist-language';
import type { SupportedLanguages } from '#/i18n/language-slice';
import { offerLanguages } from '#/i18n/offer-languages';
import { findNearest, search } from '#/property/search/find-properties-worker';
import { replacePresetsPropertyToCompany } from '#/theme/preset-looks';
import type { LevelReply, PropertyInfo } from './property-records';
import {
  type DeliveryLocation,
  type PropertyChat,
  type PropertyRoom,
  type PropertyStaff,
  propertyActions,
} from './property-slice';

/**
 * The default id is read anew at each call, so it is the hotel that is current at that moment. For
 * hotel 12, pathOf('rooms') gives v5/properties/12/rooms.
 */
const pathOf = (part: string, id: Id = currentState().property.info?.id ?? '') =>
  `v5/properties/${encodeURIComponent(id)}/${part}`;

/** While a room is paired, its hotel stays the current one. An answer that tells of no hotel takes none away. */
function mayBecomeCurrent(info?: PropertyInfo) {
  const paired = currentState().pairingRoom.info;
  // With a room of hotel 14 paired, an answer for 14 passes and one for 12 doesn't. A pairing that
  // names no room lets no hotel through.
  return info && (!paired || (paired.room && paired.room.property_id === info.actions?.property_id));
}

function* loadProperty({ requestAction }: Action<typeof propertyActions.propertyGetAllDataRequest>) {
  try {
    yield* call(waitForTurn);
    // The language chosen for the hotel counts only in a company app; otherwise, or when none was
    // chosen, the app's language is used.
    const chosen = config.enableCompanyApp && currentState().language.currentPropertyLanguage;
    const query = { language: chosen || existLanguage() };
    const path = pathOf('all_data', requestAction.id);
    const reply = yield* callBackend(path, GET, query, record<LevelReply<PropertyInfo>>('info'));
    // Checked after the answer, so a pairing made during the load counts too. An error without
    // text is reported as "Failed", and the hotel in the store stays.
    if (!mayBecomeCurrent(reply.info)) throw new Error();
    yield* call(offerLanguages, reply.info?.supported_languages);
    // The converted presets and services must follow the spread, or the raw ones of the reply
    // would be stored.
    yield* put(
      propertyActions.setPropertyData({
        ...reply,
        presets: replacePresetsPropertyToCompany(reply.presets),
        guest_services: separateNodes(reply.guest_services),
      }),
    );
  } catch (error) {
    yield* put(propertyActions.propertyGetAllDataFailure(messageOf(error)));
  }
  // Stands outside the try, so the pairing ends after a failed load as well. Until then
  // mayBecomeCurrent still sees the paired room.
  if (requestAction.events === 'unpairRooms') yield* put(featureActions.unpairRoomSuccess());
}

function* loadSingleProperty() {
  const id = config.brandSinglePropertyId;
  // Goes through the action instead of calling loadProperty, so the flags are raised and the same
  // guard applies as for any other load.
  if (isSingleApp() && id) yield* put(propertyActions.propertyGetAllDataRequest({ id }));
}

interface ServicesReply {
  /** With polling: "fetching" until the tree is ready, then "finish". */
  status?: string;
  guest_service?: GuestServicesReply;
  info?: { supported_languages?: SupportedLanguages };
}

/**
 * The timer is started and stopped under this one key, which is spelled like the action that asks
 * for the menu.
 */
const POLL = 'requestPropertyGuestServices';
const POLL_EVERY = 3000;
/**
 * Counts questions, not repeats: the counter runs from 0 to 19, and at 19 the sum 19 + 1 reaches
 * the limit, so no twenty-first question follows.
 */
const POLL_LIMIT = 20;

/** The hotel's menu in the current language. The backend may need a while to translate it: then it is asked again. */
function* loadGuestServices({ propertyServicesAction }: Action<typeof propertyActions.requestPropertyGuestServices>) {
  const { counter = 0, enablePolling = false } = propertyServicesAction ?? {};
  // A new round takes over from a timer that is still waiting, so two rounds don't run side by
  // side.
  if (enablePolling) stopTimeOutFunction(POLL);
  try {
    const query = { language: existLanguage(), enable_polling: enablePolling };
    const reply = yield* callBackend(pathOf('guest_services'), GET, query, record<ServicesReply>());
    if (enablePolling && reply.status === 'fetching') {
      if (counter + 1 >= POLL_LIMIT) throw new Error('timeout error');
      startTimeOutFunction(POLL, POLL_EVERY, counter + 1, { enablePolling });
      // Neither success nor failure is reported here, so `fetching` stays true until a later round
      // ends it.
      return;
    }
    // With polling, any status but "finish" is a failure by now; without it the status isn't
    // looked at.
    if (enablePolling && reply.status !== 'finish') throw new Error('Error');
    // An answer without a tree counts as a failure, so it can't replace the menu that is already
    // there.
    if (!reply.guest_service?.tree) throw new Error();
    yield* call(offerLanguages, reply.info?.supported_languages);
    yield* put(propertyActions.propertyGuestServicesSuccess({ guest_services: separateNodes(reply.guest_service) }));
  } catch (error) {
    yield* put(propertyActions.propertyGuestServicesFailure(messageOf(error)));
  }
}

/** Waits for one of the actions, as long as for an answer of the backend. */
function* waitFor(...types: string[]) {
  // Ends in the same way after an action and after the time-out; the caller can't tell which it
  // was and has to look at the state.
  yield* race([take(types), delay(config.apiRequestTimeout)]);
}

/** A signed-in guest's room brings its hotel along; anybody else gets the current hotel anew. */
function* refresh() {
  try {
    // Comes before the token is read, since the next line decides by it whether this is a
    // signed-in guest.
    yield* call(callRefreshToken);
    if (getUserToken()) {
      yield* put(featureActions.autoPairRequest());
      // An in-room tablet that has paired a moment ago only ends its wait.
      yield* waitFor(
        'PAIR_TO_ROOM_SUCCESS',
        'PAIR_TO_ROOM_FAILURE',
        'PAIR_TO_ROOM_FAILURE_NOT_CLEAR_INFO',
        'RESET_FETCHING',
      );
    }
    // Read only now, because the pairing awaited above may have changed both the room and the
    // hotel.
    const { account, pairingRoom, property } = currentState();
    // Skipped when a guest is signed in and a room is paired, and when there is no hotel to load.
    if (property.info?.id && !(account.info && pairingRoom.info)) {
      yield* put(propertyActions.propertyGetAllDataRequest({ id: property.info.id }));
      // A failed load ends the wait too. Its message is kept as the hotel's error, while the pull
      // itself still counts as done.
      yield* waitFor(propertyActions.setPropertyData.type, propertyActions.propertyGetAllDataFailure.type);
    }
    yield* put(propertyActions.pullToRequestSuccess());
  } catch (error) {
    yield* put(propertyActions.pullToRequestFailure(messageOf(error)));
  }
}

function* loadRooms() {
  try {
    yield* put(propertyActions.roomNumbersSuccess(yield* callBackend(pathOf('rooms'), GET, {}, list<PropertyRoom>())));
  } catch (error) {
    yield* put(propertyActions.roomNumbersFailure(messageOf(error)));
  }
}

/** Where an order can be brought is the same for everybody: the app asks in its own name. */
function* loadLocations() {
  try {
    const access_token = yield* call(getAppToken);
    const locations = yield* callRestApi(pathOf('locations'), GET, { access_token }, list<DeliveryLocation>());
    yield* put(propertyActions.locationsSuccess(locations));
  } catch (error) {
    yield* put(propertyActions.locationsFailure(messageOf(error)));
  }
}

function* loadStaff() {
  try {
    yield* put(
      propertyActions.requestStaffsSuccess(
        yield* callBackend(pathOf('staffs'), GET, {}, record<PropertyStaff>('staffs')),
      ),
    );
  } catch (error) {
    yield* put(propertyActions.requestStaffsFailure(messageOf(error)));
  }
}

function* loadRoomStatus({ room_id }: Action<typeof propertyActions.requestRoomStatus>) {
  try {
    const path = `v5/rooms/${encodeURIComponent(room_id)}/room_status`;
    yield* put(
      propertyActions.requestRoomStatusSuccess(yield* callBackend(path, GET, {}, record<{ paired?: boolean }>())),
    );
  } catch {
    yield* put(propertyActions.requestRoomStatusFailure());
  }
}

/** What the chat service wants to know before it opens a hotel's chat. */
function* loadPropertyChat({ propertyIdAction }: Action<typeof propertyActions.requestPropertySmooch>) {
  const { propertyId, title, openChat } = propertyIdAction;
  try {
    const chat = yield* callBackend(pathOf('smooch_user_jwt', propertyId), GET, {}, record<PropertyChat>());
    // Without a token no window opens, but the chat data below are stored all the same.
    if (openChat && chat.property_smooch_user_jwt) {
      yield* put(
        guestChatActions.requestOpenChatWindow({
          smoochAppId: chat.property_smooch_app_id,
          smoochUserId: String(currentState().account.info?.id ?? ''),
          smoochJwtToken: chat.property_smooch_user_jwt,
          smoochConversationHeader: title || chat.property_name,
        }),
      );
    }
    // The id comes after the spread, so the stored chat carries the id that was asked for,
    // whatever the reply says.
    yield* put(propertyActions.propertySmoochSuccess({ ...chat, property_id: propertyId }));
  } catch (error) {
    yield* put(propertyActions.propertySmoochFailure(messageOf(error)));
  }
}

/**
 * The four loads that take their id from the current hotel are wrapped in forSameHotel, along with
 * their failure action. A new load that calls pathOf without an id belongs with them.
 */
export const propertyWorker = defineWorker(
  onLatest(startupActions.startupComplete, loadSingleProperty),
  onLatest(propertyActions.propertyGetAllDataRequest, forSameUser(loadProperty)),
  onLatest(propertyActions.requestNearestProperties, findNearest),
  onLatest(propertyActions.requestSearchProperties, search),
  onLatest(
    propertyActions.requestPropertyGuestServices,
    forSameHotel(loadGuestServices, propertyActions.propertyGuestServicesFailure),
  ),
  onLatest(propertyActions.pullToRequest, forSameUser(refresh)),
  onLatest(propertyActions.requestRoomNumbers, forSameHotel(loadRooms, propertyActions.roomNumbersFailure)),
  onLatest(propertyActions.requestLocations, forSameHotel(loadLocations, propertyActions.locationsFailure)),
  onLatest(propertyActions.requestStaffs, forSameHotel(loadStaff, propertyActions.requestStaffsFailure)),
  onLatest(propertyActions.requestRoomStatus, loadRoomStatus),
  onLatest(propertyActions.requestPropertySmooch, forSameUser(loadPropertyChat)),
);
