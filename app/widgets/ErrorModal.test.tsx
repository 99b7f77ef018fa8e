/*
 * Opens the message card with a fake navigation and a fixed store, then presses its buttons to
 * check the callback and the closing.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { stateWith } from '#/core/utils/test-state';
import { ErrorModal, type MessageParams } from './ErrorModal';

/**
 * Returns the `goBack` mock, the one sign of closing that the tests can see.
 */
function open(params?: MessageParams) {
  const goBack = vi.fn();
  const navigation = { goBack } as unknown as ComponentProps<typeof ErrorModal>['navigation'];
  render(
    <Provider store={createStore(() => stateWith({}))}>
      <ErrorModal navigation={navigation} route={{ key: 'a', name: 'ErrorModal', params }} />
    </Provider>,
  );
  return goBack;
}

// Runs once for each place of the button, as both must share the same order of calls.
it.each([false, true])('calls back before it closes (button at the foot: %s)', (buttonOnBottom) => {
  const onPressFirstButton = vi.fn();
  const goBack = open({ title: 'Sent', buttonName: 'Done', buttonOnBottom, onPressFirstButton });
  fireEvent.click(screen.getByRole('button', { name: /done/i }));
  expect(onPressFirstButton).toHaveBeenCalledBefore(goBack);
  expect(goBack).toHaveBeenCalledOnce();
});

// The cross is there only because `closeButtonOnRight` is set.
it('closes at the cross without calling back', () => {
  const onPressFirstButton = vi.fn();
  const goBack = open({ closeButtonOnRight: true, onPressFirstButton });
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect([goBack.mock.calls.length, onPressFirstButton.mock.calls.length]).toEqual([1, 0]);
});

// With no name given, the button is found by its accessibility label.
it('opens without params', () => {
  const goBack = open();
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  expect(goBack).toHaveBeenCalledOnce();
});
