/*
 * Lays a row's items out in a horizontal list that can also be dragged. The caller decides how an
 * item looks; ids serve as keys, so they must differ within one row.
 */
import type { ReactElement } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { isRTL } from '#/platform/direction';
import { dragToScroll } from '#/platform/touch/drag-to-scroll';
import { LongList } from '#/platform/touch/long-list';

/**
 * Items drawn at first in left-to-right layouts; right-to-left ones draw the whole row at once.
 */
const FIRST = 10;

interface StripProps extends Pick<ScrollViewProps, 'contentContainerStyle'> {
  items: GuestServiceNode[];
  renderItem: (row: { item: GuestServiceNode; index: number }) => ReactElement;
}

/** What a row holds, one beside the other. */
export const Strip = ({ items, ...list }: StripProps) => (
  <LongList
    ref={dragToScroll}
    horizontal
    data={items}
    keyExtractor={({ id }) => String(id)}
    initialNumToRender={isRTL() ? items.length : FIRST}
    showsHorizontalScrollIndicator={false}
    {...list}
  />
);
