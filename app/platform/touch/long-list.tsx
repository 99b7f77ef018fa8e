import type { ReactElement, Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

export interface LongListHandle {
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
  getScrollableNode(): unknown;
}

/** A list whose items are as large as they like; a phone draws those around the screen. */
export const LongList = FlatList as unknown as <Item>(
  props: FlatListProps<Item> & { ref?: Ref<LongListHandle> },
) => ReactElement;
