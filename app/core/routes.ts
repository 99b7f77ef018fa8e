import { lazyScreen } from '#/navigation/lazy-screen';

/** Route name → screen. */
export const coreRoutes = {
  UpgradeAppModal: lazyScreen(() => import('#/core/UpgradeAppModal').then((m) => m.UpgradeAppModal)),
};
