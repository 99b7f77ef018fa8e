/*
 * Checks when demo mode applies and what the sample folio adds up to, on states built by stateWith
 * and passed in as arguments. Both demo checks run on one state per table row: the hotel's needs
 * just the enable flag, the room's also a match in the preset's list, where 101 and '101' count as
 * equal.
 */
import { demoMode, demoModeIgnoreRoomNumber, generateDemoFolio } from './demo-mode';
import { stateWith } from './test-state';

const inRoom = (number: string | undefined, demo?: object) =>
  stateWith({
    property: { presets: { app_feature_enable_demo_mode: demo } },
    pairingRoom: { info: number ? { room: { number } } : null },
  });

test.each([
  ['101', { enable: true, rooms: [{ number: '101' }] }, true, true],
  ['101', { enable: true, rooms: [{}, { number: 101 }] }, true, true],
  ['102', { enable: true, rooms: [{ number: '101' }] }, false, true],
  [undefined, { enable: true, rooms: [{}] }, false, true],
  ['101', { enable: true, rooms: [] }, false, true],
  ['101', { enable: false, rooms: [{ number: '101' }] }, false, false],
  ['101', undefined, false, false],
])('room %s with %o: demo room %s, demo hotel %s', (room, demo, isDemoRoom, isDemoHotel) => {
  const state = inRoom(room, demo);
  expect([demoMode(state), demoModeIgnoreRoomNumber(state)]).toEqual([isDemoRoom, isDemoHotel]);
});

test('a sample bill adds up what the hotel lists', () => {
  // Each item's title carries the present time, so the clock is frozen: 15:04:05 local time shows
  // up as 3:04:05.
  vi.useFakeTimers({ now: new Date(2027, 2, 5, 15, 4, 5) });
  const items = [
    { title: 'Minibar', amount: '12.5' },
    { title: 'Spa', amount: 30 },
  ];
  const folio = generateDemoFolio(
    stateWith({
      property: { presets: { pmsconfig_folio_demo_item: items } },
      account: { info: { id: 1, title: 'Ms', first_name: 'Elena', last_name: 'Marchetti' } },
    }),
  );
  expect(folio).toMatchObject({ total: '42.50', total_display: 'USD 42.50', guest_name: 'Ms Elena Marchetti' });
  expect(folio.items).toMatchObject([
    { id: 0, title: 'Minibar [3:04:05]', amount: '12.5', amount_display: 'USD 12.5' },
    { id: 1, title: 'Spa [3:04:05]', amount: 30, amount_display: 'USD 30' },
  ]);
  // The day and hour in UTC depend on the machine's zone, so the pattern leaves them open; minutes
  // and seconds stay fixed for whole-hour offsets.
  expect(folio.items[0]?.date_utc).toMatch(/^2027-03-0\dT\d\d:04:05Z$/);

  const empty = generateDemoFolio(stateWith({ property: { presets: { pmsconfig_folio_unit: 'EUR' } } }));
  expect(empty).toMatchObject({ items: [], total_display: 'EUR 0.00', guest_name: '' });
  vi.useRealTimers();
});
