import { defineActions } from '#/core/state/slice';

/**
 * What signing in and out asks of other features. Each creator also stands in the table of the slice that answers to
 * it, and so has the same type there.
 */
export const neighbourActions = defineActions({
  requestFixedDeviceConversations: () => ({}),

  resetFixDeviceSetup: () => ({}),
  mobileSignInRequest: (mobileSignInParameter: { email: string; password: string }) => ({ mobileSignInParameter }),
  mobileSyncRequest: () => ({}),
  mobileResetStateError: () => ({}),
  setBadgeNumber: (badgeNumber: number) => ({ badgeNumber }),
  openKeyReset: () => ({}),
  resetFolio: () => ({}),
});
