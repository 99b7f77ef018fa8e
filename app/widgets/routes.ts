/*
 * Gathers the routes of the shared widgets, with those for countries and pickers spread in, into
 * one map from route name to screen, and types the params of some of them. Several names share one
 * screen, so each shared screen is made once as a constant above the map. As the two spread maps
 * come first, an entry written out below them would win over one of the same name.
 */
import { lazyScreen } from '#/navigation/lazy-screen';
import { countryRoutes } from '#/widgets/countries/routes';
import type { ImageViewerParams } from '#/widgets/image-viewer/ImageViewerScreen';
import { pickerRoutes } from '#/widgets/pickers/routes';
import type { WebPageParams } from '#/widgets/web-pages/OpenWebview';
import type { LegalParams } from '#/widgets/web-pages/TermsOfService';
import type { MessageParams } from './ErrorModal';

/**
 * Merges these names into the `RouteParams` interface of that module. It affects types only and
 * registers no screen: each name also needs its entry in `widgetsRoutes`.
 */
declare module '#/navigation/screen-props' {
  interface RouteParams {
    ErrorModal: MessageParams;
    ImageViewer: ImageViewerParams;
    ImageViewerModal: ImageViewerParams;
    OpenModal: MessageParams;
    OpenWebView: WebPageParams;
    OpenWebViewTerms: WebPageParams;
    TermsOfService: LegalParams;
    WebappWebview: WebPageParams;
  }
}

/**
 * The import sits inside a function, so the screen's module isn't loaded by the act of building
 * the map. Both message routes use this constant and thus the same component.
 */
const messageCard = lazyScreen(() => import('./ErrorModal').then((m) => m.ErrorModal));
const webPage = lazyScreen(() => import('#/widgets/web-pages/OpenWebview').then((m) => m.OpenWebview));

const pictures = lazyScreen(() => import('#/widgets/image-viewer/ImageViewerScreen').then((m) => m.ImageViewerScreen));
/**
 * Serves all the routes for terms and privacy in the map, so a change to this screen shows in each
 * of them.
 */
const legalText = lazyScreen(() => import('#/widgets/web-pages/TermsOfService').then((m) => m.TermsOfService));

/** Route name → screen. */
export const widgetsRoutes = {
  ...countryRoutes,
  ...pickerRoutes,
  /** For the signed-in app. */
  ErrorModal: messageCard,
  /** The same card over the sign-in screens. */
  OpenModal: messageCard,
  /** Over a form; the other lies in the main stack. */
  ImageViewerModal: pictures,
  ImageViewer: pictures,
  OpenWebView: webPage,
  /** The same for a legal page over the sign-in screens. */
  OpenWebViewTerms: webPage,
  WebappWebview: lazyScreen(() => import('#/widgets/web-pages/WebappWebview').then((m) => m.WebappWebview)),
  FulfillmentWebView: lazyScreen(() =>
    import('#/widgets/web-pages/FulfillmentWebView').then((m) => m.FulfillmentWebView),
  ),
  TermsOfService: legalText,
  TermsOfServiceSignUp: legalText,
  TermsOfCondition: legalText,
  TermsOfConditionPrecheckin: legalText,
  PrivacyPolicy: legalText,
  PrivacyPolicySignup: legalText,
  PrivacyPolicySignupDiscovery: legalText,
  PrivacyPolicyBrand: legalText,
};
