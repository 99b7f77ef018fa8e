/*
 * Answers what the signed-in account is and may open, from the store's state and from lists of
 * role names. The checks on the account read the current state unless a caller, such as a
 * selector, passes its own. One role sits on the account itself, while its grants tie further
 * roles to a hotel or a brand.
 */
import { currentState } from '#/core/state/store';

/** Signed-in people who never count as staff. */
const NO_STAFF = ['guest', 'system_admin'];

/**
 * No role, or an empty one, is not staff; a name that is not on the list is.
 */
const isStaffRole = (role?: string) => Boolean(role) && !NO_STAFF.includes(role ?? '');

export const isStaff = (state = currentState()) => isStaffRole(state.account.info?.role);

/** Staff with a grant for the hotel or the brand that is open now. */
export const isStaffWithRoles = (state = currentState()) =>
  (state.account.info?.roles ?? []).some(
    ({ name, type, type_id }) =>
      isStaffRole(name) &&
      ((type === 'Property' && type_id === state.property.info?.id) ||
        (type === 'Brand' && type_id === state.brand.info?.id)),
  );

const grantsOf = (type: 'Property' | 'Brand', state = currentState()) =>
  (state.account.info?.roles ?? []).filter((grant) => grant.type === type);

/**
 * Grants are counted, not distinct hotels, and a single one is not enough.
 */
export const isMultiHotelStaff = (state = currentState()) => grantsOf('Property', state).length > 1;
export const isBrandAccount = (state = currentState()) => grantsOf('Brand', state).length > 0;
export const isSubAccount = (state = currentState()) => state.account.info?.user_type === 'sub_account';
export const signedInStatus = (state = currentState()) => Boolean(state.account.info);

const FULFILLMENT_ROLES = [
  'system_admin',
  'talven_concierge',
  'admin',
  'management',
  'engineering',
  'house_keeping',
  'messaging',
  'frontdesk',
  'service_staff',
  'user',
];
/**
 * Derived from the list above, so a role added there may also chat unless it is excluded here.
 */
const CHAT_ROLES = FULFILLMENT_ROLES.filter((role) => role !== 'engineering' && role !== 'house_keeping');

/** What a role may open. */
export const userRole = ({ role = '' }: { role?: string }) => ({
  // A missing role becomes the empty string, which is in neither list, so both answers are no.
  canSeeLiveChat: () => CHAT_ROLES.includes(role),
  canSeeFulfillment: () => FULFILLMENT_ROLES.includes(role),
});
