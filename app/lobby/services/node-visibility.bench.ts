/*
 * Measures how long it takes to split a large menu and filter two levels of it, beside a bare walk
 * over the same tree as a yardstick.
 */
import { bench } from 'vitest';
import { type GuestServiceNode, separateNodes } from '#/core/service-tree';
import { stateWith } from '#/core/utils/test-state';
import { visibleChildren } from './node-visibility';

const everywhere = { _all: '1' } as const;

const node = (id: number, fields: Partial<GuestServiceNode> = {}): GuestServiceNode => ({
  id,
  tag: '',
  node_type: 'lobby_row',
  display_on: everywhere,
  visibilities: { visitor: '1' },
  room_types: everywhere,
  start_time: '2020-01-01T00:00:00Z',
  end_time: '2020-01-01T23:59:00Z',
  ...fields,
});

/**
 * Row 0 has id 1 and children 2 to 100, row 1 starts at 101: 50 rows of 100 ids without a
 * duplicate.
 */
const rows = Array.from({ length: 50 }, (_, row) =>
  node(row * 100 + 1, { children: Array.from({ length: 99 }, (__, child) => node(row * 100 + child + 2)) }),
);
const tree = [node(0, { children: rows })];
const visitor = stateWith({});

/**
 * Counts the node itself too, hence the 1 to start with.
 */
function countNodes({ children = [] }: GuestServiceNode): number {
  return children.reduce((sum, child) => sum + countNodes(child), 1);
}

describe('a menu of 5,000 nodes', () => {
  bench('split and filtered', () => {
    const { lobby } = separateNodes({ tree });
    for (const row of visibleChildren(lobby, {}, visitor)) visibleChildren(row, {}, visitor);
  });
  bench('one plain pass over it', () => {
    for (const root of tree) countNodes(root);
  });
});
