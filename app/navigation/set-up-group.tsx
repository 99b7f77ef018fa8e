/*
 * Builds the group of set-up screens, one for each key of SET_UP_TITLES, under a common header.
 * The stack that takes in the group decides what closing means: its callback travels through
 * headerWith to the close button, while the back button goes through the screen's own navigation
 * handle.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { translate } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { AppButton } from '#/widgets/AppButton';
import { SET_UP_TITLES } from './route-names';
import type { Navigation } from './screen-props';
import { Stack, screensFor } from './stack';

type SetUpRoute = keyof typeof SET_UP_TITLES;

const icon = (name: string) => ({ type: 'ion-icon', name, color: color.darkGrayColor }) as const;

interface HeaderFacts {
  navigation: Navigation;
  route: { name: string };
}

/**
 * The outer call fixes the callback; React Navigation then calls the inner function with each
 * screen's handle and route. The cast to SetUpRoute holds because the group contains no other
 * names.
 */
const headerWith =
  (close: (navigation: Navigation) => void) =>
  ({ navigation, route }: HeaderFacts): StackNavigationOptions => {
    // The last step has neither button. Both header functions then return false, which draws
    // nothing; leaving headerLeft out would let the stack draw its own back button.
    const isDone = route.name === 'FixDeviceFinish';
    return {
      headerShown: true,
      headerStyle: { height: metrics.longMargin },
      headerTitleAlign: 'center',
      headerTitleStyle: theme.regular.large,
      title: translate(SET_UP_TITLES[route.name as SetUpRoute]),
      headerLeft: () =>
        !isDone && (
          <AppButton
            preset="ICON_BUTTON_LEFT"
            icon={icon(isRTL() ? 'ios-arrow-forward' : 'ios-arrow-back')}
            accessibilityLabel={translate('BACK')}
            onPress={() => navigation.goBack()}
          />
        ),
      headerRight: () =>
        !isDone && (
          <AppButton
            preset="ICON_BUTTON"
            icon={icon('ios-close')}
            accessibilityLabel={translate('CLOSE')}
            onPress={() => close(navigation)}
          />
        ),
    };
  };

/** The steps of setting up an in-room device stand in two stacks. */
export const setUpGroup = (close: (navigation: Navigation) => void) => (
  <Stack.Group screenOptions={headerWith(close)}>{screensFor(Object.keys(SET_UP_TITLES))}</Stack.Group>
);
