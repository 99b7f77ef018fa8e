import * as NavigationBar from 'expo-navigation-bar';
import { StatusBar } from 'react-native';

/** Takes an in-room Android tablet's system bars away, where they can be. */
export async function goAndroidFullScreen() {
  StatusBar.setHidden(true);
  await NavigationBar.setVisibilityAsync('hidden').catch(() => {});
}
