/** Route name → screen. */
export const keysRoutes = {};
