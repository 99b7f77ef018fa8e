/*
 * Draws a strip over the top of its parent with two touch areas, a wide one that leads to the
 * unread messages and a narrow one that closes. It keeps no state and doesn't hide itself: the
 * parent decides what either tap does.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '#/i18n/translate';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';

interface Props {
  background: string;
  ink: string;
  onPress: () => void;
  onClose: () => void;
}

/** Leads up to the first message that wasn't read. */
export const UnreadButton = ({ background, ink, onPress, onClose }: Props) => (
  <View style={[styles.strip, { backgroundColor: background }]}>
    <Pressable role="button" onPress={onPress} style={styles.way}>
      <Icon name="arrow-up" size={16} color={ink} />
      <AppText numberLines={1} color={ink} style={styles.text}>
        UNREAD_MESSAGES
      </AppText>
    </Pressable>
    <Pressable role="button" aria-label={translate('CLOSE')} onPress={onClose} style={styles.close}>
      <Icon name="close" size={18} color={ink} />
    </Pressable>
  </View>
);

/**
 * Also the width of the cross and the start padding of the wide area, which keeps the text
 * centred: in a strip of 360 it has the room from 44 to 316, with its middle at 180.
 */
const HEIGHT = 44;

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, start: 0, end: 0, height: HEIGHT, flexDirection: 'row' },
  way: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.baseMargin,
    paddingStart: HEIGHT,
  },
  text: { fontFamily: typography.type.normal, fontSize: 15 },
  close: { width: HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
