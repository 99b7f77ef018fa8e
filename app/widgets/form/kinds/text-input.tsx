import { accentOf } from '../form-colors';
import { accountValue, type FieldKind, hasAnswer } from '../form-field';
import { FieldInput } from '../parts/FieldInput';

/** A name of the account's that answers while nothing is typed, and how the phone can fill it in. */
const KNOWN = {
  first_name: 'given-name',
  last_name: 'family-name',
  email: 'email',
  city_address: 'postal-address-locality',
  address_one: 'address-line1',
  address_two: 'address-line2',
  postcode: 'postal-code',
} as const;

const knownName = (name = '') => (Object.hasOwn(KNOWN, name) ? (name as keyof typeof KNOWN) : undefined);

/** The value is nothing until the guest types. */
export const textInput: FieldKind<string | undefined> = {
  answer: (field, typed, form) => ({
    values: typed || accountValue(form, knownName(field.input_name)) || String(field.default ?? ''),
  }),
  isFilled: hasAnswer,

  Field({ field, value, onChange, form, label }) {
    const name = knownName(field.input_name);
    return (
      <FieldInput
        label={label}
        focusColor={accentOf(form)}
        value={value ?? String(field.default ?? '')}
        // What is sent while nothing is typed must be seen.
        placeholder={accountValue(form, name) || field.placeholder}
        autoComplete={name && KNOWN[name]}
        multiline={field.full_width === true}
        onChangeText={onChange}
      />
    );
  },
};
