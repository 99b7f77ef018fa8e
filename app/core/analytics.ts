/*
 * Builds one name for a screen view and logs it. A node's title goes before the screen's own name,
 * and the hotel's id is added when one is known: the title 'Pool Bar' at hotel 12 becomes
 * `NODE_Pool_Bar___12`.
 */
import { currentState } from '#/core/state/store';
import { analytics } from '#/platform/kits/analytics';

const NEVER_LOGGED = ['', 'App', 'AppPicker', 'EditProfile'];

interface ScreenParams {
  node?: { title?: unknown };
  nodeTitle?: unknown;
}

/** Throws for a title that is no text. */
const underscored = (title: unknown) => (title ? (title as string).replace(/ +/g, '_') : '');

/** Reports a screen view; answers whether it did. */
export function setFireBaseAnalytics(screenName = '', params: ScreenParams = {}, state = currentState()) {
  if (NEVER_LOGGED.includes(screenName)) return false;
  try {
    // Stands inside the `try` because a title that isn't text throws here; the caller then gets
    // false and navigation isn't disturbed.
    const nodeTitle = underscored(params.node?.title);
    const propertyId = state.property.info?.id;
    const view = nodeTitle
      ? `NODE_${nodeTitle}`
      : screenName === 'OpenWebView'
        ? `OPEN_WEBVIEW_${underscored(params.nodeTitle)}`
        : screenName;
    analytics.logScreenView({
      screenClass: 'MainActivity',
      screenName: propertyId ? `${view}___${propertyId}` : view,
    });
    return true;
  } catch {
    return false;
  }
}
