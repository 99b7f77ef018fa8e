import { lazyScreen } from '#/navigation/lazy-screen';

/** Route name → screen. */
export const accountRoutes = {
  LandingPage: lazyScreen(() => import('#/account/LandingPage').then((m) => m.LandingPage)),
  LoginOptions: lazyScreen(() => import('#/account/LoginOptions').then((m) => m.LoginOptions)),
  EmailLogin: lazyScreen(() => import('#/account/EmailLogin').then((m) => m.EmailLogin)),
};
