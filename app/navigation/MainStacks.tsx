/*
 * Builds the stack that lies inside all the drawers: the tabs, the explore screen, the other
 * modals, the plain screens and the set-up group. It starts at the explore screen only when
 * initialScreenOpen names it; the other answers, "Home" and undefined included, start it at the
 * tabs.
 */
import { useEffect } from 'react';
import { config } from '#/core/config';
import { useLanguage } from '#/i18n/translate';
import { BottomTabs } from '#/navigation/tabs/BottomTabs';
import { initialScreenOpen } from './initial-screen';
import { setChildNavigation } from './navigation-service';
import { MAIN_MODALS, MAIN_SCREENS } from './route-names';
import { screenOf } from './routes';
import type { ScreenProps } from './screen-props';
import { setUpGroup } from './set-up-group';
import { modalSettings, Stack, screensFor, stackSettings } from './stack';

/**
 * Taken by position: the first two entries of MAIN_MODALS get their own components below, and
 * reordering that list would swap them.
 */
const [mainScreen, exploreScroller, ...otherModals] = MAIN_MODALS;

/** Every full-size screen of the signed-in app. */
export function MainStacks({ navigation }: Pick<ScreenProps<'MainStack'>, 'navigation'>) {
  useLanguage();
  // Runs again whenever the navigation object changes, so that navigation-service doesn't keep an
  // old one.
  useEffect(() => setChildNavigation(navigation), [navigation]);

  return (
    <Stack.Navigator
      id="MainStack"
      initialRouteName={initialScreenOpen() === exploreScroller ? exploreScroller : mainScreen}
      {...stackSettings}
    >
      <Stack.Group screenOptions={modalSettings.screenOptions}>
        <Stack.Screen name={mainScreen} component={BottomTabs} />
        <Stack.Screen
          name={exploreScroller}
          component={screenOf(config.enableCompanyApp ? 'ExploreDestination' : exploreScroller)}
        />
      </Stack.Group>
      <Stack.Group {...modalSettings}>{screensFor(otherModals)}</Stack.Group>
      {screensFor(MAIN_SCREENS, {
        MembershipQrScanner: { screenType: 'membership_qr_scanner' },
        GuestMemberUserProfile: { profileStatus: 'guestMemberProfile' },
      })}
      {setUpGroup((screen) => screen.goBack())}
    </Stack.Navigator>
  );
}
