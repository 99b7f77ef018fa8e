/** So far a press is a press, not the beginning of a drag. */
const SLACK = 5;

export function dragToScroll(list: { getScrollableNode(): unknown } | null) {
  if (!list) return undefined;
  const node = list.getScrollableNode() as HTMLElement;
  let start: { x: number; scrolled: number } | undefined;
  let hasMoved = false;
  const end = new AbortController();
  const { signal } = end;

  node.addEventListener(
    'pointerdown',
    ({ pointerType, clientX }) => {
      if (pointerType === 'mouse') start = { x: clientX, scrolled: node.scrollLeft };
      hasMoved = false;
    },
    { signal },
  );
  window.addEventListener(
    'pointermove',
    ({ clientX }) => {
      if (!start) return;
      hasMoved ||= Math.abs(clientX - start.x) > SLACK;
      if (hasMoved) node.scrollLeft = start.scrolled + start.x - clientX;
    },
    { signal },
  );
  window.addEventListener(
    'pointerup',
    () => {
      start = undefined;
    },
    { signal },
  );
  // What lies under the mouse at the end of a drag wasn't pressed.
  node.addEventListener('click', (event) => hasMoved && event.stopPropagation(), { signal, capture: true });
  node.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  return () => end.abort();
}
