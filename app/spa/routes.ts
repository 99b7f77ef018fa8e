/** Route name → screen. */
export const spaRoutes = {};
