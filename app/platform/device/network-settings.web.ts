/** A page can't lead there. */
export const openNetworkSettings = async () => {};
