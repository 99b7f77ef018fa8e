/*
 * Draws a list in full inside a ScrollView, taking the props of a FlatList that it knows and
 * handing the others on to the ScrollView. The cost grows with the number of items, as none is
 * left out.
 */
import { Fragment, type Key, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import type { LongListHandle } from './long-list';

export type { LongListHandle };

interface Props<Item> extends Omit<ScrollViewProps, 'children'> {
  ref?: Ref<LongListHandle>;
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => Key;
  renderItem: (row: { item: Item; index: number }) => ReactNode;
  ListHeaderComponent?: ReactNode;
  ItemSeparatorComponent?: () => ReactNode;
  /**
   * Taken out of the props and dropped, since every row is drawn from the start.
   */
  initialNumToRender?: number;
}

/** A browser draws everything at once: to measure rows and fill them in while they scroll by costs it more frames. */
export function LongList<Item>({
  ref,
  data,
  keyExtractor,
  renderItem,
  ListHeaderComponent,
  ItemSeparatorComponent,
  initialNumToRender: _,
  ...scroller
}: Props<Item>) {
  const view = useRef<ScrollView>(null);
  // Holders of the ref get these two functions, not the ScrollView itself. The offset counts from
  // the top of the content, header included.
  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ offset, animated }) => view.current?.scrollTo({ y: offset, animated }),
    getScrollableNode: () => view.current?.getScrollableNode(),
  }));
  return (
    <ScrollView ref={view} {...scroller}>
      {ListHeaderComponent}
      {data.map((item, index) => (
        <Fragment key={keyExtractor(item, index)}>
          {index > 0 && ItemSeparatorComponent && <ItemSeparatorComponent />}
          {renderItem({ item, index })}
        </Fragment>
      ))}
    </ScrollView>
  );
}
