/*
 * Builds the navigator of the signed-out app from the sign-in screens, their modals and the set-up
 * group, whose callback leads to EmailLogin.
 */
import { useState } from 'react';
import { useLanguage } from '#/i18n/translate';
import { firstAuthRoute } from './initial-screen';
import { SIGN_IN_MODALS, SIGN_IN_SCREENS } from './route-names';
import { setUpGroup } from './set-up-group';
import { modalSettings, Stack, screensFor, stackSettings } from './stack';

/** Every screen that can be reached before signing in. */
export function AuthStacks() {
  useLanguage();
  // Read once on mounting, so later changes to the account don't alter the navigator's initial
  // route.
  const [first] = useState(() => firstAuthRoute());
  return (
    <Stack.Navigator id="AuthStack" initialRouteName={first} {...stackSettings}>
      {screensFor(SIGN_IN_SCREENS)}
      <Stack.Group {...modalSettings}>{screensFor(SIGN_IN_MODALS)}</Stack.Group>
      {setUpGroup((navigation) => navigation.navigate('EmailLogin'))}
    </Stack.Navigator>
  );
}
