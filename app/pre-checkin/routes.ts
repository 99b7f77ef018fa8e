/** Route name → screen. */
export const preCheckinRoutes = {};
