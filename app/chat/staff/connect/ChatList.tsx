import { type ReactElement, useRef } from 'react';
import { FlatList, type LayoutChangeEvent } from 'react-native';
import type { Id } from '#/core/records';
import { isBrowser } from '#/platform/device/device';
import { RefreshControl } from '#/platform/touch/pull-to-refresh';
import { AppText } from '#/widgets/AppText';
import { styles } from './ChatList.styles';

interface Props<Item> {
  items: Item[];
  isFetching?: boolean;
  /** Shown as it is where there is nothing else. */
  emptyText: string;
  tint: string;
  renderItem: (item: Item) => ReactElement;
  onRefresh: () => void;
  /** Somebody wants to see more than there is. */
  onEnd?: () => void;
}

/** Once for each fling that reaches the end; a list that nobody can fling, being too short, asks by itself. */
function useEnd(onEnd?: () => void) {
  const isFlung = useRef(false);
  const space = useRef(0);
  const fling = () => {
    isFlung.current = true;
  };
  return {
    onMomentumScrollBegin: fling,
    // A browser tells of no flings.
    onScroll: isBrowser ? fling : undefined,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      space.current = nativeEvent.layout.height;
    },
    onContentSizeChange(_: number, height: number) {
      if (height < space.current) onEnd?.();
    },
    onEndReachedThreshold: 0.01,
    onEndReached() {
      if (isFlung.current) onEnd?.();
      isFlung.current = false;
    },
  };
}

/** Rooms or people, page by page. */
export function ChatList<Item extends { id: Id }>({
  items,
  isFetching,
  emptyText,
  tint,
  renderItem,
  onRefresh,
  onEnd,
}: Props<Item>) {
  const end = useEnd(onEnd);
  return (
    <FlatList
      {...end}
      style={styles.list}
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderItem(item)}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={items.length ? styles.content : styles.nothing}
      refreshControl={<RefreshControl refreshing={false} tintColor={tint} onRefresh={onRefresh} />}
      ListEmptyComponent={
        isFetching ? null : (
          <AppText noTranslate preset="LIST_TITLE_MESSAGE" style={styles.empty}>
            {emptyText}
          </AppText>
        )
      }
    />
  );
}
