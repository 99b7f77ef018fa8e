/*
 * Draws the table's extra rows as bars of equally wide segments that touch. What a segment shows
 * depends on the fields it has: dots, glyphs, its translated name, or several of these. A press
 * sends the segment's argument as a KEYPAD command; without extras the page stays empty.
 */
import { TouchableOpacity, View } from 'react-native';
import { translate } from '#/i18n/translate';
import { leftToRight } from '#/platform/direction';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import type { Remote } from '../remote';
import type { Segment } from '../remotes/remote-table';
import { styles } from './ExtraKeys.styles';

/** Colours are told apart by their dots as well. */
const Dots = ({ count, size, color }: { count: number; size: number; color: string }) => (
  <View style={[styles.dots, { width: size * 2.6 }]}>
    {Array.from({ length: count }, (_, place) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: dots have no names
        key={place}
        style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }}
      />
    ))}
  </View>
);

/** Rows of joined keys: colours, and what steers a film. */
export function ExtraKeys({ remote }: { remote: Remote }) {
  const { sizes, look, colors, table } = remote;
  // The argument doubles as React key, so it may occur just once in a row. With sizes.key at 60, a
  // dot is 9 wide and its box 23.4: two dots and the gap of 4 take 22, and a third wraps.
  const key = ({ name, argument, face, dots, glyphs, isText }: Segment) => (
    <TouchableOpacity
      key={argument}
      role="button"
      aria-label={translate(name)}
      onPress={() => remote.send(`KEYPAD ${argument}`)}
      style={[styles.key, { backgroundColor: face ?? colors.button, borderColor: colors.border }]}
    >
      {dots ? <Dots count={dots} size={sizes.key * 0.15} color={look.joined} /> : null}
      {glyphs?.map((glyph) => (
        <Icon key={glyph} name={glyph} size={sizes.key * 0.3} color={look.glyph ?? look.joined} style={styles.glyph} />
      ))}
      {isText && (
        <AppText noTranslate upperCase numberLines={1} style={[styles.text, { color: look.joined }]}>
          {translate(name)}
        </AppText>
      )}
    </TouchableOpacity>
  );
  // Half of the row's height of 0.8 keys, which makes round ends; a look that sets a radius,
  // whatever its value, gets square ones.
  const corners = look.radius === undefined ? sizes.key * 0.4 : 0;
  return (
    <View style={[styles.body, { padding: sizes.width * 0.05 }]}>
      {table.extras?.map((row) => (
        <View key={row[0]?.argument} {...leftToRight}>
          <View style={[styles.row, { height: sizes.key * 0.8, borderRadius: corners }]}>{row.map(key)}</View>
        </View>
      ))}
    </View>
  );
}
