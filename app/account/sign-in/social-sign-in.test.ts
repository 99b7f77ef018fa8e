/*
 * Checks, as plain tables without an app, which sign-in failures are put into words and which stay
 * silent.
 */
import { stateWith } from '#/core/utils/test-state';
import { socialFailure } from './social-failure';
import { appleAlert } from './use-social-sign-in';

// Silence has four causes here: a change of mind, a whole reply instead of a text, a sign-in still
// under way, and a provider that isn't an outside identity.
it.each([
  [{ loginProvider: 'line', userSocialLoginError: 'No network' }, 'No network'],
  [{ loginProvider: 'line', userSocialLoginError: 'User cancelled or interrupted the login' }, undefined],
  [{ loginProvider: 'apple', jobIdError: { status: 404 }, socialLoginError: null }, undefined],
  [{ loginProvider: 'facebook', loginError: 'Refused', loginFetching: true }, undefined],
  [{ loginProvider: 'email', loginError: 'Wrong password' }, undefined],
] as const)('%j is told as %j', (account, text) => {
  expect(socialFailure(stateWith({ account }))).toBe(text);
});

// The same kind is told differently on each platform, and only Android keeps quiet about a
// cancelled sign-in.
it.each([
  ['cancelled', 'ios', 'SOMETHING_WRONG'],
  ['failed', 'ios', 'TIMEOUT_DETAIL_WITH_APPLE'],
  ['cancelled', 'android', undefined],
  ['failed', 'android', 'SOMETHING_WRONG'],
] as const)('Apple’s “%s” on %s is told as %s', (kind, platform, text) => {
  expect(appleAlert(kind, platform)).toBe(text);
});
