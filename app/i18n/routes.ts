/*
 * Ties the language routes to screens that are imported only when needed, and declares what one of
 * them is passed.
 */
import { lazyScreen } from '#/navigation/lazy-screen';

/**
 * Merges into the interface of that module instead of replacing it.
 */
declare module '#/navigation/screen-props' {
  interface RouteParams {
    /**
     * Only `fromCompanyToProperty` makes the screen ask for a refresh.
     */
    LanguageNotAvailableModal: { status?: 'fromCompanyToProperty' | 'fromPropertyToCompany' };
  }
}

/** Route name → screen. */
export const languageRoutes = {
  LanguageModal: lazyScreen(() => import('./LanguageModal').then((m) => m.LanguageModal)),
  LanguageNotAvailableModal: lazyScreen(() =>
    import('./LanguageNotAvailableModal').then((m) => m.LanguageNotAvailableModal),
  ),
};
