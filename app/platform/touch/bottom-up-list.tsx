import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList } from 'react-native';

export interface BottomUpListHandle {
  showNewest(): void;
  showOldest(): void;
}

export interface BottomUpListProps<Item> {
  ref?: Ref<BottomUpListHandle>;
  /** The newest first; it stands at the bottom. */
  items: readonly Item[];
  keyOf: (item: Item) => string;
  drawItem: (item: Item, index: number) => ReactElement;
  /** Half a screen before the oldest item comes into view. */
  onNearOldest?: () => void;
  /** Hears whether the newest item is more than a screen away, at least whenever that changes. */
  onAway?: (isAway: boolean) => void;
}

/** Keeps what is being read in its place when something new comes; at the end it shows what has come. */
const KEPT = { minIndexForVisible: 0, autoscrollToTopThreshold: 100 };

/** Upside down: its top is the end. */
const content = { paddingTop: 10 };

/** A list that opens at its end, however long it is, and grows at both ends. */
export function BottomUpList<Item>({ ref, items, keyOf, drawItem, onNearOldest, onAway }: BottomUpListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  useImperativeHandle(ref, () => ({
    showNewest: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    showOldest: () => list.current?.scrollToEnd({ animated: true }),
  }));
  return (
    <FlatList
      ref={list}
      inverted
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => drawItem(item, index)}
      onEndReachedThreshold={0.5}
      onEndReached={onNearOldest}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) =>
        onAway?.(contentOffset.y > layoutMeasurement.height)
      }
      scrollEventThrottle={100}
      maintainVisibleContentPosition={KEPT}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      initialNumToRender={15}
      contentContainerStyle={content}
    />
  );
}
