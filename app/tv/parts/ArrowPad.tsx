/*
 * Builds the arrow cross from the remote's sizes and look. The arrows send their KEYPAD command
 * straight through the remote, whereas OK is a key of the table and goes through RoundKey, which
 * first asks whether it is shown.
 */
import { View } from 'react-native';
import { getCurrentLanguage, type TranslationKey, translate } from '#/i18n/translate';
import { leftToRight } from '#/platform/direction';
import { TvButton } from '#/widgets/TvButton';
import type { Remote } from '../remote';
import type { Way } from '../remotes/looks';
import { styles } from './ArrowPad.styles';
import { RoundKey } from './RoundKey';

const NAMES: Record<Way, TranslationKey> = { UP: 'TV_UP', LEFT: 'TV_LEFT', RIGHT: 'TV_RIGHT', DOWN: 'TV_DOWN' };

/** OK with an arrow on each side, which points where the TV goes. Between them touches reach the keys in the corners. */
export function ArrowPad({ remote }: { remote: Remote }) {
  const { sizes, look, table } = remote;
  // The way picks the label, the face and the command: LEFT is sent as "KEYPAD LEFT".
  const arrow = (way: Way) => (
    <TvButton
      aria-label={translate(NAMES[way])}
      width={sizes.arrow}
      {...look.arrows[way]}
      iconSize={look.arrowShare}
      iconColor={look.arrowColor}
      borderColor="transparent"
      animatedPressColor={look.ripple}
      onPress={() => remote.send(`KEYPAD ${way}`)}
    />
  );
  // The middle row covers the whole pad and would swallow touches meant for the upper arrow, so
  // the containers take none themselves. The direction is fixed, or right-to-left languages would
  // swap LEFT and RIGHT.
  return (
    <View {...leftToRight} pointerEvents="box-none">
      <View pointerEvents="box-none" style={[styles.pad, { width: sizes.pad, height: sizes.pad }]}>
        {arrow('UP')}
        <View pointerEvents="box-none" style={styles.middle}>
          {arrow('LEFT')}
          <RoundKey
            remote={remote}
            of={table.controls.ok}
            width={sizes.ok}
            bgIconColor={look.ok.face}
            borderColor={look.ok.ring}
            textIconStyle={look.ok.text ? { color: look.ok.text } : undefined}
            iconSize={look.ok.share ?? (getCurrentLanguage() === 'ja' ? 18 : 25)}
          />
          {arrow('RIGHT')}
        </View>
        {arrow('DOWN')}
      </View>
    </View>
  );
}
