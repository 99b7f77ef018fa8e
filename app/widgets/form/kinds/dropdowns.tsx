/*
 * Offers a list of names in a picker and answers with the chosen name and a mark for each option.
 * The button and the answer take the name from the same function, so what the guest sees is what
 * is sent.
 */
import { accountValue, type FieldKind, type FormContext, optionsOf, type SelectionField } from '../form-field';
import { openPicker } from '../open-picker';
import { FieldButton } from '../parts/FieldButton';

/** How a guest is addressed is known from the account. */
const chosenName = ({ input_name }: SelectionField, name: string, form: FormContext) =>
  name || (input_name === 'title' ? accountValue(form, 'title') : '');

export const dropdowns: FieldKind<string> = {
  // The default is a position counted from 0, so "2" starts with the third option; no number, or
  // one out of range, starts empty.
  start: (field) => optionsOf(field)[Number.parseInt(String(field.default), 10)]?.name ?? '',
  answer(field, picked, form) {
    const value = chosenName(field, picked, form);
    // Without a name the options keep the marks they have.
    return { value, marks: value ? optionsOf(field).map(({ name }) => ({ select: name === value })) : undefined };
  },
  isFilled: ({ value }) => Boolean(value),
  read: (text) => text,

  Field({ field, value, onChange, form, label }) {
    const text = chosenName(field, value, form);
    return (
      <FieldButton
        label={label}
        parts={[{ sign: 'list', text }]}
        placeholder={field.placeholder}
        onPress={() => openPicker(field, form, { dropdownText: text }, onChange)}
      />
    );
  },
};
