import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { accountActions } from '#/account/account-slice';
import { guest, openApp } from '#/core/testing';
import { NavigationRoot } from '#/navigation/NavigationRoot';
import { getNavigation, navigateToBottomTab } from '#/navigation/navigation-service';

let app: ReturnType<typeof openApp>;
// The app goes on by itself between a test's steps.
beforeEach(() => vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false));
afterEach(() => {
  cleanup();
  app.close();
});

async function openProfile() {
  app = openApp();
  await app.started();
  app.dispatch(accountActions.requestLogin(guest));
  await app.until(({ account }) => account.info);
  render(<NavigationRoot />, { wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider> });
  await vi.waitFor(() => expect(getNavigation()?.isReady()).toBe(true));
  act(() => navigateToBottomTab('UserProfile'));
}

const route = () => getNavigation()?.getCurrentRoute()?.name;
const press = async (role: string, name: string | RegExp) => fireEvent.click(await screen.findByRole(role, { name }));
const save = async () => {
  await press('button', /^save$/i);
  await vi.waitFor(() => expect(route()).toBe('UserProfile'));
};
const person = () => app.backend.hotel.sessions.people[0]?.info;

it('saves what is changed, one thing after the other, and leaves the rest as it was', async () => {
  await openProfile();
  const before = structuredClone(person());

  await press('button', /^Gender/);
  await press('radio', 'Male');
  await save();
  await press('button', /^Email preferences/i);
  await press('switch', /newsletter/i);
  await save();
  await press('button', /^Cuisine/);
  await press('checkbox', 'Lebanese');
  await press('checkbox', 'Vegetarian');
  await save();
  await press('button', /^Room Preferences/);
  await press('switch', /accessible/i);
  await press('button', /^PILLOW/);
  await press('radio', 'FIRM');
  await press('button', /^save$/i);
  expect(await screen.findByRole('button', { name: /^PILLOW.*Firm/ })).toBeTruthy();

  const user_loyalty = { cuisines: ['lebanese', 'vegetarian'], accessible_room: true, pillow_type: 'firm' };
  expect(person()).toMatchObject({ gender: 'M', subscribe_newsletter: true, user_loyalty });
  expect(person()).toMatchObject({ ...before, gender: 'M', timestamp: 6, avatar: expect.anything() });
});
