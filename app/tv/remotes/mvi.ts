import { imageRegistry } from '#/theme/image-registry';
import { channel, digits, menu, otherTvs, pictured, power, volume } from './keys';
import { plainLook } from './looks';
import { roomyFactors } from './remote-sizes';
import type { RemoteTable } from './remote-table';

/** Digits are channels to this TV, not keys. */
export const mvi: RemoteTable = {
  name: 'MVI',
  header: [power, { ...menu, gate: undefined }, otherTvs],
  hand: [
    volume,
    [digits, { label: 'MUTE', face: { iconType: 'Image', icon: imageRegistry.mute }, command: 'MUTE ON' }],
    pictured(channel),
  ],
  controls: { corners: [], ok: { label: 'TV_OK', command: 'KEYPAD OK' } },
  digits: { verb: 'CHANNEL' },
  factors: roomyFactors,
  look: plainLook,
};
