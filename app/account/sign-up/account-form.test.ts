/*
 * Checks how the account form is derived from the store and from what was typed, and how it is
 * then judged and sent. The cases build a state, run it through `accountForm`, and look at the
 * form itself or at what `requestOf`, `changeLanguage` or `checkForm` makes of it. Nothing is
 * rendered or dispatched.
 */
import type { RootState } from '#/core/state/root';
import { stateWith } from '#/core/utils/test-state';
import { accountForm, changeLanguage, type FormChanges, requestOf } from './account-form';
import { checkForm } from './check-form';
import { getDezUserTitle } from './person-titles';

type Account = Partial<RootState['account']>;

/**
 * With this preset a form counts as a loyalty one, which brings the programme's titles and its
 * checks of title, names, address and password.
 */
const dez = { presets: { app_authentication_type: 'DEZ' } };
/**
 * Defaults to a new account with nothing typed and no presets. The state is passed in, so
 * `accountForm` doesn't fall back on the app's current one.
 */
const form = (account: Account, { isEditing = false, changes = {} as FormChanges, brand = {} } = {}) =>
  accountForm(isEditing, changes, stateWith({ account, brand }));

/**
 * Names placed only where `knownNames` looks last; they reach the record for Apple and Facebook
 * alone.
 */
const told = { firstLastName: { firstName: 'Ana', lastName: 'Rey', email: 'ana@example.com' } };

describe('the way in decides what is filled in, fixed and asked for', () => {
  // After the name and the account come the expected record fields, the locked fields and the
  // password parts shown. Facebook, for instance, told the address, so that is locked, while the
  // names stay open and a password is asked for without its rules.
  it.each<[string, Account, object, string[], string[]]>([
    ['e-mail', {}, {}, [], ['hasPassword', 'hasPasswordRules']],
    [
      'LINE',
      { loginProvider: 'line', socialMediaProfile: { userId: 'l', profile: { first_name: 'Ana', picture: 'p' } } },
      { first_name: 'Ana', picture: 'p' },
      [],
      [],
    ],
    ['Facebook', { loginProvider: 'facebook', ...told }, { last_name: 'Rey' }, ['email'], ['hasPassword']],
    [
      'Apple',
      { loginProvider: 'apple', ...told },
      { email: 'ana@example.com' },
      ['first_name', 'last_name', 'email'],
      [],
    ],
    // Apple tells names only the first time.
    ['Apple, once more', { loginProvider: 'apple' }, { first_name: '' }, [], []],
  ])('%s', (_, account, filled, locked, shown) => {
    const { record, isLocked, hasPassword, hasPasswordRules } = form(account);
    expect(record).toMatchObject(filled);
    // The order counts here: locked fields are listed as `isLocked` declares them, title first and
    // email last.
    expect(Object.entries(isLocked).flatMap(([field, is]) => (is ? [field] : []))).toEqual(locked);
    expect(Object.entries({ hasPassword, hasPasswordRules }).flatMap(([part, is]) => (is ? [part] : []))).toEqual(
      shown,
    );
  });

  // The match is partial, so each row names only the flags it is about. A `dez` provider locks all
  // four fields; an `apple` one takes away the new password and its rules.
  it.each<[string, object, object]>([
    ['an account of the app’s own', {}, { hasContact: true, hasNewPassword: true, isMember: false }],
    ['somebody’s second account', { user_type: 'sub_account' }, { hasContact: false, hasNewPassword: false }],
    [
      'a loyalty member',
      { providers: ['dez'] },
      { isMember: true, isLocked: { title: true, first_name: true, last_name: true, email: true } },
    ],
    ['who came by Apple', { providers: ['apple'] }, { hasNewPassword: false, hasPasswordRules: false }],
  ])('for %s, in the profile', (_, info, expected) => {
    expect(form({ info: { id: 1, ...info } }, { isEditing: true })).toMatchObject(expected);
  });
});

it('keeps what was typed over what the store learns meanwhile, but for the phone number', () => {
  const changes = { first_name: 'Bea', phone: '1' };
  // The phone is put back from the store after the changes are merged, so '2' wins over the typed
  // '1', while 'Bea' replaces 'Ana' and the untouched city comes through.
  const { record } = form(
    { info: { id: 1, first_name: 'Ana', phone: '2', city: 'Trieste' } },
    { isEditing: true, changes },
  );
  expect(record).toMatchObject({ first_name: 'Bea', phone: '2', city: 'Trieste' });
});

// A picture goes before the avatar's address, and the default comes last. The empty picture in the
// second row counts as none, so 'avatarFemale3' is sent.
it.each<[FormChanges, string]>([
  [{}, 'avatarMale1'],
  [{ avatar: { url: 'avatarFemale3' }, picture: '' }, 'avatarFemale3'],
  [{ avatar: { url: 'blob:1' }, picture: 'data:image/jpeg;base64,/9j' }, 'data:image/jpeg;base64,/9j'],
])('sends %j as %s', (changes, avatar) => {
  expect(requestOf(form({}, { changes })).avatar).toBe(avatar);
});

it('offers titles in the programme’s languages, and asks again after a change of language', () => {
  const french = form({}, { brand: dez, changes: { language: 'fr', title: 'Madame' } });
  expect(french.titles).toEqual(['Monsieur', 'Madame', 'Mademoiselle']);
  // 'Madame' is no German title, so it is dropped; choosing French again leaves it alone.
  expect(changeLanguage(french, 'de')).toEqual({ language: 'de', title: undefined });
  expect(changeLanguage(french, 'fr')).toEqual({ language: 'fr' });
  // The programme has no entry for 'vi', so the app's own titles step in, recognisable by the dot
  // in 'Ms.'.
  expect(form({}, { brand: dez, changes: { language: 'vi' } }).titles).toEqual(['Mr.', 'Mrs.', 'Ms.']);
  expect(getDezUserTitle('ZH-T')).toHaveLength(3);
});

/**
 * Passes every loyalty check as it stands; the space after the address is trimmed before it is
 * tested. Each row below spoils one field.
 */
const good = { title: 'Ms', first_name: 'Ana María', last_name: 'Rey', email: 'ana@hotel ', password: 'a b' };

describe('a fault is named before anything is sent', () => {
  it.each<[string, FormChanges, RegExp | undefined]>([
    ['nothing', {}, undefined],
    ['a plain password', { password: 'abc123~`' }, /password/],
    ['no title', { title: '' }, /title/],
    ['a digit in the name', { first_name: 'Ana2' }, /first name/],
    ['no last name', { last_name: '' }, /last name/],
    ['no at sign', { email: 'ana' }, /email/],
  ])('to the loyalty programme: %s', (_, changes, expected) => {
    const fault = checkForm(form({}, { brand: dez, changes: { ...good, ...changes } }), true);
    // A row without an expected fault must give an empty text.
    expect(fault?.text ?? '').toMatch(expected ?? /^$/);
  });

  it.each<[string, FormChanges, boolean]>([
    ['nothing', {}, true],
    ['only the present password', { current_password: 'a' }, true],
    ['all three', { current_password: 'a', password: 'b', confirm_password: 'b' }, true],
    ['a new one without the present', { password: 'b', confirm_password: 'b' }, false],
    ['a new one typed once', { current_password: 'a', password: 'b' }, false],
  ])('in the profile, with %s', (_, changes, isGood) => {
    // Without the loyalty preset, an update is judged only by whether its password fields are half
    // filled.
    const fault = checkForm(form({ info: { id: 1 } }, { isEditing: true, changes }), false);
    expect(!fault).toBe(isGood);
  });

  it('but nobody is asked to mend a name that they can’t change', () => {
    // The digit would be refused in an open field, but `dez` among the providers locks the names.
    const info = { id: 1, first_name: 'Ana', last_name: 'O’Neil-2', email: 'a@b.example', providers: ['dez'] };
    expect(checkForm(form({ info }, { isEditing: true, brand: dez }), false)).toBeUndefined();
  });

  it('and the terms come first', () => {
    expect(checkForm(form({}), false)).toMatchObject({ isOfTerms: true });
  });
});
