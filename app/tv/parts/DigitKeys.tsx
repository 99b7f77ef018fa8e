import { View } from 'react-native';
import { TvButton } from '#/widgets/TvButton';
import type { Remote } from '../remote';
import type { Key } from '../remotes/remote-table';
import { styles } from './DigitKeys.styles';
import { RoundKey } from './RoundKey';

/** As on a telephone. */
const LETTERS = ['', '', 'abc', 'def', 'ghi', 'jkl', 'mno', 'pqrs', 'tuv', 'wxyz'];

const ROWS = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
];

export function DigitKeys({ remote }: { remote: Remote }) {
  const { sizes, look, table } = remote;
  const width = sizes.digit;
  const face = { width, bgIconColor: look.corner.face, borderColor: look.corner.ring };

  const digit = (number: number) => (
    <TvButton
      key={number}
      {...face}
      text={String(number)}
      textSub={LETTERS[number]}
      onPress={() => remote.typeDigit(String(number))}
    />
  );
  const side = (key?: Key) =>
    key ? <RoundKey remote={remote} of={key} iconSize={25} {...face} /> : <View style={{ width }} />;

  return (
    <View style={[styles.body, { height: sizes.body }]}>
      {ROWS.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map(digit)}
        </View>
      ))}
      <View style={styles.row}>
        {side(table.digits?.sides?.[0])}
        {digit(0)}
        {side(table.digits?.sides?.[1])}
      </View>
    </View>
  );
}
