/*
 * Runs one long form against a partly known account and compares the whole application. Each field
 * stands for one rule: falling back to the account, keeping an empty text, or collecting repeated
 * fields into lists.
 */
import { applicationOf } from './membership-application';

const text = { selection_type: 'text_input' };
/**
 * Has no home phone and no last name, so those answers can come from the form alone.
 */
const info = { first_name: 'Elena', phone: '612345678', phone_country_code: '+31', birthday: '1988-04-09' };

// The phone has a country code but no number, so both parts come from the account: +31 and not the
// typed +39. "Today" counts as no birthday, and 1988-04-09 is used.
test('an application says what was answered, and what the account knows where nothing was', () => {
  const application = applicationOf(
    [
      { ...text, input_name: 'first_name', values: '' },
      { ...text, input_name: 'last_name', values: 'Rossi' },
      { ...text, input_name: 'work_role', values: '' },
      { ...text, input_name: 'phone', country_code: '+39', phone_number: '' },
      { ...text, input_name: 'home_phone', country_code: '', phone_number: '' },
      { ...text, input_name: 'nationality', values: 'Italy' },
      { selection_type: 'pick_date', input_name: 'birthday', values: 'Today' },
      { selection_type: 'pick_one', input_name: 'subscribe_offers', value: true },
      { selection_type: 'dropdowns', input_name: 'type_of_work', value: 'Music' },
      { ...text, input_name: 'ref_name', values: 'Noa' },
      { ...text, input_name: 'ref_email', values: 'noa@example.com' },
      { ...text, input_name: 'ref_name', values: 'Sam' },
      { ...text, input_name: 'ref_email', values: 'sam@example.com' },
      { ...text, input_name: 'social_page', values: 'example.com/rossi' },
      { ...text, title: 'Note', values: 'Hello' },
    ],
    info,
  );
  // The comparison covers the whole object: the note, which has no input name, must leave no key,
  // and neither must the ref_name and ref_email fields.
  expect(application).toEqual({
    first_name: 'Elena',
    last_name: 'Rossi',
    work_role: '',
    phone_country_code: '+31',
    phone: '612345678',
    home_phone_country_code: null,
    home_phone: null,
    nationality: 'Italy',
    birthday: '1988-04-09',
    subscribe_offers: true,
    type_of_work: 'Music',
    ref_members: [
      { name: 'Noa', email: 'noa@example.com' },
      { name: 'Sam', email: 'sam@example.com' },
    ],
    online_profiles: ['example.com/rossi'],
  });
});
