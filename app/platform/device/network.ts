import NetInfo from '@react-native-community/netinfo';
import { config } from '#/core/config';
import { isBrowser } from './device';

// Where the device itself can't tell how far its network reaches, the hotel is asked, and nobody else. Whoever looks at
// a page in a browser is to learn of a lost hotel soon; a phone spares its battery.
NetInfo.configure({
  reachabilityUrl: config.backendUrl.slice(0, -1),
  reachabilityTest: async ({ status }) => status < 500,
  reachabilityLongTimeout: isBrowser ? 10_000 : 60_000,
  shouldFetchWiFiSSID: true,
});

/** A device may be connected, and the hotel out of reach all the same. */
export function onNetworkChange(listener: (isConnected: boolean, isHotelInReach: boolean) => void) {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener(isConnected === true, isConnected === true && isInternetReachable !== false),
  );
}

/** The Wi-Fi network's name; empty off Wi-Fi or without the location permission. */
export async function getWifiName() {
  const state = await NetInfo.fetch('wifi');
  return state.type === 'wifi' ? (state.details.ssid ?? '') : '';
}

/** "0.0.0.0" while the device has none. */
export async function getIpAddress() {
  const { details } = await NetInfo.fetch();
  return details && 'ipAddress' in details && details.ipAddress ? String(details.ipAddress) : '0.0.0.0';
}

/** In percent; empty where the device doesn't tell. */
export async function getWifiSignal() {
  const { details } = await NetInfo.fetch('wifi');
  return details && 'strength' in details && details.strength !== null ? String(details.strength) : '';
}
