import type { Id } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { checkTimeDefaultNotPassed, getAutoReminder, type Reminder, sendNodeIdAndOptions } from '#/core/utils/forms';
import { checkEmail } from '#/core/utils/validation';
import type { DeliveryLocation, PropertyRoom } from '#/property/property-slice';
import { optionsOf, type PictureRecord, type SelectionField } from '#/widgets/form/form-field';

/** What the confirmation of a request is opened with. */
export interface HandOff {
  node?: GuestServiceNode;
  bodyText: string;
  /** Null where the form doesn't ask, "" where nothing was chosen. */
  room_number: string | null;
  location_id: Id | null;
  /** Every photo, then every signature; and the title of the field that each comes from. */
  dataImage: PictureRecord[];
  dataTitle: string[];
  autoReminder: Reminder[];
  addToGuestProfile: boolean | null;
  sendNodeIdOptions: ReturnType<typeof sendNodeIdAndOptions>;
  /** 0 for nobody in particular. */
  staff_id: Id;
}

/** What a form knows beside its fields. */
export interface FormFacts {
  node?: GuestServiceNode;
  /** Paths, by the position of their fields. */
  signatures: Partial<Record<number, string>>;
  staffId: Id;
  /** Whom a request goes to when nobody is chosen. */
  defaultStaff?: string;
  rooms?: readonly PropertyRoom[] | null;
  locations?: readonly DeliveryLocation[] | null;
}

interface Picture {
  title: string;
  picture: PictureRecord;
}

interface Draft
  extends Pick<HandOff, 'bodyText' | 'room_number' | 'location_id' | 'autoReminder' | 'addToGuestProfile'> {
  photos: Picture[];
  signatures: Picture[];
}

/** Nothing for an answer that will do. "stop" leaves the fields after it unread. */
type Fault = 'stop' | 'fail' | undefined;

type Step = (draft: Draft, field: SelectionField, facts: FormFacts, position: number) => Fault;

const textOf = ({ values }: SelectionField) => String(values ?? '');
const namesOf = (field: SelectionField) =>
  optionsOf(field)
    .filter(({ select }) => select)
    .map(({ name }) => name);

const text: Step = (draft, field) => {
  draft.bodyText += `${field.title ?? ''}: ${textOf(field)}\n`;
  return field.values ? undefined : 'stop';
};

const time: Step = (draft, field, ...rest) => {
  if (field.auto_reminder) getAutoReminder(field, draft.autoReminder);
  return text(draft, field, ...rest);
};

const email: Step = (_draft, field) => (checkEmail(textOf(field)) ? undefined : 'stop');

const room: Step = (draft, field, { rooms }) => {
  const number = textOf(field).split(':')[0]?.trim() ?? '';
  draft.room_number = number;
  return rooms?.some((other) => String(other.number) === number) ? undefined : 'stop';
};

const location: Step = (draft, field, { locations }) => {
  const { valueId } = field;
  const place = locations?.find(({ id, name }) => (valueId === undefined ? name === textOf(field) : id === valueId));
  draft.location_id = place?.id ?? '';
  return place || !locations ? undefined : 'stop';
};

const oneOption: Step = (draft, field) => {
  const lines = namesOf(field).map((name) => `${name} \n`);
  draft.bodyText += `${field.title ?? ''}: ${lines.join('')}`;
  // A switch is answered by where it stands, whatever options its record lists.
  const isSwitch = typeof field.value === 'boolean';
  return lines.length || !optionsOf(field).length || isSwitch ? undefined : 'fail';
};

const severalOptions: Step = (draft, field) => {
  const names = namesOf(field).map((name) => `${name}, `);
  draft.bodyText += `${field.title ?? ''}: ${names.join('')}`;
  return names.length ? undefined : 'stop';
};

const photos: Step = (draft, { title = '', values }) => {
  const pictures = Array.isArray(values) ? (values as PictureRecord[]) : [];
  draft.photos.push(...pictures.map((picture) => ({ title, picture })));
  return pictures.length ? undefined : 'stop';
};

const signature: Step = (draft, { title = '' }, { signatures }, position) => {
  const path = signatures[position];
  if (path) draft.signatures.push({ title, picture: { path, mime: 'image/png', type: 'signature' } });
  return path ? undefined : 'stop';
};

const profile: Step = (draft, field) => {
  draft.addToGuestProfile = namesOf(field).includes('Yes');
  return undefined;
};

const staff: Step = (_draft, { values }, { defaultStaff }) => (values || defaultStaff ? undefined : 'fail');

/** What each kind of field adds to a request. */
const steps: Partial<Record<string, Step>> = {
  pick_date: text,
  pick_time: time,
  pick_time_relative: text,
  pick_date_and_time: time,
  pick_date_and_static_time: text,
  pick_date_spa_booker: text,
  pick_number: text,
  text_input: text,
  email_input: email,
  text_input_room: room,
  text_input_location: location,
  pick_one: oneOption,
  pick_one_price: oneOption,
  dropdowns: oneOption,
  pick_multiple: severalOptions,
  pick_multiple_price: severalOptions,
  add_photo: photos,
  signature,
  add_to_guest_profile: profile,
  text_input_staff: staff,
};

/** What keeps a form from being a request, and the position of the first field that does. */
export interface Refusal {
  reason: 'time' | 'required' | 'place';
  position: number;
}

/** Reads the answers of a form: a request to confirm, or what keeps it from being one. */
export function handOffOf(
  fields: readonly SelectionField[],
  facts: FormFacts,
): { refusal: Refusal; handOff?: undefined } | { refusal?: undefined; handOff: HandOff } {
  const { node, staffId } = facts;
  const sendNodeIdOptions = sendNodeIdAndOptions(node, fields);
  const draft: Draft = {
    bodyText: '',
    room_number: null,
    location_id: null,
    autoReminder: [],
    addToGuestProfile: null,
    photos: [],
    signatures: [],
  };

  let missing: number | undefined;
  let passed: number | undefined;
  for (const [position, field] of fields.entries()) {
    const step = field.selection_type ? steps[field.selection_type] : undefined;
    const fault = step?.(draft, field, facts, position);
    if (fault && field.force_input) {
      missing ??= position;
      if (fault === 'stop') break;
    }
    if (checkTimeDefaultNotPassed(field)) passed ??= position;
  }

  const { photos, signatures, ...request } = draft;
  if (passed !== undefined) return { refusal: { reason: 'time', position: passed } };
  if (missing !== undefined) return { refusal: { reason: 'required', position: missing } };
  if (request.room_number && request.location_id) {
    const position = fields.findIndex(({ selection_type }) => selection_type && steps[selection_type] === location);
    return { refusal: { reason: 'place', position } };
  }
  const pictures = [...photos, ...signatures];
  return {
    handOff: {
      ...request,
      node,
      dataImage: pictures.map(({ picture }) => picture),
      dataTitle: pictures.map(({ title }) => title),
      sendNodeIdOptions,
      staff_id: staffId,
    },
  };
}
