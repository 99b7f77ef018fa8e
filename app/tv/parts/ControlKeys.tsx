/*
 * Lays out the controls page: an optional power key on top, then two rows of corner keys with the
 * arrow pad over them. The upper row holds either the table's two keys or, for a streaming remote,
 * one key per streaming input of the TV. The pad comes last and so lies on top, which is why it
 * lets touches through to the corners.
 */
import { View } from 'react-native';
import { getCurrentLanguage } from '#/i18n/translate';
import { imageRegistry } from '#/theme/image-registry';
import { theme } from '#/theme/theme';
import type { Remote } from '../remote';
import type { Key } from '../remotes/remote-table';
import { inputsOf, inputTitle, type TvInput } from '../tv-inputs';
import { ArrowPad } from './ArrowPad';
import { styles } from './ControlKeys.styles';
import { powerFace } from './power-face';
import { RoundKey } from './RoundKey';

/**
 * Makes a key of the table's kind out of an input, so that RoundKey can treat it like the others:
 * source HDMI2 becomes "INPUT HDMI2". The label stands in if the input has no title.
 */
const streamKey = ({ source = '' }: TvInput): Key => ({
  label: 'INPUT',
  face: { iconType: 'Image', icon: source === 'HDMI2' ? imageRegistry.appleTvIcon : imageRegistry.castingTvIcon },
  command: `INPUT ${source}`,
});

const BLANK: Key['face'] = { icon: 'th-large' };

/** The arrows, and a key in each corner around them. */
export function ControlKeys({ remote }: { remote: Remote }) {
  const { sizes, look, table, tv } = remote;
  const { power, isStreaming, corners } = table.controls;
  const [topLeft, topRight, bottomLeft, bottomRight] = corners;

  // A missing key leaves a gap of the same width, which keeps its neighbour in its own corner. A
  // blank look swaps the key's face for a transparent icon, but the label and the command stay.
  const corner = (key: Key | undefined, place: number, title?: string) =>
    key ? (
      <RoundKey
        key={place}
        remote={remote}
        of={look.corner.isBlank ? { ...key, face: BLANK } : key}
        title={title}
        width={sizes.corner}
        iconColor={look.corner.isBlank ? 'transparent' : undefined}
        plusTextSize={look.corner.isBlank ? 5 : 0}
        bgIconColor={look.corner.face}
        borderColor={look.corner.ring}
        textStyle={look.corner.text ? { color: look.corner.text } : undefined}
      />
    ) : (
      <View key={place} style={{ width: sizes.corner }} />
    );

  return (
    <View style={[styles.body, { paddingHorizontal: sizes.width * theme.tvRemote.paddingControlButton }]}>
      {power && (
        <View style={styles.power}>
          <RoundKey
            remote={remote}
            of={power}
            width={sizes.corner}
            bgIconColor={powerFace(remote, power)}
            borderColor="transparent"
            plusTouchableWidth={50}
            textStyle={{ color: look.corner.text }}
          />
        </View>
      )}
      <View style={styles.around}>
        <View style={styles.row}>
          {isStreaming
            ? inputsOf(tv, 'streaming').map((input, place) =>
                corner(streamKey(input), place, inputTitle(input, getCurrentLanguage())),
              )
            : [topLeft, topRight].map((key, place) => corner(key, place))}
        </View>
        <View style={styles.row}>{[bottomLeft, bottomRight].map((key, place) => corner(key, place))}</View>
        <View pointerEvents="box-none" style={styles.pad}>
          <ArrowPad remote={remote} />
        </View>
      </View>
    </View>
  );
}
