import type { Cause } from '#/core/ask-first';
import { switchLevelData } from '#/core/levels';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { currentState } from '#/core/state/store';
import type { Navigation } from '#/navigation/screen-props';

/** A tap on a node of the menu, wherever the node is shown, or a link to it. */
export interface NodeCall extends Cause {
  node: GuestServiceNode;
  /** The node that the tapped one was shown under. */
  parentNode?: Partial<GuestServiceNode> | null;
  /** What the calling screen draws the node with; the screen that opens draws itself with them too. */
  presets?: Presets | null;
  /** True for a node of the brand's (or company's) menu. */
  isBrandLobby?: boolean;
  /** The call comes from the left menu. */
  childStack?: boolean;
  /** The calling screen's own handle. */
  navigation?: Pick<Navigation, 'getParent' | 'reset'>;
}

/** The same call under way. */
export interface NodeRun extends NodeCall {
  navigation: NonNullable<NodeCall['navigation']>;
  /** Goes on with another node. A menu that leads back to itself ends here: the answer is then false. */
  follow(next: Pick<NodeCall, 'node' | 'parentNode'> & Partial<NodeCall>): boolean;
}

export type Step = (run: NodeRun) => unknown;

/** The top of the menu that the node belongs to. */
export const rootOf = ({ isBrandLobby }: Pick<NodeCall, 'isBrandLobby'>) =>
  (isBrandLobby ? switchLevelData() : currentState().property).guestServices?.lobby;

/** What the node's action needs. */
export const targetOf = ({ data }: GuestServiceNode) => data?.action?.data ?? {};
