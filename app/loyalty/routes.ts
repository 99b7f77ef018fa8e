/** Route name → screen. */
export const loyaltyRoutes = {};
