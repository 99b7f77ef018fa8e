/*
 * Holds one-shot timers under fixed names, each of which dispatches its own store actions when it
 * goes off. Arming a name looks up the function that builds its actions, and the map of pending
 * timers keeps at most one timer for a name. Nothing here repeats or counts by itself: the count
 * comes from whoever arms the timer and is handed on unchanged, so another round needs another
 * call.
 */
import type { UnknownAction } from 'redux';
import { getStore } from '#/core/state/store';
import type { Id } from './records';

/**
 * A bare id suits the builders that were given an `idField`; the others spread an object into the
 * action. The count is written after the details and so wins over a `counter` among them.
 */
type Details = Id | object;
type ActionsOf = (counter?: number, details?: Details) => UnknownAction[];

/** A question asked again with the next count. Where the details are just an id, `idField` names it. */
const poll =
  (type: string, field: string, idField?: string): ActionsOf =>
  (counter, details) => [
    { type, [field]: { ...(idField ? { [idField]: details } : (details as object | undefined)), counter } },
  ];

/**
 * Here id and count lie one level deeper, under `data`: recording 200 with count 1 gives
 * `statusRecordAction: { data: { timestamp: 200, counter: 1 } }`.
 */
const itemPoll =
  (type: string, field: string, idField: string): ActionsOf =>
  (counter, details) => [{ type, [field]: { data: { [idField]: details, counter } } }];

const timers = {
  // What happens unless a push message brings the answer first.
  requestDataNewFolio: () => [
    { type: 'REQUEST_DATA_NEW_FOLIO', guestFolioAction: { checked_in_id: '', ignore_error: true } },
  ],
  // Both actions go out in this order within the same tick.
  requestGetSpaItineraries: () => [
    { type: 'PREPARE_SPA_ITINERARIES_SUCCESS', prepareSpaItinerariesPayload: { externalServiceDataId: '' } },
    { type: 'REQUEST_GET_SPA_ITINERARIES', getSpaItinerariesAction: { externalServiceDataId: '', ignore_error: true } },
  ],
  requestUserProfileNightStay: () => [{ type: 'REQUEST_USER_PROFILE_NIGHT_STAY' }],
  // Takes neither count nor details; whatever is passed when arming it is ignored.
  requestLogoutBackground: () => [{ type: 'REQUEST_LOGOUT' }],

  requestZenotiRequest: poll('ZENOTI_REQUEST', 'zenotiAction', 'locationId'),
  requestZenotiAvailability: poll('REQUEST_ZENOTI_AVAILABILITY', 'zenotiAvailabilityAction'),
  requestZenotiLockTimeSlot: poll('REQUEST_ZENOTI_LOCK_TIME_SLOT', 'zenotiLockTimeSlotAction'),
  requestZenotiBookSlot: poll('REQUEST_ZENOTI_BOOK_SLOT', 'zenotiSlotAction'),
  upcomingStaysRequest: poll('REQUEST_UP_COMING_STAYS', 'upComingStaysAction'),
  // Needs an object as details: taking `undefined` apart would throw, and only once the timer goes
  // off.
  requestPreCheckinBooking: (counter, details) => {
    const { lastName, ...booking } = details as { lastName?: string };
    // Spreading an empty or missing last name adds nothing, so the key itself is absent from the
    // action.
    const preCheckinBookingAction = { ...booking, ...(lastName && { lastName }), counter };
    return [{ type: 'REQUEST_PRE_CHECKIN_BOOKING', preCheckinBookingAction }];
  },
  statusSendBookingRequest: poll('REQUEST_STATUS_SEND_BOOKING', 'statusSendBookingAction', 'bookingId'),
  requestVerificationData: poll('REQUEST_VERIFICATION_DATA', 'verificationDataAction'),
  requestWindcavePaymentLinkStatus: poll('REQUEST_WINDCAVE_PAYMENT_LINK_STATUS', 'windcavePaymentLinkStatusAction'),
  requestWindcavePaymentTransactionStatus: poll(
    'REQUEST_WINDCAVE_PAYMENT_TRANSACTION_STATUS',
    'windcavePaymentTransactionStatusAction',
  ),
  getUpdateLicensePlateStatus: poll('GET_UPDATE_LICENSE_PLATE_STATUS', 'updateLicensePlateStatusAction'),
  socialLoginRequest: poll('REQUEST_SOCIAL_LOGIN', 'socialLoginAction'),
  requestGetUser: poll('REQUEST_GET_USER', 'requestGetUserAction'),
  requestPropertyGuestServices: poll('REQUEST_PROPERTY_GUEST_SERVICES', 'propertyServicesAction'),
  getPaymentMethod: poll('GET_PAYMENT_METHOD', 'paymentMethodAction'),
  requestPaymentStore: poll('REQUEST_PAYMENT', 'paymentAction'),
  requestHotelKeyPaymentLink: poll('REQUEST_HOTEL_KEY_PAYMENT_LINK', 'hotelKeyPaymentLinkAction'),
  requestExpressCheckoutStatus: poll('REQUEST_EXPRESS_CHECKOUT_STATUS', 'expressCheckoutStatusAction'),
  requestPayPlusPaymentStatus: poll('REQUEST_PAY_PLUS_PAYMENT_STATUS', 'payPlusPaymentStatusAction'),
  getUpdateLicensePlateRoomUserStatus: poll(
    'GET_UPDATE_LICENSE_PLATE_ROOM_USER_STATUS',
    'updateLicensePlateRoomUserStatusAction',
  ),
  requestCasting: poll('REQUEST_CASTING', 'requestCastingAction'),
} satisfies Record<string, ActionsOf>;

/** One timer a message or a recording: its id ends the timer's name. */
const itemTimers = {
  getStatusMessageRequest: itemPoll('REQUEST_GET_STATUS_MESSAGE', 'getStatusMessageAction', 'messageId'),
  getStatusRecordRequest: itemPoll('REQUEST_STATUS_RECORD', 'statusRecordAction', 'timestamp'),
};

/**
 * Either a key of `timers` or a beginning from `itemTimers` with an id behind it, such as
 * `getStatusRecordRequest100`. A new entry in one of the two tables extends this type by itself.
 */
export type TimerName = keyof typeof timers | `${keyof typeof itemTimers}${Id}`;

/**
 * Whole names are tried first, then beginnings. The id in the name is not read; it only keeps the
 * timers apart, and the action takes its id from the details.
 */
function actionsOf(name: TimerName): ActionsOf | undefined {
  if (name in timers) return timers[name as keyof typeof timers];
  return Object.entries(itemTimers).find(([start]) => name.startsWith(start))?.[1];
}

/**
 * An entry stays from arming until its timer goes off or is stopped.
 */
const pending = new Map<TimerName, ReturnType<typeof setTimeout>>();

export function stopTimeOutFunction(name: TimerName) {
  // For a name with nothing pending this clears `undefined`, which does nothing.
  clearTimeout(pending.get(name));
  pending.delete(name);
}

/** Whoever signs out waits for nothing any more. Their room's tablet goes on looking for the next guest. */
export function stopTimers() {
  // The names are copied before the walk, since each stop deletes from the map.
  for (const name of [...pending.keys()]) if (name !== 'requestGetUser') stopTimeOutFunction(name);
}

/** Dispatches the name's action after the delay, in place of what was pending under that name. */
export function startTimeOutFunction(name: TimerName, delay: number, counter?: number, details?: Details) {
  stopTimeOutFunction(name);
  const build = actionsOf(name);
  if (!build) return;
  const fire = () => {
    // Deleted before dispatching: if a dispatch arms the same name again at once, deleting
    // afterwards would drop the new entry, and that timer could no longer be stopped.
    pending.delete(name);
    // The store is looked up when the timer goes off, and without one the actions are dropped.
    for (const action of build(counter, details)) getStore()?.dispatch(action);
  };
  pending.set(name, setTimeout(fire, delay));
}
