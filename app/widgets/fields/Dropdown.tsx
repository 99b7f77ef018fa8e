/*
 * Lets the user choose one of several strings from a list that opens under the field. Only whether
 * the list is open is kept here. The chosen value belongs to the parent, which gets it through
 * `onSelect` and must pass it back as `value` for it to show.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './Dropdown.styles';

interface Props {
  /** Also its name for a screen reader. */
  placeholder: string;
  /**
   * When empty or missing, the placeholder is shown. A value that is not among the options still
   * shows in the field, but no option is ticked.
   */
  value?: string;
  /**
   * Each string serves as its own React key, so no two may be equal.
   */
  options: readonly string[];
  /**
   * Stops presses on the field, greys it and removes its arrow.
   */
  disabled?: boolean;
  onSelect: (option: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** One of a few words. The list opens beneath the field and moves what follows down, so that it always has room. */
export function Dropdown({ placeholder, value, options, disabled, onSelect, style }: Props) {
  const [isOpen, setOpen] = useState(false);

  function select(option: string) {
    setOpen(false);
    // Also called when the current option is chosen again.
    onSelect(option);
  }

  return (
    <View style={style}>
      <Pressable
        role="button"
        aria-label={value ? `${placeholder}, ${value}` : placeholder}
        aria-expanded={isOpen}
        disabled={disabled}
        style={[styles.field, disabled && styles.fixed]}
        onPress={() => setOpen(!isOpen)}
      >
        <AppText noTranslate numberLines={1} style={[styles.value, !value && styles.placeholder]}>
          {value || placeholder}
        </AppText>
        {!disabled && <Icon name={isOpen ? 'angle-up' : 'angle-down'} size={18} color={color.charcoal} />}
      </Pressable>
      {isOpen && (
        <View role="list" style={styles.list}>
          {options.map((option) => (
            <Pressable key={option} role="button" style={styles.option} onPress={() => select(option)}>
              <AppText noTranslate style={[styles.optionText, option === value && styles.chosen]}>
                {option}
              </AppText>
              {option === value && <Icon name="check" size={14} color={color.charcoal} />}
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}
