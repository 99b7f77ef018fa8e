/*
 * Asks a question with two radio choices and answers with a mark for each option. The choices are
 * drawn from the options' own select, not from the held value, so a press shows once its answer
 * has been written into the field.
 */
import { View } from 'react-native';
import { translate } from '#/i18n/translate';
import { type Marks, markOnly } from '../choices';
import { accentOf } from '../form-colors';
import { type FieldKind, optionsOf } from '../form-field';
import { Choice } from '../parts/Choice';
import { styles } from './add-to-guest-profile.styles';

/** The owner names the two options in English. */
const keys: Partial<Record<string, 'YES' | 'NO'>> = { Yes: 'YES', No: 'NO' };

export const addToGuestProfile: FieldKind<Marks> = {
  // The default is an option's name: "Yes" marks Yes true and No false. Without a default there
  // are no marks, and the options stay untouched.
  start: (field) =>
    field.default ? optionsOf(field).map(({ name }) => ({ select: name === field.default })) : undefined,
  answer: (_field, marks) => ({ marks }),

  Field: ({ field, onChange, form, label }) => (
    <View role="radiogroup" aria-label={label} style={styles.sideBySide}>
      {optionsOf(field).map(({ name = '', select }, position) => (
        <Choice
          key={name}
          role="radio"
          text={translate(keys[name]) ?? name}
          isChosen={select === true}
          accent={accentOf(form)}
          onPress={() => onChange(markOnly(field, position))}
        />
      ))}
    </View>
  ),
};
