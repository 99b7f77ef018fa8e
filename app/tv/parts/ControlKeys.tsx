import { View } from 'react-native';
import { theme } from '#/theme/theme';
import type { Remote } from '../remote';
import type { Key } from '../remotes/remote-table';
import { ArrowPad } from './ArrowPad';
import { styles } from './ControlKeys.styles';
import { RoundKey } from './RoundKey';

/** The arrows, and a key in each corner around them. */
export function ControlKeys({ remote }: { remote: Remote }) {
  const { sizes, look, table } = remote;
  const [topLeft, topRight, bottomLeft, bottomRight] = table.controls.corners;

  const row = (...keys: (Key | undefined)[]) => (
    <View style={styles.row}>
      {keys.map((key, index) =>
        key ? (
          <RoundKey
            key={key.label}
            remote={remote}
            of={key}
            width={sizes.corner}
            bgIconColor={look.corner.face}
            borderColor={look.corner.ring}
          />
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: an empty corner has no other name
          <View key={index} />
        ),
      )}
    </View>
  );

  return (
    <View
      style={[
        styles.body,
        { height: sizes.body, paddingHorizontal: sizes.width * theme.tvRemote.paddingControlButton },
      ]}
    >
      {row(topLeft, topRight)}
      {row(bottomLeft, bottomRight)}
      <View pointerEvents="box-none" style={styles.pad}>
        <ArrowPad remote={remote} />
      </View>
    </View>
  );
}
