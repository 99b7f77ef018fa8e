import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { PageHistory, PageRequest, WebViewHandle, WebViewProps } from './web-view';

export type { PageHistory, PageRequest, WebViewHandle, WebViewProps };

/** Everything a site needs, except to put itself in the app's place. */
const RIGHTS = [
  'allow-scripts',
  'allow-same-origin',
  'allow-forms',
  'allow-modals',
  'allow-downloads',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
].join(' ');

/** A frame's address can only be asked for: a form sends what else belongs to the request. */
function post({ url, body }: PageRequest, target: string) {
  const form = Object.assign(document.createElement('form'), { method: 'POST', action: url, target, hidden: true });
  for (const [name, value] of new URLSearchParams(body)) {
    form.append(Object.assign(document.createElement('input'), { name, value }));
  }
  document.body.append(form);
  form.submit();
  form.remove();
}

/** A browser lets nobody look into another site's page: only the app's own server's runs the script and has a history. */
export function WebView({ ref, page, title, script, onMessage, onHistory, onLoadEnd, onError }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isOurs = new URL(page.url).origin === location.origin;
  const isForm = page.method === 'POST';
  const hasLoaded = useRef(false);
  const history = () => (frame.current?.contentDocument ? frame.current.contentWindow?.navigation : undefined);

  useImperativeHandle(ref, () => ({
    goBack: () => history()?.back(),
    goForward: () => history()?.forward(),
  }));

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data, origin);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a form is sent once
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    if (isForm && frame.current) post(page, frame.current.name);
    return () => window.removeEventListener('message', listener);
  }, []);

  function onLoad() {
    const content = frame.current?.contentDocument;
    if (content?.URL === 'about:blank') return;
    // In place of a page that didn't come, the browser shows one of its own, which nobody may look into.
    if (!navigator.onLine || (isOurs && !content && !hasLoaded.current)) return onError();
    hasLoaded.current = true;
    content?.head.append(Object.assign(content.createElement('script'), { textContent: script }));
    onHistory({ canGoBack: Boolean(history()?.canGoBack), canGoForward: Boolean(history()?.canGoForward) });
    onLoadEnd();
  }

  return (
    <iframe
      ref={frame}
      name="page"
      title={title}
      src={isForm ? undefined : page.url}
      sandbox={isOurs ? undefined : RIGHTS}
      allow="fullscreen; payment"
      style={{ border: 0, flex: 1, width: '100%' }}
      onLoad={onLoad}
    />
  );
}
