import { View } from 'react-native';
import { imageRegistry } from '#/theme/image-registry';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './Background.styles';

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
