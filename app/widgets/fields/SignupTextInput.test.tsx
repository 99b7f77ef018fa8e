/*
 * Tests the input through the DOM, reading the label's place and size from the computed style.
 * `Field` holds the value as a form would, since the input only reports changes and shows what it
 * is given.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { SignupTextInput } from './SignupTextInput';

function Field({ value: first = '', ...props }: ComponentProps<typeof SignupTextInput>) {
  const [value, setValue] = useState(first);
  return <SignupTextInput placeholderText="EMAIL" {...props} value={value} onChangeText={setValue} />;
}

/**
 * The helper text is added to the input's name, so the pattern fixes only the beginning.
 */
const field = () => screen.getByRole('textbox', { name: /^EMAIL/ });
const label = () => getComputedStyle(screen.getByText(/^EMAIL/));

it('raises its label at the focus, and lowers it again when it is left empty', async () => {
  render(<Field />);
  // The label rests at the first number of each animated pair: 15 for its top and 15 for its size.
  expect([label().top, label().fontSize]).toEqual(['15px', '15px']);
  fireEvent.focus(field());
  // The label moves over 150 ms, so the end values have to be waited for.
  await waitFor(() => expect([label().top, label().fontSize]).toEqual(['-5px', '10px']));

  fireEvent.change(field(), { target: { value: 'a' } });
  fireEvent.blur(field());
  // With a text, blur starts no animation, so there is nothing to wait for.
  expect(label().top).toBe('-5px');

  fireEvent.focus(field());
  fireEvent.change(field(), { target: { value: '' } });
  fireEvent.blur(field());
  await waitFor(() => expect(label().top).toBe('15px'));
});

it('shows its note only while it has the focus or a text', () => {
  render(<Field helperText=" * Required" />);
  expect(screen.queryByText(/Required/)).toBeNull();
  fireEvent.focus(field());
  expect(screen.getByText(/Required/)).toBeTruthy();
});

it('hides a password until its eye is pressed', () => {
  render(<Field password enableEyeIcon value="secret" />);
  // A password input has no `textbox` role, so it is found by its label.
  const input = screen.getByLabelText<HTMLInputElement>('EMAIL');
  const types = [input.type];
  // The button is named after what its next press does, so its name changes with each press.
  for (const name of ['Show password', 'Hide password']) {
    fireEvent.click(screen.getByRole('button', { name }));
    types.push(input.type);
  }
  expect(types).toEqual(['password', 'text', 'password']);
});

it('has no button without a text for it', () => {
  // `showButtonRight` alone reserves the space; a button without words would have no name for a
  // screen reader.
  const { rerender } = render(<SignupTextInput showButtonRight />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<SignupTextInput showButtonRight textButtonRight="Verify" />);
  expect(screen.getByRole('button', { name: 'Verify' })).toBeTruthy();
});
