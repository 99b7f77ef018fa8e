/*
 * Opens the screens around a guest's stay: sharing access, pre-checkin, the guest list, events and
 * the address of the unit. Where data is needed, a request goes to the store first and the screen
 * follows at once; nothing here waits for the answer. Hotel and reservation are read from the
 * state at each tap, not kept from an earlier one.
 */
import { findNodeByType } from '#/core/service-tree';
import { currentState, getStore } from '#/core/state/store';
import { demoModeIgnoreRoomNumber } from '#/core/utils/demo-mode';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { navigate } from '#/navigation/navigation-service';
import { openLink } from '#/platform/pages/links';
import { showAlert } from '#/platform/touch/alert';
import { preCheckinActions } from '#/pre-checkin/pre-checkin-slice';
import { spaActions } from '#/spa/spa-slice';
import { rootOf, type Step } from './node-call';

const currentPropertyId = () => currentState().property.info?.id;
const ownReservation = () => currentState().account.info?.reservation ?? {};

export const shareAccess: Step = (run) => {
  // Without a reservation the request still goes out, with '0' for whatever is missing.
  const { booking_id, last_name } = ownReservation();
  getStore()?.dispatch(
    preCheckinActions.requestPreCheckinBooking({
      bookingId: String(booking_id ?? '0'),
      propertyId: currentPropertyId() ?? '0',
      counter: 0,
      lastName: String(last_name ?? '0'),
    }),
  );
  // The spread makes a copy, so the menu's own node isn't marked; if none is found, the copy holds
  // the parent_node alone.
  const node = { ...findNodeByType(rootOf(run), 'pre_checkin'), parent_node: 'sharing_access' };
  navigate('ReservationLoadingScreen', { goToBasicInformation: true, node });
};

export const openPreCheckin: Step = ({ node }) => {
  // Demo mode comes before the lookup setting and sends no request from here.
  if (demoModeIgnoreRoomNumber()) {
    navigate('ReservationLoadingScreen', { goToBasicInformation: true, navigateTo: 'upcomingStays', node });
  } else if (node.data?.booking_info?.upcoming_stay?.enable_automatic_lookup) {
    getStore()?.dispatch(preCheckinActions.requestUpComingStays({ propertyId: currentPropertyId(), counter: 0 }));
    navigate('ReservationLoadingScreen', { goToBasicInformation: true, node });
  } else {
    navigate('ReservationScreen', { node });
  }
};

export const openGuestList: Step = ({ node }) => {
  getStore()?.dispatch(pairingActions.getAllGuestInRoom());
  const params = { goToBasicInformation: false, navigateTo: 'residenceManageGuestList', node };
  navigate('ReservationLoadingScreen', params);
};

export const openEvents: Step = ({ node }) => {
  getStore()?.dispatch(spaActions.requestSpaIvvy({ hasItinerary: true }));
  navigate('ItinerarySpaIvvy', { node });
};

export const openUnitAddress: Step = () => {
  // Without a reservation or an address in it the tap does nothing.
  const address = String(ownReservation().google_map_url ?? '');
  if (address) openLink(address).catch(() => showAlert('Error', 'Something wrong when opening browser'));
};
