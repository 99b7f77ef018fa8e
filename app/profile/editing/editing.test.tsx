/*
 * Drives the profile editors through their rendered screens and checks what reaches the backend's
 * record and the store. Each test starts with a running, signed-in app. As navigate is mocked, no
 * picker opens from an editor, and answer calls the picker's callBack in its place. The table
 * covers saves that succeed; the tests after it cover language, countries, failed saves, the staff
 * view and a fetch overtaken by a save.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { accountActions } from '#/account/account-slice';
import { openApp } from '#/core/testing';
import { dataUpdateProfileRequest } from '#/core/utils/account-routes';
import { getCurrentLanguage, switchLanguage } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { openScreen } from '../testing';
import { EmailPreferences } from './EmailPreferences';
import { ListSearchNationality, ListSearchResidence } from './places/CountryList';
import { EditAddress } from './places/EditAddress';
import { SelectGender } from './SelectGender';
import { ExpCuisinePreferences } from './stay/ExpCuisinePreferences';
import { RoomPreferences } from './stay/RoomPreferences';
import { RoomPreferencesDetail } from './stay/RoomPreferencesDetail';
import { TemperaturePreference } from './stay/TemperaturePreference';

// Keeps the real module except for navigate, whose calls answer reads. Vitest hoists this above
// the imports, so the editors get the mock too.
vi.mock('#/navigation/navigation-service', async (original) => ({ ...(await original<object>()), navigate: vi.fn() }));

let app: ReturnType<typeof openApp>;
// The app goes on by itself between a test's steps.
beforeEach(async () => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  app = openApp();
  await app.started();
  await app.signIn();
});
afterEach(() => {
  cleanup();
  app.close();
});

/**
 * The record as the backend holds it, looked up at each call because a save may change it.
 */
const person = () => app.backend.hotel.sessions.people[0]?.info;
const press = (role: string, name: string | RegExp) => fireEvent.click(screen.getByRole(role, { name }));
const type = (name: string | RegExp, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name }), { target: { value } });

/** What a picker that the editor has opened last hands back. */
function answer(params: object) {
  // Takes the callback from the latest navigate call, so the button that opens the picker has to
  // be pressed just before.
  const opened = vi.mocked(navigate).mock.lastCall?.[1] as { callBack: (answer: object) => void };
  act(() => opened.callBack(params));
}

const pillow = { parentCode: 'pillow', title: 'Pillow', item: { soft: 'Soft', firm: 'Firm' }, accessibleRoom: true };

// A row holds the name, the screen, its route parameters, the steps and the fields expected to
// change. The address row presses STATE twice, as the first answer brings the country and the
// second the state. Italian is pressed twice, which switches it off again and leaves two cuisines.
it.each<[string, ComponentType<never>, object, () => void, object]>([
  ['gender', SelectGender, {}, () => press('radio', 'Male'), { gender: 'M' }],
  ['mails', EmailPreferences, {}, () => press('switch', /newsletter/i), { subscribe_newsletter: true }],
  [
    'address',
    EditAddress,
    {},
    () => {
      type('ADDRESS 2', 'Attic');
      press('button', /^STATE/);
      answer({ country: 'Italy', country_code: 'IT' });
      press('button', /^STATE/);
      answer({ name: 'Sardegna', code: '88' });
    },
    { address_two: 'Attic', country_address_code: 'IT', state_address: 'Sardegna' },
  ],
  [
    'cuisines',
    ExpCuisinePreferences,
    { cuisinePreferences: true },
    () => ['Vegetarian', 'Lebanese', 'Italian', 'Italian'].map((name) => press('checkbox', name)),
    { user_loyalty: { id: 1001, cuisines: ['lebanese', 'vegetarian'] } },
  ],
  [
    'pillow',
    RoomPreferencesDetail,
    pillow,
    () => press('radio', 'FIRM'),
    { user_loyalty: { id: 1001, pillow_type: 'firm', accessible_room: true } },
  ],
  [
    'temperature',
    TemperaturePreference,
    {},
    () => {
      press('button', /warmer/i);
      press('radio', 'F°');
    },
    { user_loyalty: { id: 1001, temperature: '77', temperature_code: 'F' } },
  ],
])('saves the %s and nothing else, and closes', async (_, Screen, params, change, expected) => {
  // A deep copy, so that a save which changes the backend's object in place can't change the
  // values to compare with.
  const before = structuredClone(person());
  const { goBack } = openScreen(app, Screen, params);
  change();
  press('button', /^save$/i);
  await vi.waitFor(() => expect(goBack).toHaveBeenCalledOnce());
  // Spreading the old record under the expected fields catches a save that alters something else.
  // The empty avatar object matches an avatar with whatever fields.
  expect(person()).toMatchObject({ ...before, ...expected, timestamp: 2, avatar: {} });
  expect(app.state().account.info).toMatchObject(expected);
});

it('leaves whoever has chosen no language the one they read, and saves it', async () => {
  await switchLanguage('ar');
  // Loads the profile again while Arabic is on; the language has to outlast that, and then reach
  // the backend with a save that names only the gender.
  app.dispatch(accountActions.requestUserProfile(false));
  await app.until(({ account }) => !account.userProfileFetching);
  app.dispatch(accountActions.requestUpdateProfile(dataUpdateProfileRequest({ gender: 'M' }, 'GENDER')));
  await app.until(({ account }) => account.info?.gender === 'M');
  expect([getCurrentLanguage(), person()?.language]).toEqual(['ar', 'ar']);
  await switchLanguage('en');
});

it('saves a country as soon as it is chosen, unless an address asked for it', async () => {
  const { goBack } = openScreen(app, ListSearchNationality);
  type(/country/, 'norw');
  await screen.findByRole('button', { name: 'Norway' });
  press('button', 'Norway');
  // Checked without waiting: the list closes at the press, before the save is known to have
  // succeeded.
  expect(goBack).toHaveBeenCalledOnce();
  await app.until(({ account }) => account.info?.nationality === 'Norway');

  const callBack = vi.fn();
  openScreen(app, ListSearchResidence, { countryAddress: true, callBack });
  await screen.findByRole('button', { name: 'Albania' });
  press('button', 'Albania');
  expect(callBack).toHaveBeenCalledExactlyOnceWith({ country: 'Albania', country_code: 'AL' });
  expect(app.state().account.updateProfileFetching).toBeFalsy();
});

it('turns a switch back that couldn’t be saved, and keeps an editor open with what was chosen', async () => {
  // Makes both saves below fail. The switch shows the new value at once and then returns, while
  // the radio keeps the choice for another try.
  app.backend.isOpen = false;
  openScreen(app, RoomPreferences);
  const accessible = () => (screen.getByRole('switch') as HTMLInputElement).checked;
  press('switch', /accessible/i);
  expect(accessible()).toBe(true);
  await vi.waitFor(() => expect(accessible()).toBe(false));

  const { goBack } = openScreen(app, SelectGender);
  press('radio', 'Male');
  press('button', /^save$/i);
  // Asks for the fetch to be over as well, since an error left by the switch's save could
  // otherwise end the wait too early.
  await app.until(({ account }) => account.updateProfileError && !account.updateProfileFetching);
  expect(screen.getByRole('radio', { name: 'Male' }).getAttribute('aria-checked')).toBe('true');
  expect(goBack).not.toHaveBeenCalled();
});

it('shows staff the member’s own record, to look at', () => {
  // Closed by hand because app is about to point to a new one, and afterEach closes only that.
  app.close();
  app = openApp({ membership: { membershipScannerPayload: { id: 7, address_one: 'Harbour Street 9' } } });
  const { goBack } = openScreen(app, EditAddress, { guestMemberProfile: true });
  expect(screen.getByRole<HTMLInputElement>('textbox', { name: 'ADDRESS 1' }).value).toBe('Harbour Street 9');
  press('button', /previous menu/i);
  expect(goBack).toHaveBeenCalledOnce();
});

it('doesn’t take an earlier look at the profile for the present one', async () => {
  // Keeps a profile request open while a save goes through, then lets it finish. The saved U has
  // to survive the late answer.
  const look = app.holdBack('/users/profile');
  app.dispatch(accountActions.requestUserProfile(true));
  await look.asked();
  app.dispatch(accountActions.requestUpdateProfile(dataUpdateProfileRequest({ gender: 'U' }, 'GENDER')));
  await app.until(({ account }) => account.info?.gender === 'U');
  await look.letGo();
  const { account } = await app.until((state) => !state.account.userProfileFetching);
  expect(account.info?.gender).toBe('U');
});
