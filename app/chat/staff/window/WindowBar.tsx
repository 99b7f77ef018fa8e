/*
 * Draws the head of a room's window, with the way out, the title and a bell. A tap on the bell
 * only puts a question, and onMute runs once OK is chosen. The bar never changes isMuted itself:
 * it shows what the parent hands down, and reports a failed change from the store.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useChanged } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { tell } from '#/core/tell';
import { translate } from '#/i18n/translate';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';

interface Props {
  title?: string;
  ink: string;
  isMuted: boolean;
  onMute: () => void;
  onDone: () => void;
}

/** The head of a room's window: the way out, the room's name, and whether it may call. */
export function WindowBar({ title, ink, isMuted, onMute, onDone }: Props) {
  // The error is cleared in the store as well; that change is passed over in silence.
  useChanged(
    useAppSelector(({ staffMenus }) => staffMenus.chatRoomMuteError),
    (error) => {
      if (error) tell(translate('SORRY'), translate('WE_ARE_SORRY_BUT_SOMETHING'));
    },
  );
  // The question names the opposite of the present state, as the label does, while the icon shows
  // the state itself. Cancel has no handler, so nothing changes.
  const askFirst = () =>
    showAlert('Alert', isMuted ? 'Unmute this group chat ?' : 'Mute this group chat ?', [
      { text: translate('OK'), onPress: onMute },
      { text: translate('CANCEL'), style: 'cancel' },
    ]);
  return (
    <View style={styles.bar}>
      <Pressable role="button" onPress={onDone} style={styles.side}>
        <AppText color={ink} style={styles.done}>
          DONE
        </AppText>
      </Pressable>
      <AppText noTranslate role="heading" numberLines={1} color={ink} style={styles.title}>
        {title}
      </AppText>
      <Pressable
        role="button"
        aria-label={translate(isMuted ? 'UNMUTE' : 'MUTE')}
        onPress={askFirst}
        style={[styles.side, styles.end]}
      >
        <Icon name={isMuted ? 'bell-slash' : 'bell'} size={20} color={ink} />
      </Pressable>
    </View>
  );
}

/**
 * Spread first in the styles below, so that what follows it there wins: the title gets 18 instead
 * of 16.
 */
const text = { fontFamily: typography.type.normal, fontSize: 16 } as const;

/**
 * Both sides are 90 wide, whatever they hold, so that the title stays in the middle: in a bar of
 * 360 it runs from 90 to 270.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: metrics.navBarHeight,
    borderBottomWidth: 1,
    borderBottomColor: color.seeAllColor,
  },
  side: { width: 90, height: '100%', paddingHorizontal: metrics.mediumMargin, justifyContent: 'center' },
  end: { alignItems: 'flex-end' },
  done: { ...text, fontFamily: typography.type.title },
  title: { ...text, flex: 1, fontSize: 18, textAlign: 'center' },
});
