/*
 * Shows the number pad. Digits go to the remote's typeDigit as text, while the two keys beside the
 * 0 come from the table and are pressed like its other keys.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { leftToRight } from '#/platform/direction';
import { TvButton } from '#/widgets/TvButton';
import type { Remote } from '../remote';
import type { Key } from '../remotes/remote-table';
import { styles } from './DigitKeys.styles';
import { RoundKey } from './RoundKey';

/** As on a telephone. */
const LETTERS = ['', '', 'abc', 'def', 'ghi', 'jkl', 'mno', 'pqrs', 'tuv', 'wxyz'];

export function DigitKeys({ remote }: { remote: Remote }) {
  const { sizes, look, table } = remote;
  // A table without side keys yields two undefined ones, and the 0 still stands in the middle.
  const [left, right] = table.digits?.sides ?? [];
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
  const side = (place: string, key?: Key) =>
    key ? (
      <RoundKey key={place} remote={remote} of={key} iconSize={25} {...face} />
    ) : (
      <View key={place} style={{ width }} />
    );

  // The keys arrive as an array, so each element needs a React key of its own. The order holds in
  // right-to-left languages too.
  const row = (...keys: ReactNode[]) => (
    <View {...leftToRight}>
      <View style={styles.row}>{keys}</View>
    </View>
  );

  return (
    <View style={styles.body}>
      {row(digit(1), digit(2), digit(3))}
      {row(digit(4), digit(5), digit(6))}
      {row(digit(7), digit(8), digit(9))}
      {row(side('left', left), digit(0), side('right', right))}
    </View>
  );
}
