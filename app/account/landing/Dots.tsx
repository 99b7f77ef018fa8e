/*
 * Draws one round mark per name and reports the index of the one pressed. It keeps no state: the
 * screen passes in the active index and moves its slides on a press, which brings the new index
 * back.
 */
import { Pressable, View } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { styles } from './LandingPage.styles';

/**
 * Each name is also the React key of its mark, so no two may be equal. Its place in the list is
 * the index that onPress gets and that active is compared with.
 */
interface Props {
  /** Of the slides, as translation keys. */
  names: readonly string[];
  active: number;
  onPress: (index: number) => void;
}

/** Which slide is in front, and a way to each. */
export function Dots({ names, active, onPress }: Props) {
  const presets = useAppSelector(switchLevelPresets);
  const activeColor = getPresetByKey(null, presets, 'app_brand_row_promotion_dot_active', '#c7242a');
  const restColor = getPresetByKey(null, presets, 'app_brand_row_promotion_dot_inactive', '#BCBCBC');
  return (
    <View style={styles.dots}>
      {names.map((header, index) => (
        <Pressable
          key={header}
          role="button"
          aria-label={translate(header) ?? ''}
          aria-current={index === active}
          onPress={() => onPress(index)}
          style={styles.dotArea}
        >
          <View
            style={[
              styles.dot,
              index === active ? { backgroundColor: activeColor } : [styles.restingDot, { backgroundColor: restColor }],
            ]}
          />
        </Pressable>
      ))}
    </View>
  );
}
