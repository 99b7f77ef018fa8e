/*
 * A button over the list that shows how many messages the hotel has written since it was mounted.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { spokenName } from '#/i18n/spoken-names';
import { color } from '#/theme/color';
import { Badge } from '#/widgets/Badge';
import { Icon } from '#/widgets/icons/Icon';
import { countSince, type Thread } from './thread';
import { styles } from './WayDown.styles';

interface Props {
  thread: Thread;
  tint: string;
  onPress: () => void;
}

/** Leads whoever reads further up back to the newest messages, and says how many have come since. */
export function WayDown({ thread, tint, onPress }: Props) {
  // State keeps the newest message of the first render, while later threads only change what is
  // counted against it. In an empty chat it is undefined, and countSince then counts from time 0.
  const [last] = useState(thread.messages[0]);
  const news = countSince(thread, last);
  const name = spokenName('newestMessages');
  return (
    <Pressable role="button" aria-label={news ? `${name}: ${news}` : name} onPress={onPress} style={styles.button}>
      <Icon name="chevron-down" size={18} color={tint} />
      <Badge number={news} backgroundColor={tint} color={color.white} style={styles.news} />
    </Pressable>
  );
}
