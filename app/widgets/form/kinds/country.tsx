import { CountryPickerSelector } from '#/widgets/countries/CountryPickerSelector';
import { accountValue, type FieldKind } from '../form-field';

/** What the account knows already. */
const known: Partial<Record<string, string>> = {
  country_address_code: 'country',
  nationality: 'nationality',
  state_address_code: 'state_address',
};

/** A country, or the state of an address, by its name; nothing until the guest chooses. */
export const country: FieldKind<string | undefined> = {
  answer: (field, chosen, form) => ({
    values: chosen ?? (accountValue(form, known[field.input_name ?? '']) || String(field.default ?? '')),
  }),

  Field: ({ field, onChange, label }) => (
    <CountryPickerSelector
      data={field}
      label={label}
      callBack={(answer) => {
        // A state follows its country, and until then there is none.
        const isCountry = 'country' in answer;
        if (field.input_name === 'state_address_code') onChange(isCountry ? '' : answer.name);
        else if (isCountry) onChange(answer.country);
      }}
    />
  ),
};
