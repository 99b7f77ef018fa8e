/** Route name → screen. */
export const chatRoutes = {};
