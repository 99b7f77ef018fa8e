/*
 * Starts the navigation and ties it to the world outside: links, the way back, reading ahead and
 * the splash screen. NavigationRoot waits for the start-up and for the start link, then mounts
 * Navigators, which turns the link into the container's first state. From then on each change of
 * state reaches the listeners set up here. Actions that no navigator handled come to goFurther,
 * which sends them on with a target.
 */
import {
  DefaultTheme,
  type NavigationAction,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '#/core/config';
import { StartupComplete } from '#/core/launch/startup-slice';
import { useAppSelector } from '#/core/state/store';
import { hideSplash } from '#/platform/app-life';
import { isRTL } from '#/platform/direction';
import { followWayBack, onLink, takeStartLink } from '#/platform/pages/entrance';
import { color } from '#/theme/color';
import { BusyLayer } from '#/widgets/BusyLayer';
import { AuthStacks } from './AuthStacks';
import { DrawerStacks } from './DrawerStacks';
import { actionTo, type Target } from './find-screen';
import { followLink } from './follow-link';
import { firstRootRoute } from './initial-screen';
import { destinationOf, openChat } from './links';
import { getNavigation, leaveByKey, NavigatorReference } from './navigation-service';
import { readAhead, readFirstScreens } from './read-ahead';
import { modalSettings, Stack, stackSettings } from './stack';
import { rootRules } from './stack-router';
import { countStepsBack, isInFront } from './tree-state';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

/** Tabs and headers would otherwise link to addresses that tell what a screen was opened with. */
const NO_ADDRESSES = { enabled: false, prefixes: [] };

const prefix = config.prefixDeepLink;

/**
 * React also calls a ref with null when the container goes; that call is passed over.
 */
const keepHandle = (handle: NavigationContainerRef<ParamListBase> | null) =>
  handle ? NavigatorReference(handle) : undefined;

const OPENS = ['NAVIGATE', 'PUSH', 'REPLACE'];
const GOES_BACK = ['GO_BACK', 'POP'];

/** What no navigator around the person knows: a screen that stands elsewhere, or a way back from the first one. */
function goFurther({ type, target, payload }: NavigationAction) {
  const navigation = getNavigation();
  const root = navigation?.getRootState();
  // An action with a target has already been directed by actionTo. Sending it round again could
  // loop without end.
  if (!root || target) return;
  // The result is a NAVIGATE in each case, even where a PUSH or REPLACE was asked for.
  if (OPENS.includes(type)) navigation?.dispatch(actionTo(payload as Target, root));
  // A link can open a screen with nothing beneath it: the way back from there leads to the lobby.
  if (GOES_BACK.includes(type) && !isInFront('MainScreen', root))
    navigation?.dispatch(StackActions.replace('MainScreen'));
}

function Navigators({ startLink }: { startLink: string }) {
  // Worked out once, since the container takes its initial state only when it mounts.
  const [start] = useState(() => destinationOf(startLink));
  const [firstRoute] = useState(() => firstRootRoute());

  // Serves links that arrive while the app runs; the one it was opened with comes in as startLink.
  useEffect(() => onLink(prefix, followLink), []);

  useEffect(() => {
    // The container's ref is set by now, because React attaches refs before it runs effects.
    const navigation = getNavigation();
    const { onMove, stop } = followWayBack({
      countSteps: () => countStepsBack(navigation?.getRootState()),
      goBack: leaveByKey,
    });
    const stopListening = navigation?.addListener('state', onMove);
    return () => {
      stopListening?.();
      stop();
    };
  }, []);

  useEffect(() => {
    const navigation = getNavigation();
    const read = () => readAhead(navigation?.getCurrentRoute()?.name);
    // Holds the stop function of the latest reading. Each move ends the reading for the former
    // screen before it begins one for the new screen, and unmounting ends the last.
    let stop = read();
    const stopListening = navigation?.addListener('state', () => {
      stop();
      stop = read();
    });
    return () => {
      stopListening?.();
      stop();
    };
  }, []);

  // Runs when the container is ready, so the splash covers everything until then and the chat
  // finds navigators to open in.
  const begin = () => {
    hideSplash();
    openChat(start.chat);
  };

  return (
    <NavigationContainer
      ref={keepHandle}
      initialState={start.state}
      onReady={begin}
      onUnhandledAction={goFurther}
      linking={NO_ADDRESSES}
      direction={isRTL() ? 'rtl' : 'ltr'}
      theme={theme}
      documentTitle={{ formatter: () => config.brand }}
    >
      <Stack.Navigator id="AppNavigation" initialRouteName={firstRoute} {...stackSettings} UNSTABLE_router={rootRules}>
        <Stack.Screen name="Auth" component={AuthStacks} />
        <Stack.Screen
          name="DrawerStack"
          component={DrawerStacks}
          options={{ ...modalSettings.screenOptions, detachPreviousScreen: true }}
        />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** All screens of the app, once it has started. */
export function NavigationRoot() {
  const isStarted = useAppSelector(StartupComplete);
  // A restart only lays the busy layer on top; the navigators stay mounted beneath it.
  const isRestarting = useAppSelector((state) => state.language.restartFetching);
  // Undefined means that the link isn't known yet and holds the navigators back; an empty string
  // lets them start.
  const [startLink, setStartLink] = useState<string>();

  useEffect(readFirstScreens, []);
  useEffect(() => {
    // A failure counts as no link, or the app would wait for ever.
    takeStartLink(prefix).then(setStartLink, () => setStartLink(''));
  }, []);

  return (
    <View style={styles.root}>
      {isStarted && startLink !== undefined && <Navigators startLink={startLink} />}
      {isRestarting && <BusyLayer color={color.primary} veil={color.white} />}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, overflow: 'hidden' } });
