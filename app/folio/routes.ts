/** Route name → screen. */
export const folioRoutes = {};
