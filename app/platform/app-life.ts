import { reloadAppAsync } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { AppState, BackHandler } from 'react-native';
import type { AppStateName } from '#/core/launch/app-state-slice';

export function onAppStateChange(listener: (state: AppStateName) => void) {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' || state === 'inactive' || state === 'background') listener(state);
  });
  return () => subscription.remove();
}

/** The listener answers whether it has dealt with the press. */
export function onBackButton(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** Android only puts the app aside then: it goes on as it was. */
export const leaveApp = () => BackHandler.exitApp();

/** Ends this run of the app, which starts anew by itself. */
export const exitApp = () => reloadAppAsync();

export const keepSplash = () => SplashScreen.preventAutoHideAsync().catch(() => {});
export const hideSplash = () => SplashScreen.hideAsync().catch(() => {});
