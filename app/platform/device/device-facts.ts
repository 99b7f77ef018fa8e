import { deviceName, getUptimeAsync } from 'expo-device';

/** What its owner calls the device; empty where it doesn't tell. */
export const getDeviceName = async () => deviceName ?? '';

/** Milliseconds since the device itself was switched on. */
export const getUptime = (): Promise<number | undefined> => getUptimeAsync();
