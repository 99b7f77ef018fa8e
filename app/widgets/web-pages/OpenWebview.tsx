import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { config } from '#/core/config';
import { currentAppState } from '#/core/launch/app-state-slice';
import { isFixedDevice } from '#/core/meta-info-slice';
import type { Presets } from '#/core/records';
import { isStaff } from '#/core/roles';
import type { GuestServiceNode } from '#/core/service-tree';
import { featureActions } from '#/core/state/feature-actions';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { firstOfBurst } from '#/core/utils/press-gates';
import type { ScreenProps } from '#/navigation/screen-props';
import type { PageRequest } from '#/platform/pages/web-view';
import { color } from '#/theme/color';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import type { TopBarIcon } from '#/widgets/top-bar/top-bar-buttons';
import { useCardCheck } from './card-check';
import { styles } from './OpenWebview.styles';
import { isWebStorePage, wholeAddress, withProfile } from './page-address';
import { WebPage } from './WebPage';

export interface WebPageParams extends Partial<PageRequest> {
  /** What others get: the address as it was before it was completed with who the guest is. */
  sharedUrl?: string;
  title?: string;
  /** Goes before `title`; "FULFILLMENT" marks the list of requests, which is read anew whenever the app comes back. */
  nodeTitle?: string;
  nodeTag?: string;
  node?: Partial<GuestServiceNode>;
  parent?: Partial<GuestServiceNode> | null;
  presets?: Presets | null;
  /** "TALVEN SSO": the guest is signed in to the page. */
  partners?: string;
  isBrandLobby?: boolean;
  hideIconTopBar?: boolean;
  topbar?: boolean;
  bottomBar?: boolean;
  /** A legal page. */
  webTerms?: boolean;
  closeButtonOnRight?: boolean;
  /** The way back leads through the check of a deposit that was paid on the page. */
  checkFunctionBeforeBack?: boolean;
  type?: string;
}

const LINKS: TopBarIcon[] = ['open-browser', 'share'];
const ROOM: TopBarIcon[] = ['mobile-key', 'room-control'];

/** The bar of each kind of page. */
function barOf(params: WebPageParams, isInRoom: boolean) {
  const { title, nodeTitle, isBrandLobby, hideIconTopBar, webTerms, closeButtonOnRight, node } = params;
  const isBare = hideIconTopBar || isInRoom;
  // No list at all: a room's tablet adds its own buttons to any.
  const links = isBare ? undefined : LINKS;
  const named = { leftTitle: nodeTitle || title, title: nodeTitle || title };
  const resourceType = isBrandLobby ? 'Brand' : 'Property';

  if (node?.data?.action?.data?.partners === 'LoungeUp') {
    return { ...named, resourceType, icons: isBare ? (isInRoom ? ROOM : undefined) : [...LINKS, ...ROOM] };
  }
  if (webTerms) {
    return { title, webTerms, icons: links, primaryColor: config.enableCompanyApp ? undefined : color.primary };
  }
  if (closeButtonOnRight) return { title, removeLeftIcon: true, icons: ['close-button' as const] };
  return { ...named, resourceType, icons: links };
}

const BACK_PAUSE = 500;

/** The chat gives way to a link that is opened from it, and comes back after it. */
function useReturnToChat() {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      const { reopenChatWindow, openChatWindowAction } = currentState().smooch;
      if (!reopenChatWindow) return;
      if (openChatWindowAction) dispatch(guestChatActions.requestOpenChatWindow(openChatWindowAction));
      dispatch(guestChatActions.setChatNeedReopen(false));
    },
    [dispatch],
  );
}

/** Calls back whenever the app comes to the front again. */
function useComeBack(listener: () => void) {
  const appState = useAppSelector(currentAppState);
  const before = useRef(appState);
  const onComeBack = useEffectEvent(listener);
  useEffect(() => {
    if (before.current === 'background' && appState === 'active') onComeBack();
    before.current = appState;
  }, [appState]);
}

/** The app's own browser: one page, and where it leads. */
export function OpenWebview({ navigation, route }: Pick<ScreenProps<'OpenWebView'>, 'navigation' | 'route'>) {
  const params = route.params ?? {};
  const { url = '', presets, nodeTag, node, topbar = true, bottomBar = true, checkFunctionBeforeBack } = params;
  const dispatch = useAppDispatch();
  const isInRoom = useAppSelector(isFixedDevice);
  const [address] = useState(() => withProfile(wholeAddress(url), nodeTag, presets));
  const [visit, setVisit] = useState(0);
  const [back] = useState(() => firstOfBurst(BACK_PAUSE, () => navigation.goBack()));
  const { isChecking, check } = useCardCheck(node, back);
  const barColor = String(presets?.app_top_nav_bg_color || color.primary);
  const openAnew = () => setVisit(visit + 1);

  useReturnToChat();
  useComeBack(() => params.nodeTitle === 'FULFILLMENT' && openAnew());

  // What staff did in the live chat shows in their profile.
  useEffect(
    () => () => {
      if (address.includes('chat_messages/mobile_web_view') && isStaff())
        dispatch(featureActions.requestUserProfile(true));
    },
    [address, dispatch],
  );

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="open-webview" backgroundColor={barColor} />
      {topbar && (
        <TopBar
          primaryColor={barColor}
          {...barOf(params, isInRoom)}
          url={address}
          sharedUrl={params.sharedUrl}
          navigation={navigation}
          checkFunctionBeforeBack={checkFunctionBeforeBack ? check : undefined}
        />
      )}
      <View style={styles.body}>
        <WebPage
          key={visit}
          {...params}
          url={address}
          bottomBar={bottomBar && !isWebStorePage(address)}
          isBusy={isChecking}
          navigation={navigation}
          back={back}
          openAnew={openAnew}
        />
      </View>
    </SafeAreaView>
  );
}
