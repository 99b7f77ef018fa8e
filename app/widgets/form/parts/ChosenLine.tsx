/*
 * Shows a chosen answer on one line that opens a search when pressed. With onClear, the search
 * sign gives way to a second button that takes the choice back. The two buttons stand side by side
 * rather than one inside the other, so clearing does not open the search as well.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './ChosenLine.styles';
import { FieldText } from './FieldText';

interface Props {
  label: string;
  /**
   * May be "": the spoken label is then the field's label alone, without a trailing comma.
   */
  text: string;
  /** Before the text. */
  children?: ReactNode;
  /**
   * Called for a press on the text part, also while onClear is given.
   */
  onPress: () => void;
  /** Shows a mark that takes the choice back. */
  onClear?: () => void;
}

/** An underlined answer that is chosen from a list with a search. */
export const ChosenLine = ({ label, text, children, onPress, onClear }: Props) => (
  <View style={styles.line}>
    <TouchableOpacity
      role="button"
      aria-label={[label, text].filter(Boolean).join(', ')}
      activeOpacity={0.6}
      style={styles.button}
      onPress={onPress}
    >
      {children}
      <FieldText style={styles.text}>{text}</FieldText>
      {!onClear && <Icon name="search" size={styles.text.fontSize} color={color.titleTextColor} style={styles.sign} />}
    </TouchableOpacity>
    {onClear && (
      <TouchableOpacity
        role="button"
        aria-label={`${translate('REMOVE')}, ${text}`}
        style={styles.clear}
        onPress={onClear}
      >
        <Icon type="ion-icon" name="close" size={styles.text.fontSize * 1.3} color={color.titleTextColor} />
      </TouchableOpacity>
    )}
  </View>
);
