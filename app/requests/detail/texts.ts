import { readDay } from '#/core/utils/read-date';
import { imageRegistry, type Picture } from '#/theme/image-registry';
import type { RequestStaff } from '../request-records';

/** "in progress" → "In Progress" */
export const firstCapitalAllWords = (text: string) =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** The backend's "in_progress" → "In Progress"; a second underscore stays. */
export const labelOf = (code?: string | null) => firstCapitalAllWords((code ?? '').replace('_', ' '));

/** "fa-bath" → "bath" */
export const glyphOf = (icon?: string | null) => icon?.replace('fa-', '');

/** "9:05pm 08/24/2021", on the phone's own clock. */
export function timestampOf(createdAt?: string | null) {
  const time = readDay(createdAt);
  return createdAt && time.isValid() ? time.locale('en').format('h:mma MM/DD/YYYY') : ' ';
}

export function avatarOf(staff?: RequestStaff | null): Picture {
  const { thumbnail } = staff?.avatar ?? {};
  return thumbnail?.url ? { uri: thumbnail.url } : imageRegistry.avatarMale1;
}

export const linesOf = (text?: string | null) => (text ? text.split('\n') : undefined);

/** "Time: 10:30" → what is asked, and the answer. A line without both stands alone. */
export function splitNote(line: string) {
  const at = line.indexOf(': ');
  const label = at < 0 ? '' : line.slice(0, at).trim();
  return { label: label || line, value: at < 0 ? '' : line.slice(at + 1).trim() };
}
