/*
 * Draws the header: a key to leave at one side, then either the plain title or the table's header
 * keys, and an empty place of equal width at the other side to keep the middle centred. The title
 * has two uses: a tap closes the remote, a long hold presses the key for the other TVs.
 */
import { Pressable, TouchableOpacity, View } from 'react-native';
import { translate } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import type { Remote } from '../remote';
import { otherTvs } from '../remotes/keys';
import { powerFace } from './power-face';
import { GLYPH, styles } from './RemoteHeader.styles';
import { RoundKey } from './RoundKey';

/**
 * Read once as the module loads, so a later change of direction has no effect here.
 */
const CHEVRON = isRTL() ? 'chevron-forward' : 'chevron-back';

/** Held for so long, the title leads to the room's other TVs. */
const HOLD = 5000;

/** Or a long touch would open the browser's own menu. */
const withoutMenu: object = { onContextMenu: (event: Event) => event.preventDefault() };

/**
 * A hold that has fired onLongPress doesn't count as a press on release, so it doesn't close the
 * remote as well. The text can't be selected, or the hold would mark it in a browser.
 */
function Title({ remote }: { remote: Remote }) {
  return (
    <Pressable
      role="button"
      aria-label={translate('TV_REMOTE')}
      delayLongPress={HOLD}
      onLongPress={() => remote.press(otherTvs)}
      onPress={remote.close}
      style={styles.title}
      {...withoutMenu}
    >
      <AppText noTranslate selectable={false} style={[styles.titleText, { color: remote.look.close }]}>
        {translate('TV_REMOTE')}
      </AppText>
    </Pressable>
  );
}

/**
 * `canBack` changes the icon and its label, not what a press does. Hidden keys are filtered out
 * first, so the others spread over the room; RoundKey by itself would leave a gap.
 */
export function RemoteHeader({ remote, canBack }: { remote: Remote; canBack: boolean }) {
  const { table, look, sizes, tv } = remote;

  return (
    <View style={[styles.header, { borderBottomColor: look.rule, borderBottomWidth: look.rule ? 1 : 0 }]}>
      <TouchableOpacity
        role="button"
        aria-label={translate(canBack ? 'GO_BACK' : 'CLOSE')}
        onPress={remote.close}
        style={styles.side}
      >
        <Icon
          type="ion-icon"
          name={canBack ? CHEVRON : 'md-close'}
          size={typography.style.rightMenu.closeIconSize ?? GLYPH}
          color={look.close}
        />
      </TouchableOpacity>
      {table.header === 'title' ? (
        <Title remote={remote} />
      ) : (
        <View style={styles.keys}>
          {table.header.filter(remote.isShown).map((key) => (
            <RoundKey
              key={key.label}
              remote={remote}
              of={key}
              title={key.does === 'choose TV' ? tv?.label : undefined}
              width={sizes.header}
              bgIconColor={powerFace(remote, key) ?? look.header.face}
              borderColor={look.header.ring}
            />
          ))}
        </View>
      )}
      <View style={styles.side} />
    </View>
  );
}
