/*
 * Checks how markers become places on the map, and how the map is moved to them and held in view.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { centredOn, keptInView, placesOf } from './map-places';

/**
 * The given fields come last, so they replace the defaults.
 */
const node = (fields: Partial<GuestServiceNode>): GuestServiceNode => ({
  id: 1,
  tag: '',
  node_type: 'list',
  ...fields,
});
const lobby = node({ children: [node({ id: 7, title: 'Pool' }), node({ id: 8, tag: 'bar', title: 'Bar' })] });
const picture = { width: 400, height: 280 };

it('finds the page behind each pin by its id, else by its tag', () => {
  // The first pin names both pages, and the id wins: 600 / 1200 is 0.5. The second has an unknown
  // id and falls back to its tag. The third has no readable position and no page, which gives
  // zeros and an empty record.
  const actions = [
    { marker_x_axis: '600', marker_y_axis: 0, data: { node_id: 7, node_tag: 'bar' } },
    { marker_x_axis: 1200, marker_y_axis: '840', data: { node_id: 99, node_tag: 'bar' } },
    { marker_x_axis: 'here', data: { node_tag: 'none' } },
  ];
  const map = node({ interactive_map_image: { dimension: { width: 1200, height: 840 } }, data: { actions } });
  expect(placesOf(map, lobby)).toEqual([
    { x: 0.5, y: 0, node: expect.objectContaining({ title: 'Pool' }) },
    { x: 1, y: 1, node: expect.objectContaining({ title: 'Bar' }) },
    { x: 0, y: 0, node: {} },
  ]);
});

it('takes a map without a picture for the app’s own', () => {
  // These are the measures of the usual picture, so both shares come to 1.
  const map = node({ data: { actions: [{ marker_x_axis: 1273, marker_y_axis: 900 }] } });
  expect(placesOf(map)).toEqual([{ x: 1, y: 1, node: {} }]);
  expect(placesOf(undefined)).toEqual([]);
});

it.each([1, 3])('brings a place into the middle, above the cards, at zoom %i', (scale) => {
  // The place lies 0.25 * 400 = 100 right of the middle, so x is -100. At zoom 3, y is -20, which
  // shows as -60.
  const { x, y } = centredOn({ x: 0.75, y: 0.5 }, { scale, x: 0, y: 0 }, picture, 60);
  // The picture is moved before it is enlarged.
  expect([(x + 0.25 * picture.width) * scale, y * scale]).toEqual([0, -60]);
});

it('never loses the map', () => {
  // Half of 400 and half of 280 are the furthest moves at either side.
  expect(keptInView({ scale: 1, x: 999, y: -999 }, picture)).toEqual({ scale: 1, x: 200, y: -140 });
});
