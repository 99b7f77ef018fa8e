/*
 * Checks that an area which has just become active swallows repeated clicks until a first click
 * arrives.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Pressable } from 'react-native';
import { FocusArea } from './FocusArea';

it('takes no second half of a double click that closed what lay over it', () => {
  const onPress = vi.fn();
  const area = (isActive: boolean) => (
    <FocusArea isActive={isActive}>
      <Pressable role="button" onPress={onPress} />
    </FocusArea>
  );
  const { rerender } = render(area(false));
  rerender(area(true));
  // The browser counts successive clicks in detail: 2 is the second half of a double click.
  const click = (detail: number) => fireEvent.click(screen.getByRole('button'), { detail });
  click(2);
  expect(onPress).not.toHaveBeenCalled();
  // A first click lifts the guard, so the second one after it counts too.
  click(1);
  click(2);
  expect(onPress).toHaveBeenCalledTimes(2);
});
