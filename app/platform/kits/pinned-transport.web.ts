/** A browser checks certificates itself and lets no page narrow that. */
export const hasPinnedTransport: boolean = false;

export const pinnedFetch = (_certificates: readonly string[]): typeof fetch => fetch;
