import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { createStore } from '#/core/create-store';

/** Runs once for each load of the app's code, also when the platform loads it without a screen. */
export function startApp() {
  const { store } = createStore();

  registerRootComponent(() => (
    <GestureHandlerRootView>
      <Provider store={store}>
        <Text>Hello</Text>
      </Provider>
    </GestureHandlerRootView>
  ));
}
