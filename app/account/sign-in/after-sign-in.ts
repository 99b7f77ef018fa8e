import { getProfileId } from '#/core/backend/user-token';
import { isSingleApp } from '#/core/levels';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { isMultipleAccounts, isPresetBrandScrollWheel } from '#/core/presets';
import { isStaff } from '#/core/roles';
import { currentState } from '#/core/state/store';
import { goToScreenWithLogin, owesMembershipFee } from '#/core/utils/account-routes';
import { navigate, replace } from '#/navigation/navigation-service';

/** Where somebody without a room or a hotel begins. */
export const firstScreen = () => (isSingleApp() ? 'MainLobby' : 'Home');

/** Where somebody begins who comes in with a loyalty account. */
export function landingScreen(state = currentState()) {
  if (isCurrentlyPaired(state)) return 'MainLobby';
  return isPresetBrandScrollWheel(state) ? 'ExploreScroller' : firstScreen();
}

/** How far a sign-in is: once the user is known, what was asked for them is awaited, a room or the hotel they work in. */
export function signInPhase({ account, pairingRoom, property } = currentState()) {
  const { info, token, loginFetching, backgroundLoginFetching } = account;
  if (info && token) return pairingRoom.pairingFetching || property.fetching ? 'settling' : 'done';
  return loginFetching || backgroundLoginFetching ? 'asking' : 'none';
}

/** Its own flag outlives a success, which shows in the user's record. */
export const isSigningIn = (state = currentState()) => ['asking', 'settling'].includes(signInPhase(state));

/** The signed-in app starts on a screen of its own choice, unless something comes first. */
export function screenAfterSignIn(state = currentState()) {
  const { loginProvider, selectedProfileId } = state.account;
  if (isStaff(state)) return state.property.info || isCurrentlyPaired(state) ? 'DrawerStack' : firstScreen();
  const hasToChoose = loginProvider === 'email' && isMultipleAccounts(state);
  if (hasToChoose && (getProfileId(state) ?? null) !== (selectedProfileId ?? null)) return 'MultipleAccountDez';
  return owesMembershipFee(state) ? 'MembershipPayment' : 'DrawerStack';
}

/** The loyalty account's choice signs in again, and so needs what was typed. */
export function leaveSignIn(typed?: { email: string; password: string }) {
  const screen = screenAfterSignIn();
  if (screen === 'DrawerStack') replace(screen);
  else if (screen === 'MultipleAccountDez') navigate(screen, typed);
  else goToScreenWithLogin(screen);
}
