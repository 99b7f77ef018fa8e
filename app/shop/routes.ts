/** Route name → screen. */
export const shopRoutes = {};
