/*
 * Gathers the parts of the store that the root container's hooks and views react to into one flat
 * object.
 */
import { shallowEqual } from 'react-redux';
import { StartupComplete } from '#/core/launch/startup-slice';
import { isFixedDevice } from '#/core/meta-info-slice';
import type { RootState } from '#/core/state/root';
import { useAppSelector } from '#/core/state/store';

/** A change of any of these is an update of the whole app; some steps of the root container follow every update. */
const watchedState = (state: RootState) => ({
  isStarted: StartupComplete(state),
  isInRoom: isFixedDevice(state),
  accountToken: state.account.token,
  accountInfo: state.account.info,
  brandPresets: state.brand.presets,
  propertyPresets: state.property.presets,
  pairingFetching: state.pairingRoom.pairingFetching,
  pairingRoomInfo: state.pairingRoom.info,
  payMyTabFetching: state.store.payMyTabFetching,
  openChatFetching: state.smooch.openChatFetching,
  popupMessagePayload: state.metaInfo.popupMessagePayload,
  lockDevice: state.metaInfo.lockDevice,
  appLocked: state.metaInfo.appLocked,
  disableDockClock: state.metaInfo.disableDockClock,
  chargingDockClock: state.metaInfo.chargingDockClock,
  mobileLaunchError: state.metaInfo.mobileLaunchError,
  mobileLaunchFetching: state.metaInfo.mobileLaunchFetching,
  restartAppFetching: state.metaInfo.restartAppFetching,
  errorMessage: state.metaInfo.errorMessage,
  screenName: state.metaInfo.onScreenName,
  isAlreadyMounted: state.metaInfo.isAlreadyMounted,
});

/**
 * Derived from the selector, so a field added there is at once available to every hook that takes
 * this type.
 */
export type WatchedState = ReturnType<typeof watchedState>;

/**
 * The selector builds a new object on each run, so the fields are compared one by one; by
 * identity, every dispatch would look like a change. Effects that depend on the whole object
 * therefore run again when any one field changes, and each field added makes them run more often.
 */
export const useWatchedState = () => useAppSelector(watchedState, shallowEqual);
