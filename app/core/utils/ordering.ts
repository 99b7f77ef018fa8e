import { config } from '#/core/config';
import type { Id } from '#/core/records';

/** By character code, whatever the device's language. */
const byCode = (x: string, y: string) => (x === y ? 0 : x > y ? 1 : -1);

const isDigits = (run: string) => /^\d/.test(run);
/** A leading zero makes a fraction, so that A-05 stands before A-5. */
const numberOf = (run: string) => Number(run.startsWith('0') ? `.${run}` : run);

/** Orders room numbers and pairing codes as people do: 2A before 10A. */
export function sortingRoomNumberCode(x: Id, y: Id) {
  const difference = Number(x) - Number(y);
  if (Number.isFinite(difference)) return difference;
  const [textX, textY] = [String(x).toLowerCase(), String(y).toLowerCase()];
  if (!/\d/.test(textX) || !/\d/.test(textY)) return byCode(textX, textY);
  const runsX = textX.match(/\d+|\D+/g) ?? [];
  const runsY = textY.match(/\d+|\D+/g) ?? [];
  for (const [index, runX] of runsX.entries()) {
    const runY = runsY[index];
    if (runY === undefined) break;
    if (runX === runY) continue;
    return isDigits(runX) && isDigits(runY) ? numberOf(runX) - numberOf(runY) : byCode(runX, runY);
  }
  return runsX.length - runsY.length;
}

export interface StaffRecord {
  user_id?: Id;
  first_name?: string;
  last_name?: string;
  status?: string;
  avatar?: string | null;
}

const UNASSIGNED: StaffRecord = {
  user_id: 0,
  first_name: '--- Unassigned ---',
  last_name: '',
  status: 'none',
  avatar: config.staffAvatarUrl,
};

/** The staff to choose from, by first name, below the entry that leaves a request to nobody. */
export function sortStaffName(staff: readonly StaffRecord[] | null = []) {
  if (!staff) return staff;
  const sorted = staff.map((person) => ({ ...person }));
  sorted.sort((x, y) => byCode(x.first_name ?? '', y.first_name ?? ''));
  return [{ ...UNASSIGNED }, ...sorted];
}
