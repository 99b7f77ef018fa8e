/*
 * Checks two pure functions on short literal lists: the mile text made from a kilometre text, and
 * the hotels whose surroundings hold the device.
 */
import { toListed, withinRadius } from './find-properties';

// 161 / 1.609344 is 100.04, which rounds to 100; an empty distance counts as 0.
it.each([
  ['1.2 km', '0.7 miles'],
  ['161km', '100 miles'],
  ['', '0 miles'],
])('%s are %s', (distance_km, distance_mi) => {
  expect(toListed([{ id: 1, hotel_name: 'Solvera Bay', distance_km }], true)[0]?.distance_mi).toBe(distance_mi);
});

it('finds a hotel near up to the last metre of its surroundings', () => {
  const hotels = [
    { id: 1, hotel_name: 'At the edge', distance_km: '1.5 km', radius: 1500 },
    { id: 2, hotel_name: 'A metre beyond', distance_km: '1.501 km', radius: '1500' },
    { id: 3, hotel_name: '', distance_km: '0 km', radius: 1500 },
    { id: 4, hotel_name: 'Anywhere', distance_km: '0 km' },
  ];
  // Without a radius the comparison is with NaN and fails.
  expect(withinRadius(hotels).map(({ id }) => id)).toEqual([1]);
});
