import { View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { color } from '#/theme/color';
import { Badge } from '#/widgets/Badge';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { barColors } from './bar-colors';
import { styles } from './ChatFace.styles';

interface Props {
  /** An address, or the number of a picture of the app's own. */
  avatar?: string | number;
  /** Nothing for a room. */
  isOnline?: boolean;
  unread?: number;
}

const sourceOf = (avatar: string | number) => (/^\d+$/.test(String(avatar)) ? Number(avatar) : { uri: String(avatar) });

/** A room or somebody of the hotel, and what of theirs is unread. */
export function ChatFace({ avatar, isOnline, unread = 0 }: Props) {
  const badge = useAppSelector((state) => barColors(state).badge);
  return (
    <View style={styles.face}>
      <ImagesComponent source={avatar ? sourceOf(avatar) : null} style={styles.picture} />
      {isOnline !== undefined && <View style={[styles.dot, { backgroundColor: isOnline ? 'green' : 'red' }]} />}
      <Badge number={unread} backgroundColor={badge} color={color.white} style={styles.badge} />
    </View>
  );
}
