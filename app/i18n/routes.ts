import { lazyScreen } from '#/navigation/lazy-screen';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    LanguageNotAvailableModal: { status?: 'fromCompanyToProperty' | 'fromPropertyToCompany' };
  }
}

/** Route name → screen. */
export const languageRoutes = {
  LanguageModal: lazyScreen(() => import('#/i18n/LanguageModal').then((m) => m.LanguageModal)),
  LanguageNotAvailableModal: lazyScreen(() =>
    import('#/i18n/LanguageNotAvailableModal').then((m) => m.LanguageNotAvailableModal),
  ),
};
