import { switchLevelData } from '#/core/levels';
import { isFixedDevice } from '#/core/meta-info-slice';
import { isStaff } from '#/core/roles';
import type { GuestServiceNode } from '#/core/service-tree';
import { currentState } from '#/core/state/store';
import { roomText } from '#/fixed-device/room-text';

export interface LeftMenuState {
  roomNumber: string;
  hotelName: string;
  /** Staff only. */
  role: string;
  leftMenuTitle: string;
  /** Its children are the rows of the menu group. */
  guestService?: Partial<GuestServiceNode> | null;
  /** A picture's address, or else one of the menu's own icons. */
  iconUrl?: string;
  iconName?: string;
}

const graphicOf = (node?: GuestServiceNode | null) => (node?.icon_type === 'Graphic' ? node.icon?.url : undefined);

/** The number of the room that this tablet hangs in, as far as it is known. */
function roomOfTablet(state = currentState()) {
  if (!isFixedDevice(state)) return '';
  return state.metaInfo.fixedDeviceRoomNumber || state.fixDevice.roomSelected?.number || '';
}

/** What the menu says of the person, the hotel and the room. */
export function leftMenuState(state = currentState()): LeftMenuState {
  const { account, pairingRoom, property } = state;
  const level = switchLevelData(state);
  const staff = isStaff(state);
  const isPaired = Boolean(pairingRoom.info);
  const { guestServices, info } = isPaired ? property : level;
  const lobby = guestServices?.lobby;

  const number = pairingRoom.info?.room?.number || (staff ? '' : roomOfTablet(state));
  return {
    roomNumber: isPaired ? `${roomText(false, state)} ${number}` : number,
    hotelName: (staff || isPaired ? property.info?.name : '') ?? '',
    role: (staff && account.info?.display_role) || '',
    leftMenuTitle: info?.name ?? '',
    guestService: guestServices?.leftMenu,
    iconUrl: lobby?.picture?.url || graphicOf(lobby),
    iconName: isPaired || lobby?.icon_type !== 'Font' ? undefined : lobby.font_icon,
  };
}
