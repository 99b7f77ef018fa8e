import type { Id } from '#/core/records';
import { defineActions, defineReducer } from '#/core/slice';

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

export interface PreCheckinState {
  reservationInfoPayload?: ReservationInfo | null;
  newBookingPayload?: { booking?: Record<string, unknown> };
}

export const INITIAL_STATE: PreCheckinState = {};

export const preCheckinActions = defineActions({
  requestReservationInfo: () => ({}),
  requestPreCheckinBooking: (preCheckinBookingAction: BookingRequest) => ({ preCheckinBookingAction }),
  requestUpComingStays: (upComingStaysAction: { propertyId?: Id; counter: number }) => ({ upComingStaysAction }),
});

export const reducer = defineReducer<PreCheckinState, typeof preCheckinActions>(INITIAL_STATE, {});
