/*
 * Checks the rules by which the lobby's pages choose and part their items: the sorting of a
 * catalogue into sections, the filtering of a category's children, and the lines between
 * two-column tiles. The cases need no rendering, as they call plain functions with small made-up
 * nodes.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import { hasLineBelow } from './CategoryList2';
import { catalogSections } from './catalog-sections';
import { categoryItems } from './use-category';

/**
 * Visible by default; a test hides a node by passing an empty display_on.
 */
const node = (id: number | string, fields: Partial<GuestServiceNode> = {}): GuestServiceNode => ({
  id,
  tag: '',
  node_type: 'full_page',
  display_on: { _all: '1' },
  ...fields,
});

it('sorts a catalogue by the tags of its sections, and leaves out empty ones', () => {
  const children = [node(1, { tag: 'soup' }), node(2, { tag: 'cake', display_on: {} }), node(3, { tag: 'soup' })];
  // Section 0 matches no child and 2 is null, so both drop out, while 1 and 3 keep their ids. Rows
  // follow the order of the tags, which puts cake before soup, and a tag named twice lists its
  // children twice. Child 2 appears although its display_on is empty.
  const sections = {
    0: { section_title: 'Late', node_tags: ['snack'] },
    1: { section_title: 'Warm', node_tags: ['cake', '', 'soup'] },
    2: null,
    3: { node_tags: ['soup', 'soup'] },
  };
  const found = catalogSections(node(9, { children, data: { sections } }));
  expect(found.map(({ id, title, data }) => [id, title, data.map((child) => child.id)])).toEqual([
    ['1', 'Warm', [2, 1, 3]],
    ['3', '', [1, 3, 1, 3]],
  ]);
  expect(catalogSections(node(9))).toEqual([]);
});

it('leaves out the node that a list is named after, and what is hidden', () => {
  const state = stateWith({});
  // categoryItems is called without a state, so the store is mocked for this test and cleared
  // again at its end.
  setMockStore({ getState: () => state } as never);
  const children = [node(1), node(2), node(3, { display_on: {} })];
  const ids = (id: number | string) => categoryItems(node(id, { children })).map((item) => item.id);
  expect(ids(12)).toEqual([1, 2]);
  // The id list-1 names child 1, which is left out. The plain id 12 above names neither 1 nor 2,
  // although it contains both digits.
  expect(ids('list-1')).toEqual([2]);
  setMockStore(undefined);
});

// With five tiles the fourth keeps its line, because the fifth stands alone in a row below. With
// four, the third and fourth form the last row and have none.
it.each([
  [5, [true, true, true, true, false]],
  [4, [true, true, false, false]],
  [1, [false]],
])('draws no line below the last row of %i tiles', (count, lines) => {
  expect(lines.map((_, index) => hasLineBelow(index, count))).toEqual(lines);
});
