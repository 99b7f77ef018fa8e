/** Route name → screen. */
export const profileRoutes = {};
