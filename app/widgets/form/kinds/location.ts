import { placeField } from '../place-field';

/** Only a place that the guest has chosen counts. */
export const location = placeField(
  ({ locationsData }) => ({ type: 'text_input_location', locationsData }),
  (_field, chosen, { locationsData }) => locationsData?.some(({ name }) => name === chosen) ?? false,
);
