import { lazyScreen } from '#/navigation/lazy-screen';

/** Route name → screen. */
export const accountRoutes = {
  LandingPage: lazyScreen(() => import('./LandingPage').then((m) => m.LandingPage)),
  LoginOptions: lazyScreen(() => import('./LoginOptions').then((m) => m.LoginOptions)),
  EmailLogin: lazyScreen(() => import('./EmailLogin').then((m) => m.EmailLogin)),
};
