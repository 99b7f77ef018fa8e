/*
 * Turns a guest's request into the plain record that goes to the backend. The menu node's loosely
 * typed data is read in one place, and the mail recipients, the adapter call and the automatic
 * reply are all derived from it. The builder at the end joins these with the guest's answers, the
 * device and the node's titles.
 */
import type { ActionData, GuestServiceNode, NodeAction } from '#/core/service-tree';
import type { GuestRequest } from '../guest-request-slice';

/** Another system of the hotel's that the request goes on to. */
interface AdapterData extends ActionData {
  adapter_request_action?: string;
  adapter_request_type?: string;
  adapter_request_params?: Record<string, unknown>;
}

/** What a node of the menu says about the requests that it makes. */
interface RequestData {
  fulfillment_type?: string;
  auto_reply?: { message?: string };
  action?: NodeAction;
  extra_actions?: NodeAction[];
}

/**
 * A missing node, or one without data, gives an empty record, so callers can read its fields
 * unchecked. The cast verifies nothing at run time.
 */
export const requestDataOf = (node?: GuestServiceNode) => (node?.data ?? {}) as RequestData;

/** What the hotel answers by itself. */
export const autoReplyOf = (node?: GuestServiceNode) => requestDataOf(node).auto_reply?.message ?? '';

export const isMembership = (node?: GuestServiceNode) => requestDataOf(node).fulfillment_type === 'membership';

/** The main action may name several addresses; each further one is a single address, however it is written. */
function emailsOf({ action, extra_actions = [] }: RequestData) {
  const own = action?.action_type === 'message_to' ? (action.data?.email ?? '') : undefined;
  // "a, b" becomes "a" and "b". Undefined (another kind of action) and empty texts stay in the
  // list until the filter below drops them.
  const owns = own?.includes(',') ? own.split(',').map((part) => part.replace(/\s+/, '')) : [own];
  const further = extra_actions.filter(({ action_type }) => action_type === 'message_to');
  return [...owns, ...further.map(({ data }) => data?.email)].filter(Boolean);
}

function adapterOf({ action, extra_actions = [] }: RequestData, body: string) {
  const isAdapter = (candidate?: NodeAction) => candidate?.action_type === 'external_adapter';
  // The main action wins if it is an adapter; otherwise the last adapter among the further actions
  // is taken.
  const data = (isAdapter(action) ? action : extra_actions.findLast(isAdapter))?.data as AdapterData | undefined;
  if (!data) return undefined;
  const { adapter_request_action, adapter_request_type, adapter_request_params: params = {} } = data;
  // The guest's text goes into remark only where the menu's params already have that key. Params
  // are copied either way, so the node's record stays unchanged.
  return {
    request_action: adapter_request_action,
    request_params: 'remark' in params ? { ...params, remark: body } : { ...params },
    request_type: adapter_request_type,
  };
}

interface Device {
  device_type: string;
  app_version: string;
  platform: string;
}

/** A guest's request as the backend takes it. */
export function fulfillmentOf(request: GuestRequest, { device_type, app_version, platform }: Device) {
  const { node, body, room_number, location_id, autoReminder, addToGuestProfile, sendNodeIdOptions, staff_id } =
    request;
  const data = requestDataOf(node);
  const adapter = adapterOf(data, body);
  // An empty room, place or list of reminders leaves no key at all. For the profile only null
  // does: false is an answer and is sent.
  return {
    fulfillment: { fulfillment_type_name: data.fulfillment_type, device_type },
    emails: emailsOf(data),
    staff_id,
    body,
    auto_reply_message: autoReplyOf(node),
    ...(adapter && { adapter }),
    app_version,
    platform,
    request_title: node?.title,
    generic_title: node?.generic_title,
    node: sendNodeIdOptions,
    ...(room_number && { room_number }),
    ...(location_id && { location_id }),
    ...(autoReminder.length && { auto_reminder_base_time: autoReminder }),
    ...(addToGuestProfile !== null && { add_to_guest_profile: addToGuestProfile }),
  };
}
