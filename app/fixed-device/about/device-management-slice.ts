/*
 * Keeps what the device-management agent has said about this tablet: its status, its id and the
 * errors of asking. A request action stores just its argument and serves as the signal for the
 * worker, which answers with a success or failure action. The screen and the row builder read the
 * results from here.
 */
import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import type { DeviceManagementStatus } from '#/platform/kits/device-management';

export interface DeviceManagementState {
  /** Under which the hotel's device-management service knows this tablet. */
  mdmDeviceId?: string | null;
  /**
   * Whatever the latest request carried; it is not a sign that a request is still running.
   */
  sotiDeviceIdAction?: unknown;
  /**
   * A failure changes this field alone, so an id learned earlier remains.
   */
  sotiDeviceIdError?: string;
  sotiStatusAction?: unknown;
  /**
   * Absent until the first success; a new one makes the About screen open its alert.
   */
  sotiStatusPayload?: DeviceManagementStatus;
  sotiStatusError?: string;
}

/**
 * Empty, so "not asked yet" shows as an undefined id, while an empty answer stores null.
 */
export const INITIAL_STATE: DeviceManagementState = {};

export const deviceManagementActions = defineActions({
  requestSotiStatus: (sotiStatusAction?: unknown) => ({ sotiStatusAction }),
  sotiStatusSuccess: (sotiStatusPayload: DeviceManagementStatus) => ({ sotiStatusPayload }),
  sotiStatusFailure: (sotiStatusError: string) => ({ sotiStatusError }),
  requestSotiDeviceId: (sotiDeviceIdAction?: unknown) => ({ sotiDeviceIdAction }),
  /** The record that holds the id, not the id itself. */
  sotiDeviceIdSuccess: (sotiDeviceIdPayload?: { deviceId?: string | null } | '' | null) => ({ sotiDeviceIdPayload }),
  sotiDeviceIdFailure: (sotiDeviceIdError: string) => ({ sotiDeviceIdError }),
});

/**
 * The keys are the action names in upper snake case; renaming an action means renaming its key
 * here.
 */
export const reducer = defineReducer<DeviceManagementState, typeof deviceManagementActions>(INITIAL_STATE, {
  REQUEST_SOTI_STATUS: (state, { sotiStatusAction }) => ({ ...state, sotiStatusAction }),
  SOTI_STATUS_SUCCESS: (state, { sotiStatusPayload }) => ({ ...state, sotiStatusPayload }),
  SOTI_STATUS_FAILURE: (state, { sotiStatusError }) => ({ ...state, sotiStatusError }),
  REQUEST_SOTI_DEVICE_ID: (state, { sotiDeviceIdAction }) => ({ ...state, sotiDeviceIdAction }),
  // Unwraps the record: { deviceId: "mdm-7" } stores "mdm-7", while an empty text or null stores
  // null.
  SOTI_DEVICE_ID_SUCCESS: (state, { sotiDeviceIdPayload }) => ({
    ...state,
    mdmDeviceId: sotiDeviceIdPayload ? sotiDeviceIdPayload.deviceId : null,
  }),
  SOTI_DEVICE_ID_FAILURE: (state, { sotiDeviceIdError }) => ({ ...state, sotiDeviceIdError }),
});

export const GetMdmDeviceId = ({ soti } = currentState()) => soti.mdmDeviceId;
