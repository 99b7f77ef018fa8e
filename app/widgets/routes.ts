import { lazyScreen } from '#/navigation/lazy-screen';
import { countryRoutes } from '#/widgets/countries/routes';
import type { ImageViewerParams } from '#/widgets/image-viewer/ImageViewerScreen';
import { pickerRoutes } from '#/widgets/pickers/routes';
import type { WebPageParams } from '#/widgets/web-pages/OpenWebview';
import type { MessageParams } from './ErrorModal';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    ErrorModal: MessageParams;
    ImageViewer: ImageViewerParams;
    ImageViewerModal: ImageViewerParams;
    OpenModal: MessageParams;
    OpenWebView: WebPageParams;
    OpenWebViewTerms: WebPageParams;
  }
}

const messageCard = lazyScreen(() => import('./ErrorModal').then((m) => m.ErrorModal));
const webPage = lazyScreen(() => import('#/widgets/web-pages/OpenWebview').then((m) => m.OpenWebview));

const pictures = lazyScreen(() => import('#/widgets/image-viewer/ImageViewerScreen').then((m) => m.ImageViewerScreen));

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
};
