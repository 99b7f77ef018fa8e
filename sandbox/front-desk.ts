/*
 * Keeps guests' requests in memory and moves them on by age alone: no timer runs, and the status
 * is worked out anew at each reading. What take stores, allRequests and requestsOf show without
 * its inner fields, ahead of the first guest's histories. A request's own details win over the
 * staff member added once it is seen.
 */
import type { Id } from '#/core/records';
import type { RequestRecord, RequestStatus } from '#/requests/request-records';
import { FIRST_GUEST, findHistories } from './data/histories';
import type { Say } from './data/nodes';

/** How long a request stands where it is, in milliseconds. */
const UNTIL_SEEN = 15_000;
/**
 * Counted from receipt as well, so a request is in progress for 45 seconds.
 */
const UNTIL_DONE = 60_000;

interface Received extends RequestRecord {
  id: Id;
  userId: Id;
  receivedAt: number;
}

function statusOf({ receivedAt }: Received): RequestStatus {
  const age = Date.now() - receivedAt;
  if (age < UNTIL_SEEN) return 'received';
  return age < UNTIL_DONE ? 'in_progress' : 'done';
}

/** Takes what guests ask for, and sees to it. */
export function createFrontDesk() {
  const received: Received[] = [];
  const shown = ({ userId: _, receivedAt: __, ...record }: Received, status: RequestStatus): RequestRecord => ({
    ...record,
    status,
    details: {
      ...(status !== 'received' && { staff: { first_name: 'Samir', role: 'front_desk' } }),
      ...record.details,
    },
  });
  /** The newest first. */
  const allRequests = (say: Say): { userId: Id; request: RequestRecord }[] => [
    ...received.map((request) => ({ userId: request.userId, request: shown(request, statusOf(request)) })),
    ...findHistories(say).map((request) => ({ userId: FIRST_GUEST, request })),
  ];
  return {
    take(userId: Id, request: RequestRecord) {
      // Taken before the unshift: the first request is 9100, the next 9101. Ids stay unique
      // because nothing is removed from the list.
      const id = 9100 + received.length;
      received.unshift({ ...request, id, userId, receivedAt: Date.now(), created_at: new Date().toISOString() });
      return id;
    },
    // Compares as text, so '9100' finds 9100. It returns the stored record, whose status isn't the
    // one worked out by age.
    find: (id: unknown) => received.find((request) => String(request.id) === String(id)),
    allRequests,
    requestsOf: (userId: Id, say: Say) =>
      allRequests(say)
        .filter((asked) => asked.userId === userId)
        .map(({ request }) => request),
  };
}

export type FrontDesk = ReturnType<typeof createFrontDesk>;
