/*
 * Sets out the records, state and actions of pre-checkin. The state starts as an empty object and
 * its fields are all optional, so readers must expect undefined as well as the null that some
 * fields allow.
 */
import type { Id } from '#/core/records';
import { defineActions, defineReducer } from '#/core/state/slice';

export interface BookingRequest {
  bookingId: Id;
  propertyId: Id;
  counter: number;
  lastName?: string;
}

/** The signed-in guest's stay as outside services know it. */
export interface ReservationInfo {
  guest_id?: Id;
  reservation_id?: Id;
  folio_id?: Id;
  property_id?: Id;
}

/** A card as the guest may see it again. */
export interface CreditCard {
  card_holder_name: string;
  /** The last four digits. */
  card_number: string;
  exp: string;
}

export interface PreCheckinState {
  windcavePaymentTransactionFetching?: boolean;
  windcavePaymentTransactionError?: string | null;
  windcavePaymentTransactionStatusError?: string | null;
  /**
   * Typed as unknown, so its shape has to be checked before a field is read.
   */
  windcavePaymentTransactionStatusPayload?: unknown;
  reservationInfoPayload?: ReservationInfo | null;
  newBookingPayload?: { booking?: Record<string, unknown> };
}

export const INITIAL_STATE: PreCheckinState = {};

export const preCheckinActions = defineActions({
  resetWindcavePaymentTransaction: () => ({}),
  requestWindcavePaymentTransaction: () => ({}),
  // The argument is wrapped under a key of its own name, as { addCreditCardData: card }; whoever
  // takes the action has to unwrap it.
  addCreditCardData: (addCreditCardData: CreditCard) => ({ addCreditCardData }),
  requestReservationInfo: () => ({}),
  requestPreCheckinBooking: (preCheckinBookingAction: BookingRequest) => ({ preCheckinBookingAction }),
  // The property may be left out here, unlike in a booking request.
  requestUpComingStays: (upComingStaysAction: { propertyId?: Id; counter: number }) => ({ upComingStaysAction }),
});

export const reducer = defineReducer<PreCheckinState, typeof preCheckinActions>(INITIAL_STATE, {});
