import type { StaffMember } from '#/property/property-slice';
import type { FormContext } from './form-field';

/** Stands for nobody in particular. */
export const UNASSIGNED: StaffMember = {
  user_id: 0,
  first_name: '--- Unassigned ---',
  last_name: '',
  status: 'none',
};

/** The people who usually answer such a request. */
export const usualStaff = ({ node, defaultusers }: FormContext) =>
  node ? (defaultusers ?? []).filter(({ fulfillment_type }) => fulfillment_type === node.data?.fulfillment_type) : [];

export const defaultStaff = (form: FormContext) => usualStaff(form)[0] ?? UNASSIGNED;
