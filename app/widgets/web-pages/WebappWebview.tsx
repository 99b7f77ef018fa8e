/*
 * Runs the hotel's web store on a full screen of its own. The address goes through
 * useSignedInPage, and the web view is mounted once that yields a page. Links are judged by
 * mayLoad, of the page's messages only the listed ones are obeyed, and every way out uses the same
 * gated back. An address that isn't a web address ends in a notice.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { firstOfBurst } from '#/core/utils/press-gates';
import { isWebAddress } from '#/core/utils/web-addresses';
import { translate } from '#/i18n/translate';
import { Notice } from '#/navigation/Notice';
import type { ScreenProps } from '#/navigation/screen-props';
import { openLink } from '#/platform/pages/links';
import { WebView } from '#/platform/pages/web-view';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { StatusBarStyle } from '../StatusBarStyle';
import { styles } from './OpenWebview.styles';
import { wayTo } from './page-address';
import { obeyPage } from './page-messages';
import { ofWebStore } from './page-scripts';
import { useSignedInPage } from './use-signed-in-page';
import { Waiting } from './Waiting';

/**
 * In milliseconds. The page's message, the waiting button, the notice and a failed load can all
 * ask to go back, so they share one gate.
 */
const BACK_PAUSE = 500;

/** A shop's page leads around in the app no further than this. */
const ANSWERED = ['navigation_back', 'navigation_back_my_request', 'navigation_my_request'];

/** The shop works without being told who the guest is. */
const goOn = () => {};

/**
 * Needs nothing from the component and can stay outside it. A link for outside goes to the device,
 * and if that fails the guest isn't told.
 */
function mayLoad(link: string) {
  const way = wayTo(link);
  if (way === 'outside') openLink(link).catch(() => {});
  // More lenient than an ordinary page: what wayTo refuses still loads here if it is a web
  // address. Anything else that is refused is dropped without a word.
  return way === 'load' || (way === 'refuse' && isWebAddress(link));
}

/** The hotel's web store over the whole screen: its pages bring their own bars, and the way back. */
export function WebappWebview({ navigation, route }: Pick<ScreenProps<'WebappWebview'>, 'navigation' | 'route'>) {
  const { url = '', presets, partners, title = '' } = route.params ?? {};
  // The initializer runs on the first render only, so one gate lasts as long as the screen. Built
  // anew on each render, it would forget the press before.
  const [back] = useState(() => firstOfBurst(BACK_PAUSE, () => navigation.goBack()));
  // Set by the first load that ends and never taken back, so moving between the store's pages
  // brings up no indicator.
  const [isShown, setShown] = useState(false);
  const page = useSignedInPage(url, partners, goOn);
  const barColor = String(presets?.app_top_nav_bg_color || color.primary);

  // Unlike an ordinary page, a failed load offers no retry here: the guest is told and the screen
  // closes.
  function giveUp() {
    showAlert(translate('CANNOT_OPEN_THE_PAGE'));
    back();
  }

  return (
    <SafeAreaView edges={['top']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="webapp-webview" backgroundColor={barColor} />
      <View style={styles.body}>
        {!isWebAddress(url) ? (
          <Notice text={translate('CANNOT_OPEN_THE_PAGE')} buttons={[{ label: translate('GO_BACK'), onPress: back }]} />
        ) : (
          page && (
            <WebView
              page={{ url: page }}
              title={title}
              system="15_2"
              script={ofWebStore}
              mayLoad={mayLoad}
              onMessage={(text, sender) => ANSWERED.includes(text) && obeyPage(text, { sender, navigation, back })}
              onHistory={() => {}}
              onLoadEnd={() => setShown(true)}
              onError={giveUp}
            />
          )
        )}
        {!isShown && isWebAddress(url) && <Waiting isQuiet color={presets?.app_loading_icon_color} onLeave={back} />}
      </View>
    </SafeAreaView>
  );
}
