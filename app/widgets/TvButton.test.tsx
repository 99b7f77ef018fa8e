/*
 * Draws keys in a browser-like page and checks their texts, font sizes and presses.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { TvButton } from './TvButton';

/**
 * The store holds nothing but an empty `property`, so no brand presets colour the keys.
 */
const draw = (props: ComponentProps<typeof TvButton>) =>
  render(
    <Provider store={createStore(() => ({ property: {} }))}>
      <TvButton {...props} />
    </Provider>,
  );
const sizeOf = (text: string) => getComputedStyle(screen.getByText(text)).fontSize;

it('writes its text on the disc, or under an icon', () => {
  draw({ width: 90, text: 'abc', textSub: 'xyz' });
  draw({ width: 90, text: 'one', iconSize: 50 });
  draw({ width: 50, icon: 'home', text: 'two', plusTextSize: 4 });
  draw({ width: 50, icon: 'home', text: 'Three', titleUpperCase: false });
  // The sizes follow the width: 90 / 3 = 30, 50 per cent of 90 = 45, 50 * 0.16 + 4 = 12 and 50 *
  // 0.16 = 8. The texts are looked up in capitals, except where `titleUpperCase` is off.
  expect(['ABC', 'ONE', 'TWO', 'Three'].map(sizeOf)).toEqual(['30px', '45px', '12px', '8px']);
  expect(screen.getByText('XYZ')).toBeTruthy();
});

it('answers every tap, also to a key that only shows an icon', () => {
  const onPress = vi.fn();
  draw({ width: 50, icon: 'home', 'aria-label': 'Home', animatedPressColor: 'red', onPress });
  const key = screen.getByRole('button', { name: 'Home' });
  fireEvent.click(key);
  // A second press straight after the first must count too, though the pulse has just begun.
  fireEvent.click(key);
  expect(onPress).toHaveBeenCalledTimes(2);
});
