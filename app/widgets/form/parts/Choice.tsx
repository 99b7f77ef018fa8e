/*
 * Draws one option as a row with a radio ring or a checkbox, and the mark alone for use elsewhere.
 * Neither component holds state: isChosen comes from the caller, and a press only calls onPress,
 * so the mark changes when the caller renders again.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { typography } from '#/theme/typography';
import { Icon } from '#/widgets/icons/Icon';
import { bySpaceKey } from '#/widgets/space-key';
import { markSize, styles } from './Choice.styles';
import { FieldText } from './FieldText';

interface Props {
  /**
   * Decides the mark's shape, the role that is announced and how many lines the text may take.
   */
  role: 'radio' | 'checkbox';
  text?: string;
  isChosen: boolean;
  /**
   * Colours the mark's border whether it is chosen or not, and the dot or tick inside.
   */
  accent?: string;
  /** Beside the text. */
  children?: ReactNode;
  onPress: () => void;
}

/** A ring with a dot, or a box with a tick. */
export function ChoiceMark({ role, isChosen, accent }: Pick<Props, 'role' | 'isChosen' | 'accent'>) {
  // For this brand a checkbox is a single glyph, filled or hollow, with no frame around it. Radios
  // go on to the drawing below for every brand.
  if (role === 'checkbox' && brandIsRuvel()) {
    return <Icon name={isChosen ? 'square' : 'square-o'} size={markSize} color={accent} />;
  }
  // The tick is 22 * 0.65 = 14.3 high, which leaves room for the border of 2 on both sides.
  return (
    <View style={[styles.mark, role === 'radio' && styles.round, { borderColor: accent }]}>
      {isChosen && role === 'radio' && <View style={[styles.dot, { backgroundColor: accent }]} />}
      {isChosen && role === 'checkbox' && <Icon name="check" size={markSize * 0.65} color={accent} />}
    </View>
  );
}

/** One row of a list to choose from. */
export function Choice({ role, text = '', isChosen, accent, children, onPress }: Props) {
  // The same onPress goes to the outer view through bySpaceKey and to the touchable, so both must
  // be changed together. A radio's text is given two lines, a checkbox's no limit.
  return (
    <View {...bySpaceKey(onPress)}>
      <TouchableOpacity
        role={role}
        aria-checked={isChosen}
        aria-label={text}
        activeOpacity={0.6}
        style={styles.row}
        onPress={onPress}
      >
        <ChoiceMark role={role} isChosen={isChosen} accent={accent} />
        <FieldText
          numberLines={role === 'radio' ? 2 : undefined}
          style={[styles.text, typography.style.selector.textList]}
        >
          {text}
        </FieldText>
        {children}
      </TouchableOpacity>
    </View>
  );
}
