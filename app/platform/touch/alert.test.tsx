/*
 * Checks the alerts through the drawn page: their order, their answers and the ways to dismiss
 * them. The queue belongs to the module and outlasts a test, so each test ends with it empty.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { AlertHost, showAlert } from './alert';

const dialogs = () =>
  screen.queryAllByRole('alertdialog').map((dialog) => dialog.querySelector('h1, h2, [role=heading]')?.textContent);
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const show = (...alert: Parameters<typeof showAlert>) => act(() => showAlert(...alert));

it('shows one alert after the other and tells the answer', () => {
  render(<AlertHost />);
  // Asks for another alert while answering the first; it has to line up behind "Second", which was
  // already waiting.
  const onPress = vi.fn(() => showAlert('Third'));
  show('First', 'Leave?', [
    { text: 'Stay', style: 'cancel' },
    { text: 'Leave', onPress },
  ]);
  show('Second');
  expect(dialogs()).toEqual(['First']);
  press('Leave');
  expect(onPress).toHaveBeenCalledOnce();
  expect(dialogs()).toEqual(['Second']);
  press('OK');
  expect(dialogs()).toEqual(['Third']);
  press('OK');
  expect(dialogs()).toEqual([]);
});

it.each([
  ['Escape', (dialog: Element) => fireEvent(dialog, new Event('cancel', { cancelable: true }))],
  ['a tap beside the card', (dialog: Element) => fireEvent.click(dialog)],
])('%s closes it only where that is allowed', (_way, leave) => {
  render(<AlertHost />);
  show('Firm');
  leave(screen.getByRole('alertdialog'));
  expect(dialogs()).toEqual(['Firm']);
  press('OK');
  // Without buttons there is no other way out, so an empty page proves that the dismissal worked.
  show('Loose', '', [], { cancelable: true });
  leave(screen.getByRole('alertdialog'));
  expect(dialogs()).toEqual([]);
});
