/*
 * Checks that arrow keys reach the days that can be chosen, and that focus follows, when the
 * calendar opens on a closed day.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { stateWith } from '#/core/utils/test-state';
import { MonthCalendar } from './MonthCalendar';

it('leads the keyboard from a month’s closed days to the first open one', () => {
  const day = (date: string) => dayjs().add(1, 'month').date(Number(date));
  const onChoose = vi.fn();
  render(
    <Provider store={createStore(() => stateWith({}))}>
      <MonthCalendar first={day('20')} last={day('25')} marked={[]} start={day('1')} onChoose={onChoose} />
    </Provider>,
  );
  // The day in the tab order; the digits rule out the month arrows. It is looked up anew for each
  // press because the tab stop moves.
  const here = () =>
    screen.getAllByRole('button').find((button) => button.tabIndex === 0 && /^\d+$/.test(button.textContent ?? ''));
  const press = (key: string) => fireEvent.keyDown(here() as HTMLElement, { key });
  // One day on from 1 is 2, still closed, so focus goes to 20.
  press('ArrowRight');
  expect(document.activeElement?.textContent).toBe('20');
  // 20 and 7 make 27, past the last open day, so it stops at 25.
  press('ArrowDown');
  expect(document.activeElement?.textContent).toBe('25');
});
