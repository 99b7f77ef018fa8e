import { View } from 'react-native';
import { imageRegistry } from '#/theme/image-registry';
import { ImagesComponent } from './ImagesComponent';
import { styles } from './StaffAvatar.styles';

interface Props {
  /** The picture's address. */
  avatar?: string | null;
  /** "online", "none" for nobody in particular, or another text. */
  status?: string;
}

/** Somebody of the hotel, and whether they are there now. */
export const StaffAvatar = ({ avatar, status }: Props) => (
  <View>
    <ImagesComponent source={avatar ? { uri: avatar } : imageRegistry.ormundProfileIcon} style={styles.picture} />
    {status !== 'none' && <View style={[styles.status, status === 'online' && styles.online]} />}
  </View>
);
