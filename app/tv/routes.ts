/** Route name → screen. */
export const tvRoutes = {};
