import type { Id } from '#/core/records';
import { translate } from '#/i18n/translate';

export interface TvChannel {
  name?: string;
  ch_no?: Id;
  category?: string;
  picture?: { url?: string };
}

export interface ChannelCategory {
  key: string;
  label: string;
}

/** Channels without a number come last, in the order they had. */
function numberOf({ ch_no }: TvChannel) {
  const number = Number.parseFloat(String(ch_no));
  return Number.isNaN(number) ? Number.MAX_SAFE_INTEGER : number;
}

/**
 * The hotel's channels by category, each list in the order of the numbers, and the categories as the remotes offer
 * them: all channels first, the TV's inputs last. A remote reads the inputs themselves from the TV's configuration.
 */
export function rearrangeChannels(payload: readonly TvChannel[] = []) {
  const sorted = [...payload].sort((one, other) => numberOf(one) - numberOf(other));
  const names = [...new Set(payload.flatMap(({ category }) => category ?? []))];
  const channels: Record<string, TvChannel[]> = Object.fromEntries([
    ...names.map((name) => [name, sorted.filter(({ category }) => category === name)]),
    ['ALL', sorted],
    ['INPUTS', []],
  ]);
  const categories: ChannelCategory[] = [
    { key: 'ALL', label: translate('ALL_CHANNELS') },
    ...names.map((name) => ({ key: name, label: name.toUpperCase() })),
    { key: 'INPUTS', label: translate('INPUTS') },
  ];
  return { channels, categories };
}
