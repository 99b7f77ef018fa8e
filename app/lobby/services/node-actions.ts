/*
 * Runs the action that a node carries in its own data, chosen by its type: dialling, opening an
 * address or another app, jumping to another node, changing the hotel or sending the room a
 * command. A jump hands the found node back to the run, which treats it like a tap; the other
 * steps end here. A type without an entry does nothing.
 */
import { askFirst } from '#/core/ask-first';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { findNodeById, findNodeByTag, type GuestServiceNode } from '#/core/service-tree';
import { getStore } from '#/core/state/store';
import { hubActions } from '#/hub/hub-slice';
import { sendCommandWithIp } from '#/hub/send-command';
import { navigate } from '#/navigation/navigation-service';
import { propertyActions } from '#/property/property-slice';
import { type NodeRun, rootOf, type Step, targetOf } from './node-call';
import { dial, openAddress } from './open-address';
import { openOutsideApp } from './outside-apps';

/** The node that an action leads to, by its tag or its id. */
function findTarget(run: NodeRun) {
  const { node_tag, node_id } = targetOf(run.node);
  const root = rootOf(run);
  if (!root) return undefined;
  const isByTag = (node_tag && !node_id) || run.node.tag;
  const found = isByTag ? findNodeByTag([root], node_tag) : findNodeById(root, node_id);
  return found && 'id' in found ? (found as GuestServiceNode) : undefined;
}

const jump: Step = (run) => {
  const { node_tag, node_id } = targetOf(run.node);
  // Only a hotel's node without a node_id is judged by its tag: viewfolio then opens the folio,
  // and partner_search goes nowhere. In the brand's menu both are looked up like other targets.
  const leadsTo = run.isBrandLobby || node_id ? undefined : node_tag;
  if (leadsTo === 'viewfolio') return navigate('Folio', { node: run.node });
  const target = leadsTo === 'partner_search' ? undefined : findTarget(run);
  if (target) run.follow({ node: target, parentNode: run.parentNode });
};

/** Another hotel; while a room is paired, its hotel stays. */
const openProperty: Step = ({ node }) => {
  const { property_id: id } = targetOf(node);
  if (!id || isCurrentlyPaired()) return;
  getStore()?.dispatch(propertyActions.propertyGetAllDataRequest({ id }));
  navigate('MainLobby');
};

/**
 * The two words for the connection become actions of their own instead of messages to the hub;
 * they must match whole, while {ip} counts anywhere in the command.
 */
function tellRoom(command: string) {
  const dispatch = getStore()?.dispatch;
  if (command === 'disconnected') dispatch?.(hubActions.disconnectAws());
  else if (command === 'connected') dispatch?.(hubActions.reConnectAws());
  else if (command.includes('{ip}')) sendCommandWithIp(command);
  else dispatch?.(hubActions.requestSendMsgToHub(command));
}

const sendToRoom: Step = (run) => {
  const { node, isBrandLobby } = run;
  const { command } = targetOf(node);
  // Pairing is asked for before the command is looked at, so an unpaired guest gets the dialog
  // even from a node without one.
  if (!isCurrentlyPaired()) navigate('PairToRoomModal', { isBrandLobby });
  else if (command) askFirst(run, node.title ?? '', () => tellRoom(command));
};

const ACTIONS: Record<string, Step> = {
  phone_to: ({ node }) => dial(targetOf(node).phonenumber),
  redirect_to: openAddress,
  navigate_to: jump,
  select_entity: openProperty,
  app_to: ({ node }) => openOutsideApp(node),
  hub_command: sendToRoom,
};

/** Runs what the node says itself; shops and requests read further kinds of action. */
export const executeNodeAction: Step = (run) => ACTIONS[run.node.data?.action?.action_type ?? '']?.(run);
