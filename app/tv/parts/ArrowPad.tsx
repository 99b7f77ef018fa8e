import { View } from 'react-native';
import { type TranslationKey, translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { TvButton } from '#/widgets/TvButton';
import type { Remote } from '../remote';
import { styles } from './ArrowPad.styles';
import { RoundKey } from './RoundKey';

const ARROWS = {
  UP: { name: 'TV_UP', icon: 'chevron-up' },
  LEFT: { name: 'TV_LEFT', icon: 'chevron-back' },
  RIGHT: { name: 'TV_RIGHT', icon: 'chevron-forward' },
  DOWN: { name: 'TV_DOWN', icon: 'chevron-down' },
} satisfies Record<string, { name: TranslationKey; icon: string }>;

/** OK with an arrow on each side. */
export function ArrowPad({ remote }: { remote: Remote }) {
  const { sizes, look, table } = remote;
  const arrow = (way: keyof typeof ARROWS) => (
    <TvButton
      aria-label={translate(ARROWS[way].name)}
      width={sizes.arrow}
      iconType="IonIcon"
      icon={ARROWS[way].icon}
      iconSize={70}
      iconColor={color.darkGrayColor}
      borderColor="transparent"
      animatedPressColor={look.ripple}
      onPress={() => remote.send(`KEYPAD ${way}`)}
    />
  );
  return (
    <View style={[styles.pad, { width: sizes.pad, height: sizes.pad }]}>
      {arrow('UP')}
      <View style={styles.middle}>
        {arrow('LEFT')}
        <RoundKey
          remote={remote}
          of={table.controls.ok}
          width={sizes.ok}
          bgIconColor={look.ok.face}
          borderColor={look.ok.ring}
        />
        {arrow('RIGHT')}
      </View>
      {arrow('DOWN')}
    </View>
  );
}
