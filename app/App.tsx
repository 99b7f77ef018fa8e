import { registerRootComponent } from 'expo';
import { AppRegistry, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { getUserToken } from '#/core/backend/user-token';
import { installPushHandlers } from '#/core/push/push-handlers';
import { RootContainer } from '#/core/RootContainer';
import { createStore } from '#/core/state/create-store';
import { speakDeviceLanguage } from '#/i18n/translate';
import { NavigationRoot } from '#/navigation/NavigationRoot';
import { exitApp, keepSplash } from '#/platform/app-life';
import { isBrowser } from '#/platform/device/device';
import { rootDirection } from '#/platform/direction';
import { onEndedByOtherTab } from '#/platform/pages/other-tabs';
import { GestureRoot } from '#/platform/touch/gesture-root';
import { AppDropdownAlert } from '#/push/banner/AppDropdownAlert';
import { checkSiriCommands } from '#/room-control/voice/voice-commands';

/** Whoever plugs a phone in can read what its apps write there. */
function silenceLog() {
  if (__DEV__ || isBrowser) return;
  for (const level of ['log', 'info', 'error'] as const) console[level] = () => {};
}

function App({ store }: { store: Store }) {
  return (
    <GestureRoot style={styles.root} {...rootDirection}>
      <Provider store={store}>
        <RootContainer banner={<AppDropdownAlert />} onVoiceCommand={checkSiriCommands}>
          <NavigationRoot />
        </RootContainer>
      </Provider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });

const nothingToDo = () => async () => {};

/** Runs once for each load of the app's code, also when the platform loads it without a screen. */
export function startApp() {
  silenceLog();
  keepSplash();
  speakDeviceLanguage();
  const { store } = createStore();
  // It starts anew with what the sign-out has left.
  onEndedByOtherTab(() => getUserToken() && exitApp());

  // The messaging kits look for these by name; what they announce arrives by other ways.
  AppRegistry.registerHeadlessTask?.('BroadcastHeadlessTask', nothingToDo);
  AppRegistry.registerHeadlessTask?.('ReactNativeFirebaseMessagingHeadlessTask', nothingToDo);

  const root = () => <App store={store} />;
  // The name by which a native shell of one's own starts the app's screen.
  AppRegistry.registerComponent('TALVEN3', () => root);
  registerRootComponent(root);
  installPushHandlers();
}
