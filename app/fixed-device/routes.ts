/** Route name → screen. */
export const fixedDeviceRoutes = {};
