/*
 * Runs the viewer in a navigator with the app's store and mocked picture saving. It saves three
 * times: without permission, with a failing save and with success.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { openApp } from '#/core/testing';
import { AlertHost } from '#/platform/touch/alert';
import { ChatImageViewer } from './ChatImageViewer';

/**
 * vi.mock is lifted above the imports, so what it hands out must be hoisted too. By default
 * permission is given and saving works.
 */
const kit = vi.hoisted(() => ({
  maySavePictures: vi.fn(async () => true),
  savePicture: vi.fn(async (_address: string) => {}),
}));
vi.mock('#/platform/pictures/save-picture', () => kit);

const app = openApp();
afterAll(app.close);

const Stack = createStackNavigator();
const imageUrls = ['lift', 'lamp', 'pool'].map((name) => ({ url: `https://solvera.example/${name}.jpg` }));

const save = () => fireEvent.click(screen.getByRole('button', { name: 'Download' }));
/**
 * Waits for the alert and closes it, so the next step starts without one.
 */
async function answer(text: string | RegExp) {
  await screen.findByText(text);
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
}

it('opens the newest picture, and keeps the one that is shown', async () => {
  render(
    <Provider store={app.store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="ChatImageViewer" component={ChatImageViewer as never} initialParams={{ imageUrls }} />
        </Stack.Navigator>
      </NavigationContainer>
      <AlertHost />
    </Provider>,
  );
  // Holds for one call; later ones get the default true again.
  kit.maySavePictures.mockResolvedValueOnce(false);
  save();
  await answer('Grant Me Permission to save Image');
  expect(kit.savePicture).not.toHaveBeenCalled();

  kit.savePicture.mockRejectedValueOnce(new Error('No room left'));
  save();
  await answer('Failed to save Image: No room left');
  fireEvent.keyDown(document.body, { key: 'ArrowLeft' });
  save();
  await answer('Image Saved Successfully');
  // The refused attempt isn't among the calls. Index 2 is the picture shown at first, index 1 the
  // one after the arrow key.
  expect(kit.savePicture.mock.calls).toEqual([[imageUrls[2]?.url], [imageUrls[1]?.url]]);
});
