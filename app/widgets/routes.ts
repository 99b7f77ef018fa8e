import { lazyScreen } from '#/navigation/lazy-screen';
import { countryRoutes } from '#/widgets/countries/routes';
import { pickerRoutes } from '#/widgets/pickers/routes';
import type { WebPageParams } from '#/widgets/web-pages/OpenWebview';
import type { MessageParams } from './ErrorModal';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    ErrorModal: MessageParams;
    OpenModal: MessageParams;
    OpenWebView: WebPageParams;
    OpenWebViewTerms: WebPageParams;
  }
}

const messageCard = lazyScreen(() => import('./ErrorModal').then((m) => m.ErrorModal));
const webPage = lazyScreen(() => import('#/widgets/web-pages/OpenWebview').then((m) => m.OpenWebview));

/** Route name → screen. */
export const widgetsRoutes = {
  ...countryRoutes,
  ...pickerRoutes,
  /** For the signed-in app. */
  ErrorModal: messageCard,
  /** The same card over the sign-in screens. */
  OpenModal: messageCard,
  OpenWebView: webPage,
  /** The same for a legal page over the sign-in screens. */
  OpenWebViewTerms: webPage,
};
