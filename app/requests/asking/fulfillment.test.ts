/*
 * Checks how a guest's request becomes the body sent to the hotel: which fields are left out when
 * nothing was chosen, and how the node's actions turn into mail addresses and an adapter call.
 */
import type { GuestServiceNode, NodeAction, NodeData } from '#/core/service-tree';
import type { GuestRequest } from '../guest-request-slice';
import { fulfillmentOf } from './fulfillment';

const device = { device_type: 'guest_device', app_version: '1.0', platform: 'ios' };
/**
 * A request with nothing chosen; `more` is spread last and replaces single fields.
 */
const requestFor = (data: NodeData, more: Partial<GuestRequest> = {}): GuestRequest => ({
  node: { id: 1, tag: '', node_type: 'fulfillment', title: 'Towels', data } as GuestServiceNode,
  body: 'How many: 2',
  room_number: '',
  location_id: null,
  autoReminder: [],
  addToGuestProfile: null,
  sendNodeIdOptions: { id: 1, type: null, selection_options: [] },
  staff_id: 0,
  photos: [],
  title: [],
  ...more,
});

const mail = (email: string) => ({ action_type: 'message_to', data: { email } });
/**
 * The empty `remark` is there to be filled in with the text of the request; `room` shows that
 * other params stay as they are.
 */
const adapter = (name: string): NodeAction => ({
  action_type: 'external_adapter',
  data: {
    adapter_request_action: name,
    adapter_request_type: 'post',
    adapter_request_params: { remark: '', room: 1 },
  } as NodeAction['data'],
});

test('a request names what was chosen, and nothing else', () => {
  const plain = fulfillmentOf(requestFor({ fulfillment_type: 'towels' }), device);
  expect(plain).toMatchObject({ fulfillment: { fulfillment_type_name: 'towels' }, emails: [], auto_reply_message: '' });
  // The request does carry these as '', null or an empty list; such values must not turn up as
  // keys.
  for (const key of ['adapter', 'room_number', 'location_id', 'auto_reminder_base_time', 'add_to_guest_profile']) {
    expect(plain).not.toHaveProperty(key);
  }
  const reminder = { title: 'When: 10:00', timestamp: 1 };
  // `addToGuestProfile: false` is an answer and is sent, unlike the null above, which means that
  // none was given.
  const chosen = { room_number: '101', location_id: 2, addToGuestProfile: false, autoReminder: [reminder] };
  expect(fulfillmentOf(requestFor({}, chosen), device)).toMatchObject({
    room_number: '101',
    location_id: 2,
    add_to_guest_profile: false,
    auto_reminder_base_time: [reminder],
  });
});

test('it goes on to whom the hotel names', () => {
  const data = {
    action: mail('a@x.com, b@x.com'),
    extra_actions: [mail('c@x.com, d@x.com'), adapter('one'), adapter('two')],
  };
  // The addresses of the main action are split at the comma, while those of an extra action stay
  // one entry, so three entries come out. Of two extra adapters the later one, 'two', is used.
  expect(fulfillmentOf(requestFor(data), device)).toMatchObject({
    emails: ['a@x.com', 'b@x.com', 'c@x.com, d@x.com'],
    adapter: { request_action: 'two', request_type: 'post', request_params: { remark: 'How many: 2', room: 1 } },
  });
  // An adapter in the main action takes precedence over those among the extra actions.
  const own = fulfillmentOf(requestFor({ action: adapter('main'), extra_actions: [adapter('one')] }), device);
  expect(own.adapter?.request_action).toBe('main');
});
