/*
 * Shows an answer as a button with one box per part, each with its own sign, and calls onPress to
 * change it. The texts come ready from the caller; this code joins them into one spoken label and
 * puts the placeholder where a text is empty.
 */
import { Image } from 'expo-image';
import { TouchableOpacity, View } from 'react-native';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { imageRegistry } from '#/theme/image-registry';
import { typography } from '#/theme/typography';
import { Icon } from '#/widgets/icons/Icon';
import { signSize, styles } from './FieldButton.styles';
import { FieldText } from './FieldText';

/**
 * A list has no picture, so it keeps its glyph for every brand.
 */
const signs = {
  date: { glyph: 'calendar', picture: imageRegistry.calendarIconRuvel },
  time: { glyph: 'clock-o', picture: imageRegistry.timeIconRuvel },
  list: { glyph: 'caret-down', picture: undefined },
};

interface Part {
  text: string;
  /**
   * Also serves as the React key, so no two parts of a button may share a sign, and only one may
   * go without.
   */
  sign?: keyof typeof signs;
}

interface Props {
  label: string;
  /** Each stands in a box of its own. */
  parts: readonly Part[];
  /**
   * Tints glyphs only; a brand picture keeps its own colours.
   */
  signColor?: string;
  /** Stands in for texts that are still empty. */
  placeholder?: string;
  /** There is nothing to choose. */
  isFixed?: boolean;
  onPress: () => void;
}

function Sign({ sign, tint }: { sign: keyof typeof signs; tint?: string }) {
  const { glyph, picture } = signs[sign];
  // Both conditions are needed: the brand alone would leave the list sign without a source.
  return brandIsRuvel() && picture ? (
    <Image source={picture} contentFit="contain" style={styles.picture} />
  ) : (
    <Icon name={glyph} size={signSize} color={tint} />
  );
}

/** Shows a field's answer, and leads to where it is chosen. */
export function FieldButton({ label, parts, signColor, placeholder, isFixed, onPress }: Props) {
  // Empty texts are left out: "Today" and "" are spoken as the label and "Today". Only when all
  // are empty is the placeholder spoken, once, however many boxes show it.
  const spoken = parts.map(({ text }) => text).filter(Boolean);
  return (
    <TouchableOpacity
      role="button"
      aria-label={[label, ...(spoken.length ? spoken : [placeholder])].filter(Boolean).join(', ')}
      disabled={isFixed}
      activeOpacity={0.6}
      style={[styles.button, isFixed && styles.fixed]}
      onPress={onPress}
    >
      {parts.map(({ text, sign }, index) => (
        <View key={sign ?? 'text'} style={[styles.part, index > 0 && styles.next, sign === 'list' && styles.list]}>
          {sign && <Sign sign={sign} tint={signColor} />}
          <FieldText style={[styles.text, typography.style.selector.dateText, !text && styles.placeholder]}>
            {text || placeholder}
          </FieldText>
        </View>
      ))}
    </TouchableOpacity>
  );
}
