import { View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';
import { GetHubStatus, type HubConnection } from './hub-slice';

const colors: Record<HubConnection, string> = {
  CONNECTED: color.hubConnected,
  CONNECTING: color.hubConnecting,
  ACTIVITY: color.hubConnecting,
  DISCONNECTED: color.hubOffline,
};

/** A thin strip that tells at a glance whether the room's hub can be reached. */
export function HubStatus() {
  const status = useAppSelector(GetHubStatus) ?? 'DISCONNECTED';
  return <View style={{ height: theme.hub.height, backgroundColor: colors[status] }} />;
}
