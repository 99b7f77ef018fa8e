/** What the device-management agent says of itself. */
export interface DeviceManagementStatus {
  connectionStatus?: string;
  deviceId?: string;
  enrollmentStatus?: string;
  mobieControlConfigured?: string | boolean;
}

/**
 * The hotel's device-management agent on an iPad. It comes with the agent's own kit: until that is built in, the app is on
 * a tablet that nobody has enrolled.
 */
export const deviceManagement = {
  /** Also makes the agent look up its id. */
  getStatus: async (): Promise<DeviceManagementStatus> => ({}),
  /** An empty text while the agent knows none. */
  getDeviceId: async (): Promise<{ deviceId: string } | ''> => '',
};
