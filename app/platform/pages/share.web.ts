import { openLink } from './links';
import type { Shared } from './share';

export type { Shared };

/** A browser without a sheet of its own shares by e-mail. */
export async function share({ title, message }: Shared) {
  try {
    if (typeof navigator.share === 'function') await navigator.share({ title, text: message });
    else await openLink(`mailto:?subject=${encodeURIComponent(title)}&body=${encodeURIComponent(message)}`);
  } catch {
    // Closed without a choice.
  }
}
