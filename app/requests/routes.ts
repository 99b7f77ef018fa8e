/** Route name → screen. */
export const requestsRoutes = {};
