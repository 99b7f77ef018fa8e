/** Longer than any recording takes on a bad network. */
const TOO_SLOW = 120_000;

export async function uploadSound(address: string, path: string, type: string) {
  // Read before the timer starts, so the limit covers the upload alone.
  const body = await (await fetch(path)).blob();
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), TOO_SLOW);
  try {
    const headers = { 'Content-Type': type };
    const { status, url } = await fetch(address, { method: 'PUT', headers, body, signal: timeout.signal });
    if (status !== 200) throw new Error(`Not taken: ${status}`);
    return url || address;
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Frees the recording's memory. After this uploadSound can't read the path any more, so the upload
 * has to come first.
 */
export const forgetSound = (path: string) => URL.revokeObjectURL(path);
