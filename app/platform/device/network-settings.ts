import { Linking } from 'react-native';
import { platformName } from './device';

/** Opens the system's page of networks; an iPhone leads an app no further than to its own page there. */
export const openNetworkSettings = () =>
  (platformName === 'android' ? Linking.sendIntent('android.settings.WIFI_SETTINGS') : Linking.openSettings()).catch(
    () => {},
  );
