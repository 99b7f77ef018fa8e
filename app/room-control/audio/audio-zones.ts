import { metaInfoActions } from '#/core/meta-info-slice';
import { currentState, getStore } from '#/core/state/store';
import { firstOfBurst } from '#/core/utils/press-gates';
import type { Amplifier } from '#/core/utils/room';
import { isConnected } from '#/hub/hub-client';
import { sendCommand } from '#/hub/send-command';

/** The highest level, whatever an amplifier calls its loudest. */
export const LOUDEST = 1000;
const PAUSE = 200;
const SECOND = 1000;

/** A part of the room with loudspeakers of its own. */
export interface AudioZone {
  key: string;
  name: string;
  /** The number that its amplifier knows it by. */
  zone: string;
  address: string;
  /** What the amplifier calls its loudest. */
  maxVolume: number;
}

export const zonesOfAmplifiers = (amplifiers: unknown): AudioZone[] =>
  (Array.isArray(amplifiers) ? (amplifiers as Amplifier[]) : []).flatMap(({ ip_address: address, zones }) =>
    (zones ?? []).map(({ zone, name = '', max_volume }) => ({
      key: `${address} ${zone}`,
      name,
      zone: String(zone),
      address,
      maxVolume: Number(max_volume) || 0,
    })),
  );

/** Zones that share a number on two amplifiers share their level as well. */
export const slotOf = ({ zone }: AudioZone) => `audioZones${zone}`;
const mutedSlotOf = (zone: AudioZone) => `${slotOf(zone)}LastValueMute`;

const keptLevel = (slot: string, { metaInfo } = currentState()) => metaInfo.audioZonesVolumeLevel?.[slot] ?? 0;

export const isMuted = (zone: AudioZone, { metaInfo } = currentState()) =>
  metaInfo.audioZonesStatus[slotOf(zone)] === 'mute';

/** What a zone plays at, from 0 to `LOUDEST`. */
export const levelOf = (zone: AudioZone, state = currentState()) =>
  isMuted(zone, state) ? 0 : keptLevel(slotOf(zone), state);

/** The level that a muted zone had; 0 where it isn't known, as when the wall has muted it. */
const levelBefore = (zone: AudioZone) => keptLevel(slotOf(zone)) || keptLevel(mutedSlotOf(zone));

/** Notes what a command makes of a zone. */
function keep(zone: AudioZone, level: number) {
  const store = getStore();
  const before = levelOf(zone);
  const kept = level === 0 && before > 0 ? { [mutedSlotOf(zone)]: before } : {};
  store?.dispatch(metaInfoActions.setVolumeLevelAudioZones({ [slotOf(zone)]: level, ...kept }));
  store?.dispatch(metaInfoActions.setMuteAudioZones({ [slotOf(zone)]: level === 0 ? 'mute' : 'unmute' }));
}

/** What the keys of an open screen do. */
export function createVolumeKeys(send: (command: string) => void = sendCommand) {
  const gate = firstOfBurst(PAUSE, (run: () => void) => run());
  /** What is still to follow a zone's last press. */
  const next = new Map<string, ReturnType<typeof setTimeout>>();
  const follow = ({ key }: AudioZone, run: () => void) => next.set(key, setTimeout(run, SECOND));

  const commandOf = ({ address, zone }: AudioZone, ...words: (string | number)[]) =>
    ['AMP', address, 'zone', zone, ...words].join(' ');
  const volume = (zone: AudioZone, level: number) => commandOf(zone, 'vol', (level / LOUDEST) * zone.maxVolume);
  /** Not through the gate: a question must not cost the guest the press after it. */
  const ask = ({ address }: AudioZone) => send(`AMP QUERY ${address}`);

  /** Nothing follows a press that was dropped, or after which the guest has wanted something else. */
  const press = (zone: AudioZone, command: string, level: number, then?: () => void) =>
    gate(() => {
      clearTimeout(next.get(zone.key));
      // Nobody hears it without a connection.
      if (isConnected()) keep(zone, level);
      send(command);
      if (then) follow(zone, then);
    });

  return {
    askAll(zones: readonly AudioZone[]) {
      for (const [position, zone] of zones.entries()) setTimeout(ask, position * SECOND, zone);
    },
    setLevel(zone: AudioZone, level: number) {
      if (!zone.maxVolume) return;
      const wasMuted = level > 0 && isMuted(zone);
      press(zone, volume(zone, level), level, () => {
        if (!wasMuted) return ask(zone);
        gate(() => send(commandOf(zone, 'unmute')));
        follow(zone, () => ask(zone));
      });
    },
    mute: (zone: AudioZone) => press(zone, commandOf(zone, 'mute'), 0),
    unmute(zone: AudioZone) {
      const level = levelBefore(zone);
      // Where the level isn't known, the amplifier has kept it.
      press(zone, commandOf(zone, 'unmute'), level, () =>
        level && zone.maxVolume ? gate(() => send(volume(zone, level))) : ask(zone),
      );
    },
  };
}
