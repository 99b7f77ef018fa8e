/*
 * Asks for an email address, starting from the field's default or else the account's address. The
 * held value stays undefined until the guest types, so an address that arrives with the account
 * later can still show.
 */
import { checkEmail } from '#/core/utils/validation';
import { accentOf } from '../form-colors';
import { accountValue, type FieldKind, type FormContext, type SelectionField } from '../form-field';
import { FieldInput } from '../parts/FieldInput';

const usual = (field: SelectionField, form: FormContext) =>
  field.default ? String(field.default) : accountValue(form, 'email');

/** The value is nothing until the guest types. */
export const emailInput: FieldKind<string | undefined> = {
  // An emptied input answers with the usual address again, while the ?? in Field lets the box
  // itself stay empty.
  answer: (field, typed, form) => ({ values: typed || usual(field, form) }),
  isFilled: ({ values }) => checkEmail(String(values)),
  missingText: 'INVALID_EMAIL',

  Field: ({ field, value, onChange, form, label }) => (
    <FieldInput
      label={label}
      focusColor={accentOf(form)}
      value={value ?? usual(field, form)}
      placeholder={field.placeholder}
      keyboardType="email-address"
      autoComplete="email"
      autoCapitalize="none"
      autoCorrect={false}
      onChangeText={onChange}
    />
  ),
};
