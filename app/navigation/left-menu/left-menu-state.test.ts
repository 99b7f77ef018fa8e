/*
 * Checks which level each field of the left menu state comes from: the hotel for somebody paired
 * to a room, otherwise the level that `switchLevelData` picks, here the brand. One shared state
 * holds both with different titles, menus and lobby graphics, so a value taken from the wrong
 * level shows. Each case lays its own account, pairing or device over that state.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { stateWith } from '#/core/utils/test-state';
import { leftMenuState } from './left-menu-state';

type Changes = Parameters<typeof stateWith>[0];

const node = (more: object) => ({ id: 1, tag: 'lobby', node_type: 'lobby', ...more }) as GuestServiceNode;
const hotelMenu = { id: 2, children: [node({ id: 3 })] };
const brandMenu = { id: 4, children: [node({ id: 5 })] };

const hotels = {
  property: {
    info: { id: 12, name: 'Solvera Harbour' },
    presets: { app_home_room_text: [{ language: 'en', room_text: 'Suite' }] },
    guestServices: { lobby: node({ picture: { url: 'harbour.jpg' } }), leftMenu: hotelMenu },
  },
  brand: {
    info: { id: 6, name: 'Solvera Hotels' },
    guestServices: { lobby: node({ icon_type: 'Font', font_icon: 'sun-o' }), leftMenu: brandMenu },
  },
} satisfies Changes;

/**
 * The two role fields are spelled differently, so the expected `front_desk` proves that the
 * displayed one is returned.
 */
const staff = { account: { info: { id: 7, role: 'frontdesk', display_role: 'front_desk' } } };
const guest = { account: { info: { id: 8, role: 'guest', display_role: 'guest' } } };
const paired = { pairingRoom: { info: { room: { number: '101' } } } };
/**
 * An unpaired tablet yields the bare number "204"; only a paired room gets the preset's word
 * before it, as in "Suite 101".
 */
const tablet = {
  metaInfo: { deviceType: 'fixed_device' as const, fixedDeviceRoomNumber: '204' },
};

const inHotel = { leftMenuTitle: 'Solvera Harbour', guestService: hotelMenu, iconUrl: 'harbour.jpg' };
const inBrand = { leftMenuTitle: 'Solvera Hotels', guestService: brandMenu, iconName: 'sun-o' };

it.each<[string, Changes, object]>([
  [
    'staff in a room',
    { ...staff, ...paired },
    { ...inHotel, roomNumber: 'Suite 101', hotelName: 'Solvera Harbour', role: 'front_desk' },
  ],
  ['staff without a room', staff, { ...inBrand, roomNumber: '', hotelName: 'Solvera Harbour', role: 'front_desk' }],
  [
    'a guest in a room',
    { ...guest, ...paired },
    { ...inHotel, roomNumber: 'Suite 101', hotelName: 'Solvera Harbour', role: '' },
  ],
  ['a guest without a room', guest, { ...inBrand, roomNumber: '', hotelName: '', role: '' }],
  ['an in-room tablet that isn’t paired', tablet, { ...inBrand, roomNumber: '204', hotelName: '', role: '' }],
])('says of %s where and who they are', (_, changes, expected) => {
  // The spread comes last, so a case names just the icon it expects and the other stays undefined.
  expect(leftMenuState(stateWith({ ...hotels, ...changes }))).toEqual({
    iconUrl: undefined,
    iconName: undefined,
    ...expected,
  });
});
