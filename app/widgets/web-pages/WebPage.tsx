/*
 * Opens one address: inside the app, through the device, or not at all, as wayTo decides. A page
 * to load first passes through useSignedInPage; its later links come back to mayLoad and its
 * messages go to obeyPage. The state moves from loading to shown or failed and never back to
 * loading, so trying again is left to openAnew. The waiting layer lies on top as long as the page
 * loads or a request is under way.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { tell } from '#/core/tell';
import { isOwnOrigin, isWebAddress } from '#/core/utils/web-addresses';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import { Notice } from '#/navigation/Notice';
import type { Navigation } from '#/navigation/screen-props';
import { isBrowser, platformName } from '#/platform/device/device';
import { openLink } from '#/platform/pages/links';
import { type PageRequest, WebView, type WebViewHandle } from '#/platform/pages/web-view';
import { checkPermission, requestPermission } from '#/platform/permissions';
import { showAlert } from '#/platform/touch/alert';
import type { WebPageParams } from './OpenWebview';
import { HistoryBar, NewTabBar } from './PageBars';
import { wayTo } from './page-address';
import { obeyPage } from './page-messages';
import { isBackendPage, scriptFor } from './page-scripts';
import { useSignedInPage } from './use-signed-in-page';
import { Waiting } from './Waiting';
import { styles } from './WebPage.styles';

interface Props extends WebPageParams {
  url: string;
  /** Something that the page set off is still on its way. */
  isBusy: boolean;
  navigation: Navigation;
  back: () => void;
  openAnew: () => void;
}

const DEFAULT_HEADERS = { 'X-DemoApp-Version': '1.1', 'X-DemoApp-Type': 'guest-app' };

/** Android's browser takes no headers with a form. */
function requestOf(url: string, { method = 'GET', headers = DEFAULT_HEADERS, body = '' }: Props): PageRequest {
  // A missing body counts as an empty one. A POST without a body thus goes out as address and
  // method alone, even if the caller gave headers; a GET, or a POST with a body, keeps them.
  return method === 'POST' && !body ? { url, method } : { url, method, headers, body };
}

const tellRefusal = () => showAlert(translate('CANNOT_OPEN_THE_PAGE'));

const tellCameraFailure = () => tell('Camera Permission Error', 'Something went wrong about camera permission');

/** Staff send pictures from the backend's pages, which can't ask for the camera themselves. */
async function allowCamera() {
  try {
    // Asks only when the permission isn't there yet. The answer isn't looked at: a refusal passes
    // in silence, and only an exception is told.
    if (!(await checkPermission('camera'))) await requestPermission('camera');
  } catch {
    tellCameraFailure();
  }
}

/** One opening of a page. */
export function WebPage(props: Props) {
  const { url, title = '', nodeTitle, partners, presets, bottomBar, isBusy, navigation, back, openAnew } = props;
  const view = useRef<WebViewHandle>(null);
  // As long as this yields nothing, no web view is mounted and the state stays at loading, which
  // keeps the indicator and the way back on screen.
  const page = useSignedInPage(url, partners);
  const [history, setHistory] = useState({ canGoBack: false, canGoForward: false });
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // These requests keep the indicator up after the page has loaded, but without the button to
  // leave, which belongs to loading only.
  const isBackendBusy = useAppSelector(
    ({ account }) => account.logoutFetching || account.myHistoryFetching || account.webTokenFetching,
  );
  const way = wayTo(url);
  // In a browser a page of another origin may forbid being framed, and the app may not be told.
  // Such a page gets the bar that opens a new tab, and this takes the place of the history bar
  // even if bottomBar is set.
  const mayRefuse = isBrowser && !isOwnOrigin(url);
  const openTab = () => openLink(url).catch(tellRefusal);

  /** To the app that the device has for the link. */
  const handOver = (link: string) =>
    openLink(link).catch(() => {
      tellRefusal();
      // A link to the App Store that can't be opened closes the page as well; after any other
      // failed link the guest stays where they are.
      if (link.startsWith('itms-appss:')) back();
    });

  // Answers for each link whether the web view itself may load it. A link for outside is handed to
  // the device and answered with false, so it doesn't load twice.
  function mayLoad(link: string, isWholePage: boolean) {
    const next = wayTo(link);
    if (next === 'outside') handOver(link);
    // A refused frame within a page is dropped silently; the alert is for a refusal of the whole
    // page.
    if (next === 'refuse' && isWholePage) tellRefusal();
    return next === 'load';
  }

  function giveUp() {
    tellRefusal();
    back();
  }

  // An effect event reads the current props without making the effect depend on them. It runs once
  // per mount, so a changed url on the same instance is neither handed over nor given the camera
  // check.
  const begin = useEffectEvent(() => {
    // A browser may want a tap of its own before it opens another tab.
    if (way === 'outside') openLink(url).then(back, isBrowser ? () => setState('failed') : giveUp);
    // Not awaited: the page goes on loading while the guest is asked.
    if (platformName === 'android' && !isBrowser && isBackendPage(url)) allowCamera();
  });
  useEffect(() => begin(), []);

  // Only a page itself may lead to content without an address.
  if (way !== 'outside' && !(way === 'load' && isWebAddress(url))) {
    // Reached when the way is to refuse, or to load something that isn't a web address. An address
    // for outside goes on to the indicator below, until openLink settles.
    return (
      <Notice text={translate('CANNOT_OPEN_THE_PAGE')} buttons={[{ label: translate('GO_BACK'), onPress: back }]} />
    );
  }
  // For an address meant for outside this comes up in a browser only, where the press on the
  // button is the tap that may open the tab. Elsewhere giveUp has already gone back.
  if (state === 'failed') {
    return (
      <Notice
        title={translate('CANNOT_OPEN_THE_PAGE')}
        text={translate('SOMETHING_WENT_WRONG')}
        buttons={[
          way === 'outside'
            ? { label: spokenName('newTab'), onPress: () => openLink(url).then(back, tellRefusal) }
            : { label: translate('RETRY'), onPress: openAnew },
          { label: translate('GO_BACK'), onPress: back },
        ]}
      />
    );
  }
  // The web view keeps a failure once it has one: a load that ends after an error must not turn it
  // into shown.
  return (
    <>
      <View style={styles.page}>
        {page && way === 'load' && (
          <WebView
            ref={view}
            page={requestOf(page, props)}
            title={nodeTitle || title}
            script={scriptFor(url)}
            mayLoad={mayLoad}
            onMessage={(text, sender) => obeyPage(text, { sender, navigation, back })}
            onHistory={setHistory}
            onLoadEnd={() => setState((now) => (now === 'failed' ? now : 'shown'))}
            onError={() => setState('failed')}
          />
        )}
        {(state === 'loading' || isBusy || isBackendBusy) && (
          <Waiting color={presets?.app_loading_icon_color} onLeave={state === 'loading' ? back : undefined} />
        )}
      </View>
      {mayRefuse && <NewTabBar onPress={openTab} />}
      {bottomBar && !mayRefuse && <HistoryBar {...history} view={view} />}
    </>
  );
}
