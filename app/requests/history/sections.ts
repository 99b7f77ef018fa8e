import type { RequestRecord } from '../request-records';

const ACTIVE = ['scheduled', 'received', 'in_progress'];
const COMPLETED = ['done', 'cancelled', 'unresolved'];

/** What goes on, and what is over. A failed request stands nowhere, but its page isn't empty. */
export function sectionsOf(requests: readonly RequestRecord[]) {
  const within = (statuses: readonly string[]) => requests.filter(({ status }) => statuses.includes(status ?? ''));
  const active = within(ACTIVE);
  return {
    active,
    hasActive: active.length > 0 || requests.some(({ status }) => status === 'failed'),
    completed: within(COMPLETED),
  };
}
