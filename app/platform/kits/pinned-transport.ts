/**
 * Requests over a connection that accepts only the named certificates. That takes a native kit which this build lacks:
 * with certificates configured, every request to the backend fails rather than going out unchecked.
 */
export const hasPinnedTransport: boolean = true;

export const pinnedFetch =
  (_certificates: readonly string[]): typeof fetch =>
  async () => {
    throw new Error('No pinned transport in this build');
  };
