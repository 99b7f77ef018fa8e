/*
 * Drives the picture screen inside a stack navigator by key presses, and reads the outcome from
 * the labels of the pictures that a screen reader can reach. One app, opened for all the tests,
 * supplies the store and is closed after the last of them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { openApp } from '#/core/testing';
import { type ImageViewerParams, ImageViewerScreen } from './ImageViewerScreen';

const app = openApp();
afterAll(app.close);

const Stack = createStackNavigator();
const imageUrls = ['pool', 'spa', 'gym'].map((name) => ({ url: `https://solvera.example/${name}.jpg` }));

function open(params: ImageViewerParams) {
  // The stack starts with a screen underneath, so that closing has somewhere to go back to.
  const routes = [{ name: 'Request' }, { name: 'ImageViewer', params }];
  render(
    <Provider store={app.store}>
      <NavigationContainer initialState={{ index: 1, routes }}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Request">{() => 'Your request'}</Stack.Screen>
          <Stack.Screen name="ImageViewer" component={ImageViewerScreen as never} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

const press = (key: string) => fireEvent.keyDown(document.body, { key });
/** The others are hidden from whoever can't see them. */
const shown = () => screen.queryAllByRole('img', { name: /\d/ }).map((picture) => picture.getAttribute('aria-label'));

it('leads from picture to picture up to the last, and closes', () => {
  open({ imageUrls, imageIndex: 1 });
  expect(shown()).toEqual(['2 / 3']);
  // The repeated keys push against both ends: a turn beyond 3 / 3 or 1 / 3 is held there instead
  // of running round.
  for (const [key, picture] of [
    ['ArrowRight', '3 / 3'],
    ['ArrowRight', '3 / 3'],
    ['ArrowLeft', '2 / 3'],
    ['ArrowLeft', '1 / 3'],
    ['ArrowLeft', '1 / 3'],
  ] as const) {
    press(key);
    expect(shown()).toEqual([picture]);
  }
  press('Escape');
  expect(shown()).toEqual([]);
});

it('starts with the first picture, and bears having none', () => {
  open({ imageUrls });
  expect(shown()).toEqual(['1 / 3']);
  open({});
  // The first render is still mounted, so its button counts beside that of the screen without
  // pictures.
  expect(screen.getAllByRole('button', { name: 'Close' })).toHaveLength(2);
});
