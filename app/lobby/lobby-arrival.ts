import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { config } from '#/core/config';
import { checkPropertySupportedLanguages, isSingleApp } from '#/core/levels';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { isCurrentlyPaired } from '#/core/pairing-state';
import type { Id } from '#/core/records';
import { isStaff, signedInStatus } from '#/core/roles';
import { getParentAndNodeById } from '#/core/service-tree';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { checkUpgradeApp } from '#/core/utils/upgrade';
import { useClockOnCharger } from '#/fixed-device/clock/use-clock-on-charger';
import { languageActions } from '#/i18n/language-slice';
import { executeNodeType } from '#/lobby/services/execute-node';
import type { NodeCall } from '#/lobby/services/node-call';
import { openMyRequest } from '#/navigation/navigation-service';
import type { Navigation, ScreenProps } from '#/navigation/screen-props';
import { preCheckinActions } from '#/pre-checkin/pre-checkin-slice';
import { propertyActions } from '#/property/property-slice';
import { shopActions } from '#/shop/shop-slice';
import { useLobbyParams } from './lobby-params';

/** Lets the lobby finish drawing first. */
const DELAY = 500;

const SIGN_IN = ['login-options', 'email-login'];

/** The hotels around are looked for when a guest comes from another page, but for the sign-in. */
function shouldFindNearest(cameFrom: string | undefined, state = currentState()) {
  const { fixDevice, metaInfo, property } = state;
  if (isFixedDevice(state) || fixDevice.mobileSignInPayload || isStaff(state) || isSingleApp()) return false;
  if (!metaInfo.internetOn || !cameFrom || SIGN_IN.includes(cameFrom)) return false;
  return cameFrom !== 'explore-scroller' || !property.info;
}

/** Runs a node that a link names, once the menu is there. */
function openLinkedNode(nodeId: Id, call: Pick<NodeCall, 'navigation' | 'isFromOutside'>) {
  const { property, brand } = currentState();
  const found = getParentAndNodeById((property.guestServices ?? brand.guestServices)?.lobby, nodeId);
  if (found) setTimeout(() => executeNodeType({ ...found, ...call }), DELAY);
}

/**
 * Follows what the lobby was opened with: a hotel to show, a node to run, or the way to the hotel chooser. A hotel that
 * is being loaded comes first.
 */
function useLinks(navigation: Navigation, { params, isFromOutside, setDone }: ReturnType<typeof useLobbyParams>) {
  const dispatch = useAppDispatch();
  const { deepLink, searchHotel } = params;
  const isReady = useAppSelector(({ property }) => !property.fetching);
  const hasProperty = useAppSelector(({ property }) => Boolean(property.info));

  const follow = useEffectEvent(() => {
    if (currentState().property.fetching) return;
    const linked = deepLink && 'propertyId' in deepLink ? deepLink.propertyId : undefined;
    const node = deepLink && 'nodeId' in deepLink ? deepLink.nodeId : undefined;
    if (deepLink) setDone('deepLink');
    if (linked && !isCurrentlyPaired()) dispatch(propertyActions.propertyGetAllDataRequest({ id: linked }));
    if (node) openLinkedNode(node, { navigation, isFromOutside });
    if (searchHotel) setDone('searchHotel');
    if (searchHotel && !hasProperty) navigation.navigate('SelectHotelModal');
  });
  useEffect(() => {
    if (isReady && (deepLink || searchHotel)) follow();
  }, [isReady, deepLink, searchHotel]);
}

/** A phone whose guest is signed in needs the chat token of the hotel that it shows. */
function propertyToLoad(asked: Id | undefined) {
  const { info } = currentState().property;
  if (asked && asked !== info?.id) return asked;
  return info && info.smooch_user_jwt === null && signedInStatus() ? info.id : undefined;
}

/** Shows a guest the request that was just sent. */
function useRequestDrawer(navigation: Navigation) {
  const sent = useAppSelector(({ guestRequest }) => guestRequest.fulfillmentNodeExecutePayload);
  const isLoading = useAppSelector(({ account }) => account.myHistoryFetching);
  const before = useRef({ sent, isLoading });
  useEffect(() => {
    const hasBoth = sent && before.current.sent !== sent && before.current.isLoading !== isLoading;
    before.current = { sent, isLoading };
    if (hasBoth) setTimeout(() => openMyRequest(navigation), DELAY);
  }, [sent, isLoading, navigation]);
}

/** Everything that the lobby sets going when it is opened, shown again or changed. */
export function useArrival(props: ScreenProps<'Lobby'>) {
  const { navigation } = props;
  const dispatch = useAppDispatch();
  const lobbyParams = useLobbyParams(props);
  const presets = useAppSelector(({ property }) => property.presets);
  const brandPresets = useAppSelector(({ brand }) => brand.presets);
  const isFocused = useIsFocused();
  const toldLanguage = useRef(false);
  // Soon the store only knows that the lobby is in front.
  const [cameFrom] = useState(() => currentState().metaInfo.onScreenName);

  const arrive = useEffectEvent(() => {
    dispatch(propertyActions.pullToRequestReset());
    if (shouldFindNearest(cameFrom)) dispatch(propertyActions.requestNearestProperties());
    const id = config.brandSinglePropertyId;
    if (isSingleApp() && id && !currentState().property.info) {
      dispatch(propertyActions.propertyGetAllDataRequest({ id }));
    }
    dispatch(preCheckinActions.requestReservationInfo());
    dispatch(shopActions.resetStoreUpdateFetching());
  });

  const show = useEffectEvent(() => {
    const id = propertyToLoad(lobbyParams.params.propertyId);
    if (id) dispatch(propertyActions.propertyGetAllDataRequest({ id }));
    if (checkPropertySupportedLanguages() && !toldLanguage.current) {
      toldLanguage.current = true;
      navigation.navigate('LanguageNotAvailableModal', { status: 'fromCompanyToProperty' });
    }
    const { currentPropertyLanguage } = currentState().language;
    if (config.enableCompanyApp && currentPropertyLanguage) {
      dispatch(languageActions.requestSetLanguage(currentPropertyLanguage));
    }
    dispatch(metaInfoActions.initialScreenMounted(true));
  });

  useEffect(() => {
    arrive();
  }, []);
  useEffect(() => {
    if (isFocused) show();
  }, [isFocused]);
  useLinks(navigation, lobbyParams);
  useClockOnCharger(navigation);
  useRequestDrawer(navigation);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new presets may ask for a newer app, which nobody can wave away
  useEffect(() => {
    if (isFocused) checkUpgradeApp();
  }, [presets, brandPresets, isFocused]);
}
