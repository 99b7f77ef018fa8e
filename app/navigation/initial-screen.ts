import { isSingleApp, isSkipAuthenticationFlow, switchLevelPresets } from '#/core/levels';
import { isFixedDevice } from '#/core/meta-info-slice';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { isStaff } from '#/core/roles';
import { currentState } from '#/core/state/store';

const isVerifiedUser = (state = currentState()) => Boolean(state.account.info?.email_verified);

/** Where the app opens: the signed-in tree, or the sign-in screens. */
export const firstRootRoute = (state = currentState()) =>
  isVerifiedUser(state) || isFixedDevice(state) || isSkipAuthenticationFlow(state) ? 'DrawerStack' : 'Auth';

/** Where the sign-in screens start: whoever still has to confirm their address goes on waiting for the mail. */
export const firstAuthRoute = ({ account } = currentState()) =>
  account.info?.registered_token && !account.info.email_verified ? 'SignUpSuccess' : undefined;

/** Where the main stack starts. A guest without a room may find the hotels first. */
export function initialScreenOpen(state = currentState()) {
  if (state.metaInfo.onScreenName === 'multiple-account-dez') return undefined;
  if (isFixedDevice(state) || isStaff(state) || isCurrentlyPaired(state) || !isVerifiedUser(state) || isSingleApp()) {
    return 'MainScreen';
  }
  const { app_brand_explore_scroll_wheel: brandWheel } = state.brand.presets ?? {};
  const hasScrollWheel = brandWheel || switchLevelPresets(state)?.app_brand_explore_scroll_wheel;
  return hasScrollWheel ? 'ExploreScroller' : 'Home';
}
