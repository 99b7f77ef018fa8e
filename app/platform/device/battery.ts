import { addBatteryLevelListener, addBatteryStateListener, BatteryState, getPowerStateAsync } from 'expo-battery';

export interface BatteryReading {
  /** In percent; absent where the device doesn't tell. */
  level?: number;
  isPlugged: boolean;
}

/** A battery that is spared stops charging long before it is full. */
const ON_CHARGER = [BatteryState.CHARGING, BatteryState.FULL, BatteryState.NOT_CHARGING];
/** Android tells of a level only when it gets low or has recovered. */
const LOOK_EVERY = 60_000;

export async function readBattery(): Promise<BatteryReading> {
  const { batteryLevel, batteryState } = await getPowerStateAsync();
  return {
    level: batteryLevel >= 0 ? Math.round(batteryLevel * 100) : undefined,
    isPlugged: ON_CHARGER.includes(batteryState),
  };
}

/** Tells at once how the battery is, and then whenever that changes. */
export function followBattery(listener: (reading: BatteryReading) => void) {
  let isFollowing = true;
  const look = () =>
    readBattery().then(
      (reading) => isFollowing && listener(reading),
      () => {},
    );
  look();
  const timer = setInterval(look, LOOK_EVERY);
  const subscriptions = [addBatteryLevelListener(look), addBatteryStateListener(look)];
  return () => {
    isFollowing = false;
    clearInterval(timer);
    for (const subscription of subscriptions) subscription.remove();
  };
}
