import { reloadAppAsync } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { AppState, BackHandler } from 'react-native';
import type { AppStateName } from '#/core/app-state-slice';
import { platformName } from './device';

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

/** iOS lets no app end itself; it starts anew instead. */
export const exitApp = () => (platformName === 'ios' ? reloadAppAsync() : BackHandler.exitApp());

export const keepSplash = () => SplashScreen.preventAutoHideAsync().catch(() => {});
export const hideSplash = () => SplashScreen.hideAsync().catch(() => {});
