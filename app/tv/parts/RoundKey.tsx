import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { translate } from '#/i18n/translate';
import { TvButton } from '#/widgets/TvButton';
import { isOn } from '../key-command';
import type { Remote } from '../remote';
import type { Key } from '../remotes/remote-table';

type Looks = Pick<
  ComponentProps<typeof TvButton>,
  'textStyle' | 'iconColor' | 'bgIconColor' | 'borderColor' | 'iconSize'
>;

interface Props extends Looks {
  remote: Remote;
  of: Key;
  width: number;
  /** In place of the key's own label. */
  title?: string;
}

/** A key of the remote's table; one that the hotel hides leaves its place empty. */
export function RoundKey({ remote, of: key, width, title, ...looks }: Props) {
  if (!remote.isShown(key.gate)) return <View style={{ width }} />;
  const { label, face } = isOn(key.command, remote.state) && key.whenOn ? key.whenOn : key;
  return (
    <TvButton
      {...face}
      {...looks}
      text={title ?? translate(label)}
      width={width}
      animatedPressColor={remote.look.ripple}
      onPress={() => remote.press(key)}
    />
  );
}
