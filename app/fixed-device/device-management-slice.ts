/*
 * Sets up a state that starts out empty, with no actions and no handlers to change it.
 */
import { defineActions, defineReducer } from '#/core/state/slice';

export interface DeviceManagementState {
  sotiDeviceId?: string;
}

export const INITIAL_STATE: DeviceManagementState = {};

export const deviceManagementActions = defineActions({});

export const reducer = defineReducer<DeviceManagementState, typeof deviceManagementActions>(INITIAL_STATE, {});
