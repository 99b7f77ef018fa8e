import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { styles } from './html-frame.styles';

export interface PageRequest {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  /** Form-encoded. */
  body?: string;
}

export interface PageHistory {
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebViewHandle {
  goBack(): void;
  goForward(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** The first page; the guest goes on from there. */
  page: PageRequest;
  title: string;
  /** The phone's system that the site is told. */
  system?: string;
  /** Runs in every page once it has loaded. */
  script: string;
  /** Whether a page may go on to the address, as a whole or in a part of it. */
  mayLoad: (address: string, isWholePage: boolean) => boolean;
  /** What a page posts with `tellApp`, and the address that it comes from. */
  onMessage: (text: string, sender: string) => void;
  onHistory: (history: PageHistory) => void;
  onLoadEnd: () => void;
  onError: () => void;
}

/** Sites show this one their page for a phone. */
const userAgent = (system: string) =>
  `Mozilla/5.0 (iPhone; CPU iPhone OS ${system} like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) CriOS/102.0.5005.87 Mobile/15E148 Safari/604.1`;

/** Pages of other sites, in a browser of the app's own. */
export function WebView({
  ref,
  page,
  title,
  system = '18_0',
  script,
  mayLoad,
  onMessage,
  onHistory,
  onLoadEnd,
  onError,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  // A new record would load the first page again.
  const [source] = useState(() => ({ ...page, uri: page.url }));

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
  }));

  return (
    <NativeWebView
      ref={view}
      accessibilityLabel={title}
      source={source}
      userAgent={userAgent(system)}
      originWhitelist={['*']}
      allowsInlineMediaPlayback
      // Android would tell every page where the guest is, unasked.
      geolocationEnabled={false}
      injectedJavaScript={`${script};true;`}
      style={styles.page}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => mayLoad(url, isTopFrame)}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={({ canGoBack, canGoForward }) => onHistory({ canGoBack, canGoForward })}
      onLoadEnd={onLoadEnd}
      onError={onError}
    />
  );
}
