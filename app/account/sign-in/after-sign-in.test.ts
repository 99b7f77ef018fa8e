/*
 * Checks two decisions with tables of cases: where somebody goes on after signing in, and which
 * request is sent for what was typed. Each row gives only the part of the state that matters to
 * it, and stateWith turns that into a state. Requests are compared by action type alone, so their
 * other fields aren't covered here.
 */
import { stateWith } from '#/core/utils/test-state';
import { screenAfterSignIn } from './after-sign-in';
import { signInRequest } from './sign-in-request';

/**
 * Stands for a guest with two profiles, of which 7 is the current one. With no selectedProfileId
 * the choice of account is expected; with 7 the two agree and the guest goes on to DrawerStack.
 */
const loyal = { id: 1, user_loyalty: { extra_data: { profile_id: 7, profile_list: [{}, {}] } } };
const cendyn = { presets: { app_authentication_type: 'Cendyn' } };
const clerk = { id: 2, role: 'frontdesk' };

it.each([
  ['a guest', { account: { info: { id: 1, role: 'guest' } } }, 'DrawerStack'],
  [
    'a guest who has yet to pay',
    { account: { info: { id: 1, membership: { status: 'approved' } } } },
    'MembershipPayment',
  ],
  [
    'a guest of several accounts',
    { account: { info: loyal, loginProvider: 'email' }, brand: cendyn },
    'MultipleAccountDez',
  ],
  [
    'a guest who has chosen one of them',
    { account: { info: loyal, loginProvider: 'email', selectedProfileId: 7 }, brand: cendyn },
    'DrawerStack',
  ],
  ['staff at their hotel', { account: { info: clerk }, property: { info: { id: 12 } } }, 'DrawerStack'],
  ['staff of no hotel', { account: { info: clerk } }, 'Home'],
] as const)('%s goes on at the right screen', (_, state, screen) => {
  expect(screenAfterSignIn(stateWith(state))).toBe(screen);
});

it.each([
  ['guest@example.com ', 'secret', {}, 'REQUEST_LOGIN'],
  ['guest@example.com', '', {}, 'REQUEST_LOGIN'],
  ['guest', 'secret', cendyn, 'REQUEST_BACKGROUND_LOGIN'],
  ['guest', 'secret', {}, 'MOBILE_SIGN_IN_REQUEST'],
  ['000-hotel@example.com', 'secret', cendyn, 'MOBILE_SIGN_IN_REQUEST'],
  ['000-hotel', '', {}, undefined],
])('“%s” with “%s” is sent as what it is', (email, password, brand, type) => {
  // The ?. lets a row expect no request at all, as for '000-hotel' with an empty password.
  expect(signInRequest({ email, password }, stateWith({ brand }))?.type).toBe(type);
});
