import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { stateWith } from '#/core/utils/test-state';
import { AppPicker, type AppPickerParams } from './AppPicker';

/**
 * Given from the start, because the provider otherwise holds its children back until it has been
 * measured.
 */
const screenMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const choice = { selection_type: 'dropdowns', title: 'Pillow', values: [{ name: 'Feather' }, { name: 'Foam' }] };

function open(params: AppPickerParams) {
  const goBack = vi.fn();
  // The picker calls nothing but goBack on it, hence the cast.
  const navigation = { goBack } as unknown as ComponentProps<typeof AppPicker>['navigation'];
  render(
    <Provider store={createStore(() => stateWith({}))}>
      <SafeAreaProvider initialMetrics={screenMetrics}>
        <AppPicker navigation={navigation} route={{ key: 'a', name: 'AppPicker', params }} />
      </SafeAreaProvider>
    </Provider>,
  );
  return goBack;
}

it.each(['view', 'modal'])('answers what its wheel was turned to, then closes (%s)', async (viewType) => {
  const onPress = vi.fn();
  const goBack = open({ pickerData: choice, pickerIndex: 3, onPress, viewType });
  const wheel = screen.getByRole('spinbutton');
  expect(wheel.getAttribute('aria-valuetext')).toBe('Feather');
  fireEvent.keyDown(wheel, { key: 'ArrowDown' });
  await waitFor(() => expect(wheel.getAttribute('aria-valuetext')).toBe('Foam'));
  fireEvent.click(screen.getByRole('button', { name: 'SELECT' }));
  // The index returns just as it was handed in; it has no influence on the wheel.
  expect(onPress).toHaveBeenCalledExactlyOnceWith('Foam', 3);
  // The opener must have its answer before the picker goes away.
  expect(onPress).toHaveBeenCalledBefore(goBack);
});

it('answers what a wheel shows that is still turning', async () => {
  const onPress = vi.fn();
  open({ pickerData: { selection_type: 'pick_number', min: 1, max: 60 }, onPress });
  const wheel = screen.getByRole('spinbutton');
  const list = wheel.querySelector<HTMLElement>('[data-rwp-highlight-list]');
  fireEvent.keyDown(wheel, { key: 'End' });
  // A minus and three digits show that the list has moved a good way, though it needn't have
  // arrived at the end yet.
  await waitFor(() => expect(list?.style.transform).toMatch(/-\d{3}/));
  const select = screen.getByRole('button', { name: 'SELECT' });
  fireEvent.mouseDown(select);
  // Read between the press and the click, for the answer must be what the wheel showed at that
  // moment.
  const shown = wheel.getAttribute('aria-valuetext');
  fireEvent.click(select);
  // The answer is text even for a number, and undefined follows because no index was handed in.
  expect(onPress.mock.calls).toEqual([[shown, undefined]]);
  // Without this, a wheel that still stood at its first number would pass too.
  expect(Number(shown)).toBeGreaterThan(1);
});

it('closes above the sheet without an answer', () => {
  const onPress = vi.fn();
  const goBack = open({ pickerData: choice, onPress });
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect([goBack.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
});
