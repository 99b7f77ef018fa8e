import { lazyScreen } from '#/navigation/lazy-screen';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    /** "guestMemberProfile": the member whose card staff have scanned, instead of whoever is signed in. */
    UserProfile: { profileStatus?: string };
  }
}

const profile = lazyScreen(() => import('./UserProfile').then((m) => m.UserProfile));

/** Route name → screen. */
export const profileRoutes = {
  UserProfile: profile,
  ProfileFixedDeviceScreen: profile,
  GuestMemberUserProfile: profile,
};
