import { EventEmitter } from 'node:events';
import { newText } from '../sessions';
import { readSigned, sign } from '../signed';
import { openRoom, type Room } from './room';

/** Long enough for an evening; a phone asks for the next one a quarter of an hour before. */
const LIFETIME = 4 * 3600;

/** A guest's phones and their room. */
export interface Pairing {
  id: string;
  roomId: number;
  /** Those that are connected now. */
  phones: Set<{ close: () => void }>;
}

/** What a pass says of itself, so that a hub knows its phones again after a restart. */
interface Pass {
  pairing: string;
  guest: unknown;
  roomId: number;
  identity: string;
  /** Seconds since the epoch. */
  expiry: number;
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
  const ended = new Set<string>();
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
      pairings.set(guest, { id: newText(), roomId, phones: new Set() });
    },

    unpair(guest: unknown) {
      const pairing = pairings.get(guest);
      if (!pairing) return;
      pairings.delete(guest);
      ended.add(pairing.id);
      for (const phone of pairing.phones) phone.close();
    },

    /** The pass for one of the guest's phones, as the app receives it. */
    issuePass(guest: unknown, identity: string) {
      const pairing = pairings.get(guest);
      if (!pairing) return undefined;
      const { id, roomId } = pairing;
      const expiry = Math.floor(Date.now() / 1000) + LIFETIME;
      const token = sign({ pairing: id, guest, roomId, identity, expiry } satisfies Pass);
      const policyName = `room-${roomId}`;
      return { message: { policyName, cognitoIdentityId: identity, identityPoolId: 'solvera', token, expiry } };
    },

    /** How many phones are connected to the guest's room. */
    phonesOf: (guest: unknown) => pairings.get(guest)?.phones.size ?? 0,

    /** Whose phone shows this pass at the door; nobody's when it is forged, revoked or expired. */
    check(identity?: string, token?: string) {
      const pass = readSigned<Pass>(token);
      const isGood = pass?.identity === identity && Number(pass?.expiry) * 1000 > Date.now();
      if (!pass || !isGood || ended.has(pass.pairing)) return undefined;
      const { guest, pairing: id, roomId } = pass;
      const pairing = pairings.get(guest) ?? { id, roomId, phones: new Set() };
      pairings.set(guest, pairing);
      return pairing.roomId === roomId ? pairing : undefined;
    },
  };
  return hub;
}

export type Hub = ReturnType<typeof createHub>;
