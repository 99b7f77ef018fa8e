import * as Location from 'expo-location';

export interface DevicePosition {
  coords: { latitude: number; longitude: number };
  timestamp?: number;
}

/** "denied" may still be asked for; "blocked" can only be changed in the device's settings. */
export type PositionPermission = 'granted' | 'denied' | 'blocked';

const nameOf = ({ granted, canAskAgain }: Location.LocationPermissionResponse): PositionPermission =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

export const checkPositionPermission = async () => nameOf(await Location.getForegroundPermissionsAsync());
export const requestPositionPermission = async () => nameOf(await Location.requestForegroundPermissionsAsync());

/** Where the device is now; a precise answer takes longer. */
export const getPosition = ({ isPrecise }: { isPrecise: boolean }): Promise<DevicePosition> =>
  Location.getCurrentPositionAsync({ accuracy: isPrecise ? Location.Accuracy.High : Location.Accuracy.Balanced });
