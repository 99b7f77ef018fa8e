import { EventEmitter } from 'node:events';
import { newText } from '../sessions';
import { openRoom, type Room } from './room';

/** Long enough for an evening; a phone asks for the next one a quarter of an hour before. */
const LIFETIME = 4 * 3600;

/** Lets one phone into its room's topic. */
export interface Pass {
  roomId: number;
  identity: string;
  token: string;
  /** Seconds since the epoch. */
  expiry: number;
  /** The phones that have it open now. */
  connections: Set<{ close: () => void }>;
}

interface Pairing {
  roomId: number;
  passes: Pass[];
}

interface HubEvents {
  /** A room says something. */
  text: [roomId: number, text: string];
  /** A room is told something. */
  command: [roomId: number, text: string];
}

/** The hotel's rooms, and who may control them. */
export function createHub() {
  const rooms = new Map<number, Room>();
  /** By the guest's id. */
  const pairings = new Map<unknown, Pairing>();
  const events = new EventEmitter<HubEvents>();

  const hub = {
    events,

    room(id: number): Room {
      const room = rooms.get(id) ?? openRoom((text) => events.emit('text', id, text));
      rooms.set(id, room);
      return room;
    },

    roomOf: (guest: unknown) => pairings.get(guest)?.roomId,

    pair(guest: unknown, roomId: number) {
      if (hub.roomOf(guest) === roomId) return;
      hub.unpair(guest);
      pairings.set(guest, { roomId, passes: [] });
    },

    unpair(guest: unknown) {
      for (const pass of pairings.get(guest)?.passes ?? []) for (const phone of pass.connections) phone.close();
      pairings.delete(guest);
    },

    /** The pass for one of the guest's phones, as the app receives it. */
    issuePass(guest: unknown, device: string) {
      const pairing = pairings.get(guest);
      if (!pairing) return undefined;
      const pass: Pass = {
        roomId: pairing.roomId,
        identity: device,
        token: newText(),
        expiry: Math.floor(Date.now() / 1000) + LIFETIME,
        connections: new Set(),
      };
      pairing.passes.push(pass);
      const { identity, token, expiry, roomId } = pass;
      const policyName = `room-${roomId}`;
      return { message: { policyName, cognitoIdentityId: identity, identityPoolId: 'solvera', token, expiry } };
    },

    /** How many phones are connected to the guest's room. */
    phonesOf: (guest: unknown) =>
      pairings.get(guest)?.passes.reduce((count, { connections }) => count + connections.size, 0) ?? 0,

    /** The pass that is shown at the door, unless it is unknown, revoked or expired. */
    check: (identity?: string, token?: string) =>
      [...pairings.values()]
        .flatMap(({ passes }) => passes)
        .find((pass) => pass.identity === identity && pass.token === token && pass.expiry * 1000 > Date.now()),
  };
  return hub;
}

export type Hub = ReturnType<typeof createHub>;
