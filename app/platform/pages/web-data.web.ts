/** A browser lets no page touch what another site remembers. */
export const clearWebData = async () => {};
