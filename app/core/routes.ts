import { lazyScreen } from '#/navigation/lazy-screen';

/** Route name → screen. */
export const coreRoutes = {
  UpgradeAppModal: lazyScreen(() => import('./UpgradeAppModal').then((m) => m.UpgradeAppModal)),
};
