/*
 * Holds what the app's stacks are built from: the Stack itself, settings to spread on it, and
 * screensFor, which turns route names into screens. The screenLayout of the settings wraps each
 * screen in a Card, so that its FocusArea is active only while the screen is focused.
 */
import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ReactElement } from 'react';
import { FocusArea } from './FocusArea';
import { leaveByKey } from './navigation-service';
import { screenOf } from './routes';
import { stackRules } from './stack-router';

export const Stack = createStackNavigator();

/**
 * Only a dialog hears Escape, through leaveByKey. The focus hook needs the context of a screen, so
 * it is called in this component and not in the settings.
 */
function Card({ isDialog, children }: { isDialog?: boolean; children: ReactElement }) {
  const isFocused = useIsFocused();
  return (
    <FocusArea isActive={isFocused} isDialog={isDialog} onEscape={isDialog ? leaveByKey : undefined}>
      {children}
    </FocusArea>
  );
}

/** What all stacks of the app share. */
export const stackSettings = {
  screenOptions: { headerShown: false, cardStyle: { flex: 1, overflow: 'hidden' } } satisfies StackNavigationOptions,
  screenLayout: ({ children }: { children: ReactElement }) => <Card>{children}</Card>,
  UNSTABLE_router: stackRules,
};

/** What lies beneath stays in sight, out of reach. */
export const modalSettings = {
  screenOptions: { presentation: 'transparentModal', gestureEnabled: false } satisfies StackNavigationOptions,
  screenLayout: ({ children }: { children: ReactElement }) => <Card isDialog>{children}</Card>,
};

/** A few routes always start with params; the opener's are laid over them. */
type InitialParams = Partial<Record<string, object>>;

/**
 * The name is also the React key, and a navigator accepts each name only once, so the list mustn't
 * repeat any.
 */
export const screensFor = (names: readonly string[], initialParams: InitialParams = {}) =>
  names.map((name) => (
    <Stack.Screen key={name} name={name} component={screenOf(name)} initialParams={initialParams[name]} />
  ));
