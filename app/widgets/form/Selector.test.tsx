/*
 * Checks a form field by what the guest sees and by what is written into the field object. The
 * cases open a copy of a question under a fixed clock, with a store that holds one account, and
 * then click, type or read. Answers given on another screen are played by hand: the navigation spy
 * keeps the callbacks that the screen was opened with, and a case calls them with what the guest
 * would choose there.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import type { AccountInfo } from '#/account/account-records';
import { stateWith } from '#/core/utils/test-state';
import { navigate } from '#/navigation/navigation-service';
import type { SelectionField } from './form-field';
import { Selector } from './Selector';

// With `spy` the functions keep their real behaviour and merely record their calls.
vi.mock('#/navigation/navigation-service', { spy: true });

beforeEach(() => {
  // Date alone is faked, so real timers go on running. The moment is local time, a Friday at
  // 14:25, and the expected "Today", "14:30" and "Sat, Mar 6" below depend on it.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-03-05T14:25') });
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  // Forgets the recorded calls, so that `asked` and `not.toHaveBeenCalled` see the case at hand
  // and not an earlier one.
  vi.clearAllMocks();
});

/**
 * The guest in the store unless a case passes another. Number and calling code are kept apart
 * here, while the answer of a known phone joins them to +31612345678.
 */
const elena: Partial<AccountInfo> = {
  title: 'Ms',
  first_name: 'Elena',
  email: 'guest@example.com',
  birthday: '1988-04-09',
  phone: '612345678',
  phone_country_code: '+31',
  nationality: 'Italy',
  subscribe_newsletter: true,
};

type Owner = Omit<ComponentProps<typeof Selector>, 'data'>;

/** Draws the field, and gives the copy that the answers are written into. */
function openField(field: SelectionField, owner: Owner = {}, info: Partial<AccountInfo> | null = elena) {
  // The component writes into the object it is given. Without the clone, a row that is opened
  // twice would start the second time with the answer of the first.
  const data = structuredClone(field);
  // The reducer ignores its actions, so the account stays the same for the whole case.
  const store = createStore(() => stateWith({ account: { info: info as AccountInfo } }));
  render(<Selector data={data} {...owner} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // This is the object that the component goes on writing into, so a case can read it again after
  // each step.
  return data;
}

/** What the last screen was opened with. */
const asked = () => vi.mocked(navigate).mock.lastCall?.[1] as { [callback: string]: (...answer: unknown[]) => void };

/**
 * The marks are an explicit false. One case below leaves them out on purpose and expects a
 * required pick_multiple to raise no complaint.
 */
const options = (...names: string[]) => names.map((name) => ({ name, select: false }));
/**
 * Lists the chosen options in their order, with the counter where one was written: "C × 1" for a
 * counter of 1, plain "A" for none.
 */
const chosen = ({ values }: SelectionField) =>
  (values as { name: string; select?: boolean; counter?: number }[])
    .filter(({ select }) => select)
    .map(({ name, counter }) => (counter === undefined ? name : `${name} × ${counter}`));

// Each row has a name, a question and what the first drawing must have written into it. At 14:25,
// steps of 15 minutes from 08:00 lead to 14:30. A list's default of "1" is a position counted from
// zero, so it means B. The account wins over the default for a first name, but an e-mail's default
// wins over the account.
test.each<[string, SelectionField, Partial<SelectionField>]>([
  ['a date', { selection_type: 'pick_date' }, { values: 'Today' }],
  ['a known birthday', { selection_type: 'pick_date', input_name: 'birthday' }, { values: '1988-04-09' }],
  ['a time', { selection_type: 'pick_time', start: '08:00', end: '22:00', step: 15 }, { values: '14:30' }],
  ['a taxi at once', { selection_type: 'pick_time_relative', enable_asap: true }, { values: 'Now' }],
  ['a taxi later', { selection_type: 'pick_time_relative', start_time_from_now: 10 }, { values: 'In 10 min' }],
  [
    'a date and time',
    { selection_type: 'pick_date_and_time', time_start: '07:00', time_end: '22:00', time_step: 15 },
    { values: 'Today, Mar 5, 14:30', valueDate: 'Today, Mar 5', valueTime: '14:30' },
  ],
  ['a number written as a text', { selection_type: 'pick_number', default: '2', min: 1 }, { values: 2 }],
  ['a number without a default', { selection_type: 'pick_number', default: '', min: 1 }, { values: 1 }],
  ['a known first name', { selection_type: 'text_input', input_name: 'first_name', default: 'A' }, { values: 'Elena' }],
  ['an unknown city', { selection_type: 'text_input', input_name: 'city_address', default: 'A' }, { values: 'A' }],
  ['an e-mail', { selection_type: 'email_input' }, { values: 'guest@example.com' }],
  ['an e-mail with a default', { selection_type: 'email_input', default: 'a@b.c' }, { values: 'a@b.c' }],
  ['a list', { selection_type: 'dropdowns', default: '1', values: options('A', 'B') }, { value: 'B' }],
  ['a known title', { selection_type: 'dropdowns', input_name: 'title', values: options('Mr', 'Ms') }, { value: 'Ms' }],
  ['a switch', { selection_type: 'pick_one', input_name: 'subscribe_newsletter' }, { value: true }],
  ['a switch without a flag', { selection_type: 'pick_one', input_name: 'partner_offers' }, { value: false }],
  ['a known phone', { selection_type: 'text_input', input_name: 'phone' }, { values: '+31612345678' }],
  ['another phone', { selection_type: 'text_input', input_name: 'home_phone' }, { values: '', phone_number: '' }],
  ['a known nationality', { selection_type: 'text_input', input_name: 'nationality' }, { values: 'Italy' }],
  ['a room', { selection_type: 'room_number_selection', default: '101' }, { values: '101' }],
])('before any touch, %s answers', (_kind, field, answer) => {
  // Compares just the properties that the row names, so the question's own ones need not be
  // repeated.
  expect(openField(field)).toMatchObject(answer);
});

const REQUIRED = 'Please fill all the required fields';
/**
 * The component holds the same sentence as a plain constant, so a change of wording has to be made
 * in both places.
 */
const NOT_AVAILABLE = 'The time you have selected is not available. Please choose an available time.';
const places = [{ id: 1, name: 'Pool' }];
/**
 * It has no data, and its case passes no default users, so `defaultStaff` ends at UNASSIGNED. The
 * case expects that to do as an answer.
 */
const staffNode = { id: 1, tag: '', node_type: 'fulfillment' };

// Each row has the answer in words, the question, the owner's props and the complaint, where
// undefined stands for none. An empty answer isn't always wrong: a choice among no options passes,
// and so does an offer left unticked. The last row's only moment, 14:10, lies before 14:25 and
// gets a text of its own.
test.each<[string, SelectionField, Owner, string | undefined]>([
  ['a number of 0', { selection_type: 'pick_number', min: 0 }, {}, REQUIRED],
  ['an empty text', { selection_type: 'text_input' }, {}, REQUIRED],
  ['half an address', { selection_type: 'email_input', default: 'elena' }, {}, 'Please enter a valid email address.'],
  ['no choice', { selection_type: 'pick_one', values: options('A', 'B') }, {}, REQUIRED],
  ['a choice among nothing', { selection_type: 'pick_one', values: [] }, {}, undefined],
  [
    'news that nobody wants',
    { selection_type: 'pick_one', input_name: 'partner_offers', values: options('Yes') },
    {},
    undefined,
  ],
  ['options without marks', { selection_type: 'pick_multiple', values: [{ name: 'A' }] }, {}, undefined],
  ['an empty list', { selection_type: 'dropdowns', values: options('A') }, {}, REQUIRED],
  ['a room that there is', { selection_type: 'text_input_room', default: '101' }, { roomsData: ['101'] }, undefined],
  ['a room of another house', { selection_type: 'text_input_room', default: '7' }, { roomsData: ['101'] }, REQUIRED],
  [
    'only a usual place',
    { selection_type: 'text_input_location', default: 'Pool' },
    { locationsData: places },
    REQUIRED,
  ],
  ['nobody in particular', { selection_type: 'text_input_staff' }, { node: staffNode }, undefined],
  ['no photo', { selection_type: 'add_photo' }, {}, REQUIRED],
  ['no signature', { selection_type: 'signature' }, { signature: '' }, REQUIRED],
  ['a signature', { selection_type: 'signature' }, { signature: '/a.png' }, undefined],
  ['a date and time that never came', { selection_type: 'pick_date_and_time', time_default: '09:00' }, {}, REQUIRED],
  ['a time just passed', { selection_type: 'pick_time', start: '14:10', end: '14:10' }, {}, NOT_AVAILABLE],
])('a required field says what is wrong with %s', (_answer, field, owner, complaint) => {
  openField({ ...field, force_input: true }, { ...owner, checkValidation: true });
  // Without an alert the query gives null, and the optional chain turns it into the row's
  // undefined. With two alerts the query throws, so a second complaint would fail the case as
  // well.
  expect(screen.queryByRole('alert')?.textContent).toBe(complaint);
  // The first drawing has to go, or its alert would still be found. The same answer is then drawn
  // without checkValidation and must stay silent.
  cleanup();
  openField({ ...field, force_input: true }, owner);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a single choice lets go of the one before', () => {
  const field = openField({ selection_type: 'pick_one', default: 2, values: options('A', 'B', 'C') });
  // The default 2 is a position, so it means C. An option chosen by default opens with a counter
  // of 1, while one that is tapped in this kind gets none.
  expect(chosen(field)).toEqual(['C × 1']);
  fireEvent.click(screen.getByRole('radio', { name: 'A' }));
  expect(chosen(field)).toEqual(['A']);
  // The space bar has to choose just as a click does.
  fireEvent.keyDown(screen.getByRole('radio', { name: 'B' }), { key: ' ' });
  expect(chosen(field)).toEqual(['B']);
});

test('priced choices are reported once as the form opens, then at each touch with the quantity asked for', () => {
  const refreshData = vi.fn();
  const values = [{ name: 'Cake', price: 38, default: true }, { name: 'Flowers' }];
  const owner = { id: 4, refreshData, countOrder: 3, currencyCode: 'EUR' };
  const field = openField({ selection_type: 'pick_multiple_price', values }, owner);
  // Taken from the copy, because the marks are written there and not into `values` above.
  const [cake, flowers] = field.values as object[];
  // Cake alone is chosen at the start, so there is a single report, with the owner's id 4 as its
  // last argument.
  expect(refreshData.mock.calls).toEqual([[field, cake, 4]]);
  // An option without a price keeps the brackets and the plus, with nothing after them.
  fireEvent.click(screen.getByRole('checkbox', { name: 'Flowers (+)' }));
  expect(refreshData).toHaveBeenLastCalledWith(field, flowers, 4);
  // Flowers takes its counter from countOrder, which is 3, while Cake keeps the 1 that it opened
  // with.
  expect(chosen(field)).toEqual(['Cake × 1', 'Flowers × 3']);
  fireEvent.click(screen.getByRole('checkbox', { name: 'Cake (+EUR 38)' }));
  expect(chosen(field)).toEqual(['Flowers × 3']);
});

test('a product is counted from none to its limit, which is one where there is none', () => {
  const field = openField({
    selection_type: 'pick_product_price',
    values: [
      { name: 'Robe', max: 2 },
      { name: 'Bag', max: 0 },
    ],
  });
  const press = (name: string, times: number) => {
    for (let time = 0; time < times; time++) fireEvent.click(screen.getByRole('button', { name }));
  };
  press('Add, Robe', 3);
  press('Add, Bag', 2);
  // Three taps on Robe stop at its max of 2. Bag's max of 0 counts as no limit given, so two taps
  // stop at 1.
  expect(chosen(field)).toEqual(['Robe × 2', 'Bag × 1']);
  press('Remove, Bag', 2);
  press('Add, Bag', 1);
  press('Remove, Robe', 3);
  // Bag went from 1 to 0, stayed there at the second Remove, and came back to 1. Taps below none
  // are not remembered, or the one Add would not have been enough. Robe went 2, 1, 0 and stayed
  // there.
  expect(chosen(field)).toEqual(['Bag × 1']);
});

test('a text that was erased again answers as before', () => {
  const field = openField({ title: 'Name', selection_type: 'text_input', input_name: 'first_name' });
  const box = screen.getByRole('textbox', { name: 'Name' });
  fireEvent.change(box, { target: { value: 'Lena' } });
  expect(field.values).toBe('Lena');
  fireEvent.change(box, { target: { value: '' } });
  // An emptied box counts as untouched, so the answer is the account's first name again and not an
  // empty text.
  expect(field.values).toBe('Elena');
});

// Each row has a question, the arguments that the other screen answers with, the route of that
// screen and the resulting answer. A date and time arrive as one text with a plus between them;
// "Sat, Mar 6+09:15" is split into its two parts and also kept joined by a comma. A number arrives
// as the text "4" and is kept as the number 4.
test.each<[SelectionField, unknown[], string, Partial<SelectionField>]>([
  [{ selection_type: 'pick_date' }, ['Sat, Mar 6'], 'AppPicker', { values: 'Sat, Mar 6' }],
  [
    { selection_type: 'pick_date_and_time', time_start: '07:00', time_end: '22:00' },
    ['Sat, Mar 6+09:15'],
    'AppPicker',
    { values: 'Sat, Mar 6, 09:15', valueDate: 'Sat, Mar 6', valueTime: '09:15' },
  ],
  [{ selection_type: 'pick_number', min: 1 }, ['4'], 'AppPicker', { values: 4 }],
  [
    { selection_type: 'dropdowns', values: options('A', 'B') },
    ['B'],
    'AppPicker',
    {
      value: 'B',
      values: [
        { name: 'A', select: false },
        { name: 'B', select: true },
      ],
    },
  ],
  [{ selection_type: 'text_input_location' }, ['Pool', 2], 'PopupSearchModal', { values: 'Pool', valueId: 2 }],
  [
    { selection_type: 'text_input_staff' },
    ['Samir Haddad', 2001, null, 'online'],
    'PopupSearchModal',
    { values: 'Samir Haddad' },
  ],
])('what is chosen for %o is its answer', (question, answer, route, expected) => {
  const field = openField({ ...question, title: 'Field' });
  // Matched by its beginning, since the button's name may go on after the title.
  fireEvent.click(screen.getByRole('button', { name: /^Field/ }));
  expect(navigate).toHaveBeenLastCalledWith(route, expect.anything());
  // The answer of most kinds is written while the field is drawn. `act` waits for the drawing that
  // follows the callback; without it the next line could still read the old answer.
  act(() => asked().onPress?.(...answer));
  expect(field).toMatchObject(expected);
});

test('guests can take a place back once the owner says so', () => {
  const place = { selection_type: 'text_input_location', default: 'Pool' };
  openField(place);
  expect(screen.queryByRole('button', { name: 'Remove, Pool' })).toBeNull();
  cleanup();
  const field = openField(place, { canClearPlace: true });
  fireEvent.click(screen.getByRole('button', { name: 'Remove, Pool' }));
  // A place that was taken back stays empty, unlike an erased text, and doesn't return to its
  // default.
  expect(field.values).toBe('');
});

test('a state follows its country; until it is chosen there is none', () => {
  const field = openField({
    title: 'State',
    selection_type: 'text_input',
    input_name: 'state_address_code',
    default: 'Utrecht',
  });
  expect(field.values).toBe('Utrecht');
  fireEvent.click(screen.getByRole('button', { name: /^State/ }));
  act(() => asked().onChoose?.({ name: 'Italy', code: 'IT' }));
  // The state is emptied as soon as the country is chosen, so Utrecht can't remain as a state of
  // Italy.
  expect(field.values).toBe('');
  // Asked for again, because `asked` looks at the latest screen opened, which need not be the one
  // that gave the country.
  act(() => asked().callBack?.({ id: 1, name: 'Sardegna', code: 'SAR' }));
  expect(field.values).toBe('Sardegna');
});

test('a calling code alone is no phone number', () => {
  const field = openField({ title: 'Phone', selection_type: 'text_input', input_name: 'home_phone' });
  fireEvent.click(screen.getByRole('button', { name: /^Select/ }));
  act(() => asked().onChoose?.({ callingCode: 66 }));
  // The code is kept beside the answer, with a plus, and the answer stays empty until there is a
  // number.
  expect(field).toMatchObject({ values: '', country_code: '+66' });
  fireEvent.change(screen.getByRole('textbox', { name: 'Phone' }), { target: { value: '812' } });
  // Code and number are joined here without the plus: 66 and 812 give 66812.
  expect(field.values).toBe('66812');
});

test('a switch answers what it shows', () => {
  const field = openField({ title: 'News', selection_type: 'pick_one', input_name: 'subscribe_newsletter' });
  const press = () => fireEvent.click(screen.getByRole('switch', { name: 'News' }));
  press();
  // The account has the newsletter, so the switch opens turned on and the first press turns it
  // off.
  expect(field.value).toBe(false);
  press();
  expect(field.value).toBe(true);
});

// "toString" stands for a name that plain objects inherit: looking up the kind must not take the
// inherited function for one.
test.each([
  ['static_text', 'Thank you'],
  ['hourly_product', ''],
  ['toString', ''],
])('%s asks nothing', (selection_type, text) => {
  const question = { title: 'Thank you', selection_type, force_input: true };
  // Nothing may be written into the question, although it is required and validation is on.
  expect(openField(question, { preset: selection_type, checkValidation: true })).toEqual(question);
  expect(document.body.textContent).toBe(text);
});

test('a field whose window is a single moment has nothing to choose', () => {
  openField({ title: 'Tour', selection_type: 'pick_time', start: '16:00', end: '16:00' });
  fireEvent.click(screen.getByRole('button', { name: /^Tour/ }));
  // Start and end are the same, so a picker would have one entry, and the press opens none.
  expect(navigate).not.toHaveBeenCalled();
});

test('photos are added and taken away; before the first one there is no answer', () => {
  const field = openField({ title: 'Photos', selection_type: 'add_photo', max_photo: 2 });
  expect(field.values).toBeUndefined();
  fireEvent.click(screen.getByRole('button', { name: 'Photos, Insert Image' }));
  act(() => asked().addImage?.([{ path: 'a.jpg' }, { path: 'b.jpg' }]));
  expect(field.values).toEqual([{ path: 'a.jpg' }, { path: 'b.jpg' }]);
  // Two photos reach max_photo, so the button for adding is gone until one is removed.
  expect(screen.queryByRole('button', { name: 'Photos, Insert Image' })).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Edit' }));
  fireEvent.click(screen.getByRole('button', { name: 'Remove, Photos, 1' }));
  // Photos are numbered by their place. Once the first is gone the second has become number 1, so
  // the same name is pressed again.
  fireEvent.click(screen.getByRole('button', { name: 'Remove, Photos, 1' }));
  // After the last removal the answer is an empty list, while before the first photo it was
  // undefined.
  expect(field.values).toEqual([]);
  expect(screen.getByRole('button', { name: 'Photos, Insert Image' })).toBeTruthy();
});
