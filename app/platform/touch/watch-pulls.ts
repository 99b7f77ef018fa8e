/** How far the disc has come down when letting go refreshes. */
export const REST = 56;

const SHOWN_AFTER_WHEEL = 2500;

/** Tells how far a list is pulled down beyond its top, and where it is let go. */
export function watchPulls(list: Element, onPull: (distance: number) => void, onRelease: (distance: number) => void) {
  let start: Touch | undefined;
  let pulled = 0;
  let hiding: ReturnType<typeof setTimeout> | undefined;

  const begin = ({ touches }: TouchEvent) => {
    // One finger that lands while the list is at its top starts a pull. Otherwise start is empty,
    // and moves and the end are passed over.
    start = list.scrollTop <= 0 && touches.length === 1 ? touches[0] : undefined;
  };
  const move = ({ touches: [touch] }: TouchEvent) => {
    if (!start || !touch) return;
    const down = touch.clientY - start.clientY;
    const isPull = down > Math.abs(touch.clientX - start.clientX);
    // The disc goes half the finger's way and stops at 84: 60 down gives 30, 200 down gives 84.
    // Moves that go up or mostly sideways give 0.
    pulled = isPull ? Math.min(down / 2, REST * 1.5) : 0;
    onPull(pulled);
  };
  const end = () => {
    if (start) onRelease(pulled);
    start = undefined;
    pulled = 0;
  };
  const cancel = () => {
    // Zeroed first, so that an interrupted touch is released at 0, below REST, and doesn't
    // refresh.
    pulled = 0;
    end();
  };
  const turn = ({ deltaY }: WheelEvent) => {
    if (deltaY >= 0 || list.scrollTop > 0) return;
    onPull(REST);
    // Each further turn restarts the wait.
    clearTimeout(hiding);
    hiding = setTimeout(() => onPull(0), SHOWN_AFTER_WHEEL);
  };

  const listening = new AbortController();
  // One abort of this signal takes off all the listeners together.
  const options = { passive: true, signal: listening.signal };
  const listen = list.addEventListener.bind(list) as HTMLElement['addEventListener'];
  listen('touchstart', begin, options);
  listen('touchmove', move, options);
  listen('touchend', end, options);
  listen('touchcancel', cancel, options);
  listen('wheel', turn, options);
  return () => {
    clearTimeout(hiding);
    listening.abort();
  };
}
