import NetInfo from '@react-native-community/netinfo';

export function onNetworkChange(listener: (isConnected: boolean) => void) {
  return NetInfo.addEventListener(({ isConnected }) => listener(isConnected === true));
}

export async function getInternetStatus(): Promise<'Connected' | 'Not_connected'> {
  const { isInternetReachable, isConnected } = await NetInfo.fetch();
  return (isInternetReachable ?? isConnected) ? 'Connected' : 'Not_connected';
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
