/*
 * Pulls a drawn list with made-up touches and presses the disc's button, to check when a refresh
 * is asked for. Each test draws its own list through one helper, which hands back the list, the
 * spy for onRefresh and a function that plays a whole touch from start to end.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { ScrollView, Text } from 'react-native';
import { RefreshControl } from './pull-to-refresh';

function drawList(refreshing = false) {
  const onRefresh = vi.fn();
  render(
    <ScrollView testID="list" refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}>
      <Text>Room 101</Text>
    </ScrollView>,
  );
  const list = screen.getByTestId('list');
  const pull = (distance: number) => {
    const touches = (clientY: number) => [{ identifier: 0, target: list, clientX: 0, clientY }];
    const from = touches(100);
    const to = touches(100 + distance);
    fireEvent.touchStart(list, { touches: from, changedTouches: from });
    fireEvent.touchMove(list, { touches: to, changedTouches: to });
    // The lifted finger is no longer among the touches, so the release goes by the distance of the
    // last move.
    fireEvent.touchEnd(list, { touches: [], changedTouches: to });
  };
  return { list, onRefresh, pull };
}

it('refreshes when the list is pulled far enough from its top', () => {
  const { list, onRefresh, pull } = drawList();
  // Half of 60 is 30, short of the 56 that refreshes. The 200 below would be enough, but not from
  // a list scrolled down by 20.
  pull(60);
  list.scrollTop = 20;
  pull(200);
  expect(onRefresh).not.toHaveBeenCalled();
  list.scrollTop = 0;
  pull(200);
  expect(onRefresh).toHaveBeenCalledOnce();
});

it('has a button for the keyboard and the mouse', () => {
  const { onRefresh } = drawList();
  fireEvent.click(screen.getByRole('button', { name: 'Refresh' }));
  expect(onRefresh).toHaveBeenCalledOnce();
});

it('does nothing more while it is busy', () => {
  const { onRefresh, pull } = drawList(true);
  pull(200);
  fireEvent.click(screen.getByRole('button', { name: 'Refresh' }));
  expect(onRefresh).not.toHaveBeenCalled();
});
