/*
 * Renders the whole bar against a fixed state and checks it from outside: which buttons it offers
 * and in what order, which title wins, and when the way back is run.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { stateWith } from '#/core/utils/test-state';
import { TopBar } from './TopBar';

/**
 * Gives the buttons' spoken names in document order, so the table below checks order as well as
 * presence.
 */
function draw(props: ComponentProps<typeof TopBar>) {
  render(<TopBar {...props} />, {
    // The reducer returns the same state for whatever is dispatched.
    wrapper: ({ children }) => <Provider store={createStore(() => stateWith({}))}>{children}</Provider>,
  });
  return screen.queryAllByRole('button').map((button) => button.getAttribute('aria-label'));
}

it.each<[ComponentProps<typeof TopBar>, string[]]>([
  [{ backTo: 'Folio' }, ['Back']],
  [{ backTo: 'Folio', icons: ['left-menu', 'search-hotel'] }, ['Menu', 'Search Hotels']],
  [{ removeLeftIcon: true, icons: ['left-menu', 'close-button'] }, ['Close']],
])('%j has the buttons %j', (props, names) => {
  expect(draw(props)).toEqual(names);
});

it('shows the left title in place of the other', () => {
  draw({ title: 'Middle', leftTitle: 'CANCEL' });
  expect(screen.getByRole('heading').textContent).toBe('CANCEL');
});

it('goes back, unless the button is disabled', () => {
  const checkFunctionBeforeBack = vi.fn();
  draw({ checkFunctionBeforeBack });
  // The first bar is still in the document, so the loop below finds two Back buttons, the enabled
  // one first.
  draw({ checkFunctionBeforeBack, disableLeft: true });
  for (const button of screen.getAllByRole('button', { name: 'Back' })) fireEvent.click(button);
  expect(checkFunctionBeforeBack).toHaveBeenCalledOnce();
});
