/** For a view around a box to tick: a browser presses only buttons by the space bar. */
export const bySpaceKey = (onPress: () => void) => ({
  onKeyDown(event: { key: string; preventDefault(): void }) {
    if (event.key !== ' ') return;
    event.preventDefault();
    onPress();
  },
});
