import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { translate } from '#/i18n/translate';
import { TvButton } from '#/widgets/TvButton';
import type { Remote } from '../remote';
import type { Key } from '../remotes/remote-table';

type Looks = Pick<
  ComponentProps<typeof TvButton>,
  | 'textStyle'
  | 'textIconStyle'
  | 'plusTextSize'
  | 'iconColor'
  | 'bgIconColor'
  | 'borderColor'
  | 'borderWidth'
  | 'iconSize'
  | 'plusTouchableWidth'
>;

interface Props extends Looks {
  remote: Remote;
  of: Key;
  width: number;
  /** In place of the key's own label. */
  title?: string;
}

/** So many per cent of a key's width does a letter take that just fits, times their number. */
const ROOM = 120;

/** A key of the remote's table; one that the hotel hides leaves its place empty. */
export function RoundKey({ remote, of: key, width, title, iconSize, ...looks }: Props) {
  if (!remote.isShown(key)) return <View style={{ width }} />;
  const { label, face } = (remote.isOn(key) && key.whenOn) || key;
  const text = title || translate(label);
  const share = face ? iconSize : Math.min(iconSize ?? 100 / 3, ROOM / text.length);
  return (
    <TvButton
      {...face}
      {...looks}
      bgIconColor={key.color ?? looks.bgIconColor}
      text={text}
      titleUpperCase={!key.isSentence}
      width={width}
      iconSize={share}
      animatedPressColor={remote.look.ripple}
      onPress={() => remote.press(key)}
    />
  );
}
