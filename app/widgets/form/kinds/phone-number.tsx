/*
 * Asks for a phone number and answers with the code and number joined as well as apart.
 */
import { type PhoneAnswer, PhoneNumberInput } from '#/widgets/countries/PhoneNumberInput';
import { accountValue, type FieldKind } from '../form-field';

/** The account's own number answers until another one is typed. */
export const phoneNumber: FieldKind<PhoneAnswer | undefined> = {
  answer({ input_name }, typed, form) {
    // False for fields of another name, and "" when the account has neither part. A code of "41"
    // and a number of "123" make "41123".
    const known = input_name === 'phone' && accountValue(form, 'phone_country_code') + accountValue(form, 'phone');
    if (!typed && known) return { values: known };
    // Nothing typed and nothing known gives three empty texts.
    const { country_code = '', phone_number = '' } = typed ?? {};
    // A code alone reaches nobody.
    return { values: phone_number && `${country_code}${phone_number}`, country_code, phone_number };
  },

  Field: ({ field, onChange, form, label }) => (
    <PhoneNumberInput
      data={field}
      label={label}
      phoneNumber={form.accountInfo?.phone}
      countryNumber={form.accountInfo?.phone_country_code}
      callBack={onChange}
    />
  ),
};
