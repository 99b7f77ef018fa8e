/*
 * Runs the two route choices as tables, each row passing its own state built by stateWith instead
 * of relying on the store. The first table covers the root, the second the main stack.
 */
import { stateWith } from '#/core/utils/test-state';
import { firstRootRoute, initialScreenOpen } from './initial-screen';

type Changes = Parameters<typeof stateWith>[0];

const verified = { info: { id: 7, email_verified: true } };
/**
 * Stays verified, so that the role alone can account for a different result.
 */
const staff = { info: { ...verified.info, role: 'frontdesk' } };
/**
 * The code asks only whether the preset is truthy, so the string "1" turns the wheel on.
 */
const wheel = { presets: { app_brand_explore_scroll_wheel: '1' } };

// Any single reason is enough for DrawerStack. The second row shows that an id without a confirmed
// address is not one.
it.each<[string, Changes, string]>([
  ['a verified user', { account: verified }, 'DrawerStack'],
  ['a user who is not verified', { account: { info: { id: 7, email_verified: false } } }, 'Auth'],
  ['an in-room tablet', { metaInfo: { deviceType: 'fixed_device' } }, 'DrawerStack'],
  ['a brand without a landing page', { brand: { presets: { app_brand_landing_page_style: 'none' } } }, 'DrawerStack'],
  ['anybody else', {}, 'Auth'],
])('%s begins at %s', (_, changes, route) => {
  expect(firstRootRoute(stateWith(changes))).toBe(route);
});

// The rows that expect MainScreen have the wheel on as well, which proves that those checks come
// before it. The row expecting undefined has a verified guest and the wheel, yet the screen name
// wins.
it.each<[string, Changes, string | undefined]>([
  ['a verified guest', { account: verified, brand: wheel }, 'ExploreScroller'],
  ['a verified guest of a brand without the wheel', { account: verified }, 'Home'],
  [
    'a guest choosing among loyalty accounts',
    { account: verified, brand: wheel, metaInfo: { onScreenName: 'multiple-account-dez' } },
    undefined,
  ],
  ['an in-room tablet', { account: verified, brand: wheel, metaInfo: { deviceType: 'fixed_device' } }, 'MainScreen'],
  ['a staff user', { account: staff, brand: wheel }, 'MainScreen'],
  ['a paired guest', { account: verified, brand: wheel, pairingRoom: { info: {} } }, 'MainScreen'],
  ['somebody signed out', { brand: wheel }, 'MainScreen'],
])('the main stack of %s starts at %s', (_, changes, route) => {
  expect(initialScreenOpen(stateWith(changes))).toBe(route);
});
