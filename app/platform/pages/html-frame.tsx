import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { styles } from './html-frame.styles';

export interface HtmlFrameProps {
  /** A whole page, from somebody else's hands: it runs apart from the app. */
  html: string;
  title: string;
  height: number;
  /** What the page posts with `tellApp`. */
  onMessage: (text: string) => void;
}

/** Defines `tellApp` for the scripts of a page in the frame. */
export const TELL_APP = 'const tellApp = (text) => window.ReactNativeWebView.postMessage(text);';

/** Shows a page among other things on a screen. It never leaves for another address. */
export const HtmlFrame = ({ html, title, height, onMessage }: HtmlFrameProps) => (
  <View style={{ height }}>
    <WebView
      accessibilityLabel={title}
      source={{ html, baseUrl: 'about:blank' }}
      originWhitelist={['about:*', 'https://*']}
      scrollEnabled={false}
      automaticallyAdjustContentInsets={false}
      style={styles.page}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      // Videos and maps inside the page load their own.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => !isTopFrame || url.startsWith('about:')}
    />
  </View>
);
