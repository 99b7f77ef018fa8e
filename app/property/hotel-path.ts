import { currentState } from '#/core/state/store';

/** Where the backend keeps what belongs to the hotel that is open. */
export function hotelPath() {
  const { actions } = currentState().property.info ?? {};
  if (!actions) return undefined;
  const [company, brand, property] = [actions.company_id, actions.brand_id, actions.property_id].map((id) =>
    encodeURIComponent(id ?? ''),
  );
  return `v4/companies/${company}/brands/${brand}/properties/${property}`;
}
