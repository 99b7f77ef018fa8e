/*
 * Tests the country and phone fields without real picker screens: `navigate` is mocked, so a press
 * only records a route and its parameters. `show` renders a field over a store with a fixed state
 * and returns the list of dispatched actions. `answer` then plays the picker by calling the
 * callback found in the recorded parameters, so the field has to be pressed first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import type { AccountInfo } from '#/account/account-records';
import { stateWith } from '#/core/utils/test-state';
import { navigate } from '#/navigation/navigation-service';
import { CountryPickerSelector } from './CountryPickerSelector';
import { countries } from './countries';
import { PhoneNumberInput } from './PhoneNumberInput';

// Vitest hoists this above the imports, so the fields get the mocked `navigate` too.
vi.mock('#/navigation/navigation-service', () => ({ navigate: vi.fn() }));

const opened = vi.mocked(navigate);
const thailand = countries.find(({ code }) => code === 'TH');
const phuket = { id: 3, name: 'Phuket', code: '83' };

/** The picker that the field opened last calls it back. */
function answer(route: string, callback: string, ...choices: unknown[]) {
  // The last call for the route counts, since its callback belongs to the field's latest press.
  const params = opened.mock.calls.findLast(([name]) => name === route)?.[1] ?? {};
  const callBack = (params as Record<string, (choice: unknown) => void>)[callback];
  // `act` lets React apply the state changes before the test goes on.
  act(() => {
    for (const choice of choices) callBack?.(choice);
  });
}

function show(field: ReactElement, info?: AccountInfo) {
  // The mock is shared by the tests in this file; calls left by an earlier one could otherwise be
  // taken for this field's.
  opened.mockClear();
  const actions: unknown[] = [];
  const state = stateWith({ account: { info } });
  // The reducer records each action and returns the same state. Redux's own first action lands in
  // the list too, so a test should look for its action and not compare the whole list.
  const store = createStore((_, action) => {
    actions.push(action);
    return state;
  });
  render(<Provider store={store}>{field}</Provider>);
  return actions;
}

it('answers a country first, and its state as soon as that is chosen', () => {
  const callBack = vi.fn();
  const actions = show(<CountryPickerSelector data={{ input_name: 'state_address_code' }} callBack={callBack} />);
  fireEvent.click(screen.getByRole('button'));
  answer('CountryPicker', 'onChoose', thailand);
  expect(actions).toContainEqual(expect.objectContaining({ requestStateByCountryAction: 'TH' }));
  // The first state has no code and must be ignored, so only Phuket reaches the form.
  answer('ListSearchState', 'callBack', { id: 4, name: 'Nowhere' }, phuket);
  expect(callBack.mock.calls).toEqual([[{ country: 'Thailand', country_code: 'TH' }], [phuket]]);
});

it('opens the states at once for an account that has a country', () => {
  show(<CountryPickerSelector data={{ input_name: 'state_address_code' }} />, {
    id: 1,
    country_address: 'Thailand',
    country_address_code: 'TH',
  });
  // No country is chosen here: the account's country and code alone must lead to the states.
  fireEvent.click(screen.getByRole('button'));
  expect(opened.mock.lastCall?.[0]).toBe('ListSearchState');
});

it('hands back a phone number with its code at each change', () => {
  const callBack = vi.fn();
  // The starting number and code must be ignored for `home_phone`, as the 0 in the first answer
  // shows.
  show(<PhoneNumberInput data={{ input_name: 'home_phone' }} phoneNumber="1" countryNumber="+1" callBack={callBack} />);
  const number = screen.getByRole('textbox', { name: 'Phone Number' });
  fireEvent.change(number, { target: { value: '81' } });
  fireEvent.click(screen.getByRole('button'));
  answer('CountryPicker', 'onChoose', thailand);
  fireEvent.change(number, { target: { value: '812' } });
  expect(callBack.mock.calls).toEqual([
    [{ country_code: 0, phone_number: '81' }],
    [{ country_code: '+66', phone_number: '81' }],
    [{ country_code: 66, phone_number: '812' }],
  ]);
});
