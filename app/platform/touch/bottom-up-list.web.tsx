import {
  type CSSProperties,
  startTransition,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { BottomUpListHandle, BottomUpListProps } from './bottom-up-list';
import { rowsAround, type Span } from './rows-around';

export type { BottomUpListHandle };

/** A browser holds a list that runs upwards at its end, whatever comes or goes above. */
const scroller: CSSProperties = {
  flex: 1,
  minHeight: 0,
  display: 'flex',
  flexDirection: 'column-reverse',
  overflowX: 'hidden',
  overflowY: 'auto',
  overscrollBehavior: 'contain',
};

const FOOT = 10;

/** Draws the rows around what is seen; the others are as much empty space. */
export function BottomUpList<Item>({ ref, items, keyOf, drawItem, onNearOldest, onAway }: BottomUpListProps<Item>) {
  const view = useRef<HTMLDivElement>(null);
  const rows = useRef<HTMLDivElement>(null);
  const [{ from, to }, setSpan] = useState<Span>({ from: 0, to: 20 });
  /** As high as each row was when it was last drawn. */
  const [heights] = useState(() => new Map<string, number>());
  const isMeasuring = useRef(false);
  /** The length for which the older ones were asked for. */
  const askedAt = useRef(0);

  const drawn = items.slice(from, to);
  const heightOf = (item: Item) => heights.get(keyOf(item)) ?? 60;
  const spaceOf = (hidden: readonly Item[]) => hidden.reduce((sum, item) => sum + heightOf(item), 0);

  const [sizes] = useState(
    () =>
      new ResizeObserver((changed) => {
        for (const { target, borderBoxSize } of changed) {
          // Taken away, it is as high as it was.
          if (!target.isConnected) sizes.unobserve(target);
          else heights.set(target.id, borderBoxSize[0]?.blockSize ?? 0);
        }
      }),
  );
  useLayoutEffect(() => {
    for (const row of rows.current?.children ?? []) sizes.observe(row);
  });
  useEffect(() => () => sizes.disconnect(), [sizes]);

  function look() {
    if (!view.current || isMeasuring.current) return;
    const { scrollHeight, clientHeight, scrollTop } = view.current;
    // The way up counts below nothing.
    const span = rowsAround(items.map(heightOf), -scrollTop, clientHeight);
    // There is time until they come into sight: no frame waits for them.
    if (clientHeight && (span.from !== from || span.to !== to)) startTransition(() => setSpan(span));
    onAway?.(-scrollTop > clientHeight);
    const left = scrollHeight - clientHeight + scrollTop;
    if (left >= clientHeight / 2) {
      askedAt.current = 0;
    } else if (askedAt.current !== items.length) {
      askedAt.current = items.length;
      onNearOldest?.();
    }
  }
  useEffect(look);

  useImperativeHandle(ref, () => ({
    showNewest: () => view.current?.scrollTo({ top: 0, behavior: 'smooth' }),
    showOldest() {
      // How far it is shows only once all have been there.
      isMeasuring.current = true;
      setSpan({ from, to: items.length });
      requestAnimationFrame(() =>
        requestAnimationFrame(() => {
          isMeasuring.current = false;
          view.current?.scrollTo({ top: -view.current.scrollHeight, behavior: 'smooth' });
        }),
      );
    },
  }));

  return (
    <div ref={view} style={scroller} onScroll={look}>
      <div>
        <div style={{ height: spaceOf(items.slice(to)) }} />
        <div ref={rows}>
          {drawn
            .map((item, index) => (
              <div key={keyOf(item)} id={keyOf(item)}>
                {drawItem(item, from + index)}
              </div>
            ))
            .reverse()}
        </div>
        <div style={{ height: FOOT + spaceOf(items.slice(0, from)) }} />
      </div>
    </div>
  );
}
