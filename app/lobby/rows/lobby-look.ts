import { switchLevelPresets } from '#/core/levels';
import { getFromPreset } from '#/core/presets';
import type { Presets } from '#/core/records';
import { currentState } from '#/core/state/store';
import { executeNodeType } from '#/lobby/services/execute-node';
import type { NodeCall } from '#/lobby/services/node-call';
import { getUsePreset } from '#/theme/preset-looks';

/**
 * Reads a lobby's presets. The fallback stands in only where no presets are known at all: a hotel that leaves a colour
 * out wants none.
 */
export const lookOf =
  (isBrandLobby: boolean | undefined, presets: Presets | null | undefined) => (key: string, fallback?: string) =>
    (presets ? getFromPreset(isBrandLobby, presets, key) : fallback) || undefined;

/** A tap on a node that a lobby shows. */
export function nodePress(call: NodeCall) {
  const presets = call.isBrandLobby ? switchLevelPresets(currentState()) : call.presets;
  executeNodeType({ ...call, presets: getUsePreset(Boolean(call.isBrandLobby), presets) });
}
