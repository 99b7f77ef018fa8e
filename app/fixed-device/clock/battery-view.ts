import type { BatteryReading } from '#/platform/device/battery';

export type BatteryView = 'charging' | 'chargingLow' | 'notCharging' | 'chargingLowPutMeBack';

interface Notice {
  view: BatteryView;
  /** Milliseconds until it goes; without, it stays until there is another one. */
  lasts?: number;
}

const SHORT = 3000;
const LONG = 60_000;

/** What to say of the battery now that it is so and was so before; nothing leaves the notice that stands. */
export function batteryNotice(
  { level, isPlugged }: BatteryReading,
  before: BatteryReading | undefined,
  lowest: number,
): Notice | undefined {
  const wasPlugged = Boolean(before?.isPlugged);
  if (!isPlugged && level && level < lowest) return { view: 'chargingLowPutMeBack' };
  if (!isPlugged) return wasPlugged ? { view: 'notCharging', lasts: SHORT } : undefined;
  if (level === undefined) return undefined;
  if (level < lowest) return { view: 'chargingLow' };
  const hasRecovered = before?.level && before.level <= lowest;
  if (hasRecovered) return { view: 'charging', lasts: LONG };
  return !before?.level || !wasPlugged ? { view: 'charging', lasts: SHORT } : undefined;
}
