import { TouchableOpacity, View } from 'react-native';
import { translate } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { typography } from '#/theme/typography';
import { Icon } from '#/widgets/Icon';
import { isOn } from '../key-command';
import type { Remote } from '../remote';
import type { Key } from '../remotes/remote-table';
import { GLYPH, styles } from './RemoteHeader.styles';
import { RoundKey } from './RoundKey';

const CHEVRON = isRTL() ? 'chevron-forward' : 'chevron-back';

/** The room's other TVs are offered where there are any. */
const isThere = (remote: Remote, { does, gate }: Key) =>
  remote.isShown(gate) && (does !== 'choose TV' || remote.tvs.length > 1);

export function RemoteHeader({ remote, canBack }: { remote: Remote; canBack: boolean }) {
  const { table, look, sizes, tv, state } = remote;
  const keys = (table.header === 'title' ? [] : table.header).filter((key) => isThere(remote, key));

  const faceOf = ({ command }: Key) => {
    if (!command?.startsWith('POWER')) return look.header.face;
    return isOn(command, state) ? look.power.on : look.power.off;
  };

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
      <View style={styles.keys}>
        {keys.map((key) => (
          <RoundKey
            key={key.label}
            remote={remote}
            of={key}
            title={key.does === 'choose TV' ? tv?.label : undefined}
            width={sizes.header}
            bgIconColor={faceOf(key)}
            borderColor={look.header.ring}
          />
        ))}
      </View>
      <View style={styles.side} />
    </View>
  );
}
