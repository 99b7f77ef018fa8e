/*
 * Reads and follows the battery through the browser's getBattery, where there is one. Without it,
 * readBattery gives no level and isPlugged false, and followBattery never calls its listener.
 */
import type { BatteryReading } from './battery';

export type { BatteryReading };

/** Only some browsers tell pages of the battery. */
interface Battery extends EventTarget {
  level: number;
  charging: boolean;
}
const findBattery = async () => (navigator as { getBattery?: () => Promise<Battery> }).getBattery?.();

const readingOf = ({ level, charging }: Battery): BatteryReading => ({
  level: Math.round(level * 100),
  isPlugged: charging,
});

export async function readBattery(): Promise<BatteryReading> {
  const battery = await findBattery();
  return battery ? readingOf(battery) : { isPlugged: false };
}

export function followBattery(listener: (reading: BatteryReading) => void) {
  const end = new AbortController();
  findBattery().then(
    (battery) => {
      // The battery may be found only after following has ended; then neither a first reading nor
      // a later one is told.
      if (!battery || end.signal.aborted) return;
      const look = () => listener(readingOf(battery));
      look();
      for (const event of ['levelchange', 'chargingchange']) {
        battery.addEventListener(event, look, { signal: end.signal });
      }
    },
    () => {},
  );
  return () => end.abort();
}
