/*
 * Presses two hotels under fake timers: only the last one is answered, once, 2000 ms after it was
 * pressed.
 */
import { act, renderHook } from '@testing-library/react';
import { useLastPress } from './screen-hooks';

afterEach(() => vi.useRealTimers());

it('what was pressed last stays lit until it is answered', () => {
  vi.useFakeTimers();
  const answer = vi.fn();
  const { result } = renderHook(() => useLastPress(2000, answer));
  for (const hotel of ['Harbour', 'Davos']) act(() => result.current.press(hotel));
  // One millisecond short of the pause: Davos is still lit and unanswered.
  act(() => void vi.advanceTimersByTime(1999));
  expect([result.current.pressed, answer.mock.calls]).toEqual(['Davos', []]);
  act(() => void vi.advanceTimersByTime(1));
  expect([result.current.pressed, answer.mock.calls]).toEqual([undefined, [['Davos']]]);
});
