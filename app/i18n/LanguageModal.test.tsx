import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { config } from '#/core/config';
import { openApp } from '#/core/testing';
import type { Navigation } from '#/navigation/screen-props';
import { AlertHost } from '#/platform/touch/alert';
import { LanguageModal } from './LanguageModal';
import { LanguageNotAvailableModal } from './LanguageNotAvailableModal';
import { switchLanguage, translate } from './translate';

/**
 * Mock factories are lifted above the imports, so what they use has to be lifted too.
 */
const device = vi.hoisted(() => ({ isRTL: false, nextRTL: undefined as boolean | undefined, exitApp: vi.fn() }));
vi.mock('#/platform/direction', () => ({
  isRTL: () => device.isRTL,
  setNextDirection: (next: boolean) => {
    device.nextRTL = next;
  },
}));
// The rest of the module stays real; leaving the app is merely counted, as the test has to go on
// after it.
vi.mock('#/platform/app-life', async (original) => ({ ...(await original<object>()), exitApp: device.exitApp }));

let app: ReturnType<typeof openApp>;
let dispatched: string[];
const goBack = vi.fn();

async function open(modal: (navigation: Navigation) => ReactElement, kept: Parameters<typeof openApp>[0] = {}) {
  app = openApp(kept);
  await app.started();
  const { dispatch } = app.store;
  dispatched = [];
  // Replaced after the start has finished, so the list begins with what the dialog does. Types
  // with '@@' are left out as internal to libraries.
  app.store.dispatch = (action) => {
    if (!action.type.startsWith('@@')) dispatched.push(action.type);
    return dispatch(action);
  };
  render(
    <Provider store={app.store}>
      {modal({ goBack } as never)}
      <AlertHost />
    </Provider>,
  );
}

const openPicker = (kept?: Parameters<typeof openApp>[0]) =>
  open((navigation) => <LanguageModal navigation={navigation} route={{ key: '', name: 'LanguageModal' }} />, kept);

/**
 * The async `act` lets the work that follows a press reach the screen before the next line looks
 * at it.
 */
const press = (name: string | RegExp) => act(async () => fireEvent.click(screen.getByRole('button', { name })));

const eventually = (check: () => void) => act(() => vi.waitFor(check));

beforeEach(() => {
  vi.clearAllMocks();
  Object.assign(device, { isRTL: false, nextRTL: undefined });
});
// The flag and the language of `translate` live outside the app, so closing it wouldn't reset them
// for the next test.
afterEach(async () => {
  config.enableCompanyApp = false;
  app.close();
  await switchLanguage('en');
});

// The language in use does nothing when pressed, and the picker even stays open. Another one sets
// the language first and then asks for the content, so those requests already go out in it.
it('loads everything again in a language of the same direction', async () => {
  await openPicker();
  await press('English');
  expect(dispatched).toEqual([]);
  expect(goBack).not.toHaveBeenCalled();

  await press('Français');
  expect(dispatched.slice(0, 5)).toEqual([
    'REQUEST_SET_LANGUAGE',
    'REQUEST_BRAND_GUEST_SERVICES',
    'REQUEST_PROPERTY_GUEST_SERVICES',
    'AUTO_PAIR_REQUEST',
    'REQUEST_CONVERSATIONS',
  ]);
  expect(goBack).toHaveBeenCalledOnce();
  await eventually(() => expect(translate('CANCEL')).toBe('Annuler'));
});

// Nothing is dispatched until the guest agrees to quit. By the time of the exit the choice is
// stored and the launch data has been fetched in the new language, so the next start finds both.
it.each([
  ['Arabic', false, 'en', 'العربية'],
  ['English from Arabic', true, 'ar', 'English'],
])(
  'asks for a restart into %s, which finds everything in that language',
  async (_case, isRTL, currentLanguage, name) => {
    device.isRTL = isRTL;
    await openPicker({ language: { currentLanguage } });
    await press(name);
    expect(dispatched).toEqual([]);

    await press(/Quit|إنهاء/);
    expect(goBack).toHaveBeenCalledOnce();
    expect(device.nextRTL).toBe(!isRTL);
    await eventually(() => expect(device.exitApp).toHaveBeenCalledOnce());
    // The direction is turned round in each case: from right-to-left the choice is English,
    // otherwise Arabic.
    const chosen = isRTL ? 'en' : 'ar';
    expect(JSON.parse(localStorage.getItem('primary.language') ?? '')).toMatchObject({ currentLanguage: chosen });
    expect(app.requests.at(-1)?.path).toContain(`mobile/launch?language=${chosen}`);
    expect(app.state().metaInfo.mobileLaunchFetching).toBe(false);
  },
);

it('turns a layout round that doesn’t fit the language: at the start once, then when the language is chosen', async () => {
  device.isRTL = true;
  await openPicker();
  expect(device.exitApp).toHaveBeenCalledOnce();
  expect(device.nextRTL).toBe(false);
  cleanup();
  app.close();

  await open((navigation) => <LanguageModal navigation={navigation} route={{ key: '', name: '' }} />, 'as left');
  expect(device.exitApp).toHaveBeenCalledOnce();
  await press('English');
  await press('Quit');
  await eventually(() => expect(device.exitApp).toHaveBeenCalledTimes(2));
});

it('restarts a company’s app, which loads nothing then, just the same', async () => {
  // Storage is read at the very moment of the exit, which shows that the choice was written before
  // it and not after.
  let left = '';
  device.exitApp.mockImplementationOnce(() => {
    left = localStorage.getItem('primary.language') ?? '';
  });
  await openPicker();
  config.enableCompanyApp = true;
  await press('العربية');
  await press('Quit');
  await eventually(() => expect(device.exitApp).toHaveBeenCalledOnce());
  expect(JSON.parse(left)).toMatchObject({ currentLanguage: 'ar' });
});

// Both ways fall back from French to English, but just the way to a property also asks for its
// content again.
it.each([
  ['fromCompanyToProperty', ['REQUEST_SET_LANGUAGE', 'PULL_TO_REQUEST']],
  ['fromPropertyToCompany', ['REQUEST_SET_LANGUAGE']],
] as const)('goes on in English where a page lacks the language: %s', async (status, expected) => {
  await open(
    (navigation) => (
      <LanguageNotAvailableModal navigation={navigation} route={{ key: '', name: '', params: { status } }} />
    ),
    { language: { currentLanguage: 'fr' } },
  );
  await press('OK');
  expect(dispatched).toEqual(expected);
  expect(app.state().language.currentLanguage).toBe('en');
  expect(goBack).toHaveBeenCalledOnce();
});
