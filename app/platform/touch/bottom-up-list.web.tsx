import { type CSSProperties, Fragment, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { BottomUpListHandle, BottomUpListProps } from './bottom-up-list';

export type { BottomUpListHandle };

/** Rows that are drawn at first, and each time that the last drawn ones come near. */
const STEP = 30;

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

const content: CSSProperties = { paddingBottom: 10 };

export function BottomUpList<Item>({ ref, items, keyOf, drawItem, onNearOldest }: BottomUpListProps<Item>) {
  const view = useRef<HTMLDivElement>(null);
  const [drawn, setDrawn] = useState(STEP);
  /** The length for which the older ones were asked for. */
  const askedAt = useRef(0);

  useImperativeHandle(ref, () => ({
    showNewest: () => view.current?.scrollTo({ top: 0, behavior: 'smooth' }),
    showOldest() {
      setDrawn(items.length);
      requestAnimationFrame(() => view.current?.scrollTo({ top: -view.current.scrollHeight, behavior: 'smooth' }));
    },
  }));

  function look() {
    if (!view.current) return;
    const { scrollHeight, clientHeight, scrollTop } = view.current;
    // The way up counts below nothing.
    const left = scrollHeight - clientHeight + scrollTop;
    if (drawn < items.length) {
      if (left < 3 * clientHeight) setDrawn(drawn + STEP);
    } else if (left >= clientHeight / 2) {
      askedAt.current = 0;
    } else if (askedAt.current !== items.length) {
      askedAt.current = items.length;
      onNearOldest?.();
    }
  }
  useEffect(look);

  return (
    <div ref={view} style={scroller} onScroll={look}>
      <div style={content}>
        {items
          .slice(0, drawn)
          .map((item, index) => <Fragment key={keyOf(item)}>{drawItem(item, index)}</Fragment>)
          .reverse()}
      </div>
    </div>
  );
}
