/** Route name → screen. */
export const guestsRoutes = {};
