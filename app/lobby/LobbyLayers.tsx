import { View } from 'react-native';
import { imageRegistry } from '#/theme/image-registry';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { TaActivityIndicator } from '#/widgets/TaActivityIndicator';
import { styles } from './LobbyLayers.styles';

/** The picture behind everything, under a veil; the app's own picture where there is none. */
export const Background = ({ address, veil }: { address?: string; veil?: string }) => (
  <>
    <ImagesComponent
      source={address ? { uri: address } : imageRegistry.hotel_lobby_bg}
      style={[styles.layer, !address && styles.faint]}
    />
    <View style={[styles.layer, { backgroundColor: veil }]} />
  </>
);

/** Lies over a lobby while it loads. On a bad network that takes long: what is there already can be used meanwhile. */
export const BusyLayer = ({ color }: { color: string }) => (
  <View pointerEvents="none" style={[styles.layer, styles.busy]}>
    <TaActivityIndicator show color={color} />
  </View>
);
