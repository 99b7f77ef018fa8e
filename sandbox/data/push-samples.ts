import type { PushMessage } from '../pushes';

/** One of each command that the app knows, as the hotel would send it. */
export const pushSamples: (PushMessage & { command: string })[] = [
  // Messages
  { command: 'update_badge' },
  { command: 'new_fulfillment', title: 'Your request', body: 'We are on it.' },
  {
    command: 'new_message',
    title: 'Front desk',
    body: 'Samir: Good morning',
    chat_room_id: 501,
    resource_chat_unread: 1,
  },
  { command: 'live_chat', title: 'A guest writes', body: 'Is the pool open?', size: '2' },
  { command: 'unread_messages_counter', size: '3' },
  { command: 'unread_fulfillments_counter', title: 'New request', body: 'Room 101: towels', size: '4' },
  { command: 'task_assignment', title: 'A task for you', body: 'Room 101: towels', fulfillment_id: 1 },
  { command: 'automate_reminder', title: 'Still open', body: 'Room 101: towels', fulfillment_id: 1 },
  { command: 'chat_assignment', title: 'A guest for you', body: 'Elena waits for an answer.' },
  { command: 'chat_message_escalation', title: 'Still waiting', body: 'Elena waits for an answer.' },
  { command: 'popup', title: 'Tonight', body: 'Jazz on the terrace', message_action: 'popup_text', chat_message_id: 1 },
  // A stay
  { command: 'check_in', title: 'Welcome', body: 'Your room is yours now.' },
  { command: 'check_out', title: 'Goodbye', body: 'Have a safe trip home.' },
  { command: 'pairing_info', title: 'Room 101', body: 'Your phone controls it now.', status: 'PAIRED' },
  { command: 'checked_in_update' },
  {
    command: 'room_ready_alert',
    title: 'Your room is ready',
    body: 'Room 101 waits for you.',
    property_id: 12,
    booking_id: 'SH-1',
    room_number: '101',
  },
  // Accounts
  { command: 'email_verified' },
  { command: 'sign_up_successful', registered_token: '' },
  {
    command: 'sign_up_failure',
    title: 'Solvera',
    body: 'Please sign up again.',
    error_message: 'The loyalty programme can’t be reached.',
  },
  { command: 'reset_password', title: 'Solvera', body: 'Choose a new password.' },
  { command: 'profile_updated' },
  { command: 'fetch_profile_successful' },
  { command: 'account_deleted' },
  { command: 'membership_request_approved', title: 'Solvera Circle', body: 'Welcome! One last step: the fee.' },
  { command: 'membership_payment', title: 'Solvera Circle', body: 'Thank you, it is paid.', status: 'success' },
  // Tablets in rooms
  { command: 'device_information' },
  { command: 'device_add' },
  { command: 'device_restart' },
  { command: 'device_move' },
  { command: 'device_replace' },
  { command: 'device_delete' },
  { command: 'locate_device' },
  { command: 'unlock_device' },
];
