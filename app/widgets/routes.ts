import { lazyScreen } from '#/navigation/lazy-screen';
import type { MessageParams } from './ErrorModal';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    ErrorModal: MessageParams;
    OpenModal: MessageParams;
  }
}

const messageCard = lazyScreen(() => import('#/widgets/ErrorModal').then((m) => m.ErrorModal));

/** Route name → screen. */
export const widgetsRoutes = {
  /** For the signed-in app. */
  ErrorModal: messageCard,
  /** The same card over the sign-in screens. */
  OpenModal: messageCard,
};
