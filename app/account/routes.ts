import { lazyScreen } from '#/navigation/lazy-screen';

/** Route name → screen. */
export const accountRoutes = {
  LandingPage: lazyScreen(() => import('#/account/landing/LandingPage').then((m) => m.LandingPage)),
  LoginOptions: lazyScreen(() => import('#/account/sign-in/LoginOptions').then((m) => m.LoginOptions)),
  EmailLogin: lazyScreen(() => import('#/account/sign-in/EmailLogin').then((m) => m.EmailLogin)),
  UnderMaintenance: lazyScreen(() => import('#/account/sign-in/UnderMaintenance').then((m) => m.UnderMaintenance)),
};
