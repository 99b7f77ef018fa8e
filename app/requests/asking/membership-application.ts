/*
 * Gathers an application for a membership from the fields of a form, with the account filling
 * certain gaps. Each field passes two pattern checks on its kind, then yields a small record that
 * is merged into the application, so a later field of the same name replaces an earlier one.
 * Referred members and web profiles are collected beside that, by the words in the input name. A
 * blank application with its keys set to null can be made separately.
 */
import type { AccountInfo } from '#/account/account-records';
import type { SelectionField } from '#/widgets/form/form-field';

interface ReferredMember {
  name: string;
  email: string;
}

/** What an application for a membership says of whoever wants to join. */
export interface MembershipApplication extends Record<string, unknown> {
  ref_members: ReferredMember[];
  /**
   * Absent until a form has a field for a social page.
   */
  online_profiles?: string[];
}

const KEYS = [
  'title',
  'email',
  'first_name',
  'last_name',
  'gender',
  'language',
  'phone_country_code',
  'phone',
  'home_phone_country_code',
  'home_phone',
  'business_number_country_code',
  'business_number',
  'member_level',
  'type_of_work',
  'work_role',
  'country_address_code',
  'state_address_code',
  'city_address',
  'address_one',
  'address_two',
  'postcode',
  'birthday',
  'nationality',
  'subscribe_offers',
  'subscribe_newsletter',
  'partner_offers',
  'additional_info',
];

/**
 * Builds a new object and a new list on each call, so no two applications share their members.
 */
export const blankApplication = (): MembershipApplication => ({
  ...Object.fromEntries(KEYS.map((key) => [key, null])),
  ref_members: [],
});

/** What the account answers where the form was left empty: the form's name → the account's. */
const KNOWN: Partial<Record<string, string>> = {
  nationality: 'nationality',
  country_address_code: 'country',
  state_address_code: 'state_address',
  birthday: 'birthday',
  first_name: 'first_name',
  last_name: 'last_name',
  email: 'email',
};
/**
 * Taken over even when empty: the account is not asked for these.
 */
const AS_WRITTEN = ['work_role', 'postcode', 'address_one', 'address_two'];
const TOGGLES = ['subscribe_offers', 'subscribe_newsletter', 'partner_offers'];
const CHOICES = ['member_level', 'title', 'type_of_work'];

/** A date that nobody has picked says "Today": nobody is born today and fills in a form. */
const writtenIn = ({ input_name, values }: SelectionField) =>
  input_name === 'birthday' && values === 'Today' ? '' : values;

/**
 * Gives two keys, the number and its country code. For "phone" a half-filled pair is replaced as a
 * whole by the account's, so a typed code never meets a stored number. The other phones keep what
 * was typed, with null for each empty part.
 */
function phoneOf({ input_name, country_code, phone_number }: SelectionField, info: Partial<AccountInfo>) {
  const typed = [country_code, phone_number];
  const isWhole = typed.every(Boolean);
  const ofAccount = input_name === 'phone' && !isWhole ? [info.phone_country_code, info.phone] : undefined;
  const [code, number] = ofAccount ?? typed.map((part) => part || null);
  return { [`${input_name}_country_code`]: code ?? null, [String(input_name)]: number ?? null };
}

/**
 * The kind of field is looked at first, then its name. A name that is on none of the lists gives
 * an empty record, which changes nothing when merged.
 */
function answerOf(field: SelectionField, info: Partial<AccountInfo>) {
  const { selection_type, input_name = '', value } = field;
  if (selection_type === 'dropdowns') return CHOICES.includes(input_name) ? { [input_name]: value } : {};
  if (selection_type === 'pick_one' || selection_type === 'pick_one_price') {
    return TOGGLES.includes(input_name) ? { [input_name]: value } : {};
  }
  if (['phone', 'home_phone', 'business_number'].includes(input_name)) return phoneOf(field, info);
  const known = KNOWN[input_name];
  // An empty answer falls through to the account, and to null if the account has none either.
  if (known) return { [input_name]: writtenIn(field) || (info[known] ?? null) };
  return AS_WRITTEN.includes(input_name) ? { [input_name]: field.values } : {};
}

const CHOICE = /^(pick_one|dropdowns$)/;
/**
 * The pick_ kinds match by their beginning, so pick_date_and_time passes too; text_input must
 * match in full, so text_input_room does not.
 */
const TEXT = /^(pick_(date|time|number)|text_input$)/;

/** Reads an application out of a form. Members who are named and profiles on the web are listed in the form's order. */
export function applicationOf(fields: readonly SelectionField[], info: Partial<AccountInfo> | null | undefined) {
  const application: Partial<MembershipApplication> = { ref_members: [] };
  // Carried from field to field: a name waits here until the email that completes the member.
  const member: ReferredMember = { name: '', email: '' };
  for (const field of fields) {
    const { selection_type = '', input_name, values } = field;
    const isText = TEXT.test(selection_type);
    if (!input_name || !(isText || CHOICE.test(selection_type))) continue;
    Object.assign(application, answerOf(field, info ?? {}));
    if (!isText) continue;

    // "ref_email" gives "ref" and "email", while a plain "email" has no second word and so adds no
    // member.
    const [first, second] = input_name.replaceAll('_', ' ').split(/[ ,]+/);
    const text = String(values ?? '');
    if (second === 'name' || second === 'email') member[second] = text;
    // A copy is listed, since the same object is filled again for the next member. The name has to
    // come before its email in the form.
    if (second === 'email') application.ref_members?.push({ ...member });
    if (first === 'social') application.online_profiles = [...(application.online_profiles ?? []), text];
  }
  return application;
}
