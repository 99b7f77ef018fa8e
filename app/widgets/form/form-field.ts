import type { ReactNode } from 'react';
import type { AccountInfo } from '#/account/account-records';
import type { Id, Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import type { DeliveryLocation, StaffMember } from '#/property/property-slice';

/** One choice of a list. */
export interface FieldOption {
  id?: Id;
  name?: string;
  price?: number;
  /** The largest quantity; 0 counts as 1. */
  max?: number;
  /** Chosen from the start. */
  default?: unknown;
  /** The guest's answer, as the form writes it. */
  select?: boolean;
  counter?: number;
}

/** A picture taken or chosen by the guest. */
export interface PictureRecord {
  path: string;
  mime?: string;
  [field: string]: unknown;
}

/** What a form writes into the copy that its owner handed it, and nothing else. */
export interface Answer {
  values?: string | number | readonly PictureRecord[];
  value?: string | boolean;
  valueDate?: string;
  valueTime?: string;
  /** Of a place: two may have the same name. */
  valueId?: Id;
  country_code?: string | number;
  phone_number?: string;
  /** One for each option, in their order. */
  marks?: readonly Pick<FieldOption, 'select' | 'counter'>[];
}

/** One question of a form as the backend describes it, with the guest's answer. */
export interface SelectionField extends Omit<Answer, 'values' | 'marks'> {
  id?: Id;
  title?: string;
  selection_type?: string;
  /** Some names take another widget, or a value from the account. */
  input_name?: string;
  /** The options of a choice; any other kind's answer. */
  values?: readonly FieldOption[] | Answer['values'];
  /** "DD-MM-YYYY", "HH:mm", a number, a text or the position of an option. */
  default?: string | number;
  placeholder?: string;
  force_input?: boolean;
  /** "pre-checkin" */
  feature_kind?: string;
  full_width?: boolean;
  /** "HH:mm" */
  start?: string;
  end?: string;
  /** Minutes of a time, else the distance between two numbers. */
  step?: number;
  /** "HH:mm"; a default of "" or "00:00" is none. */
  time_start?: string;
  time_end?: string;
  time_default?: string;
  time_step?: number;
  min?: number;
  max?: number;
  enable_asap?: boolean;
  start_time_from_now?: number;
  end_time_from_now?: number;
  time_interval?: number;
  /** The hotel is reminded of the chosen time. */
  auto_reminder?: unknown;
  max_photo?: number;
  btn_name?: string;
}

/** What the owner of a form says around one of its fields. */
export interface FormContext {
  /** The field's place in the owner's list. */
  id?: number;
  checkValidation?: boolean;
  /** Numbers are stepped in place. */
  isGuestRequest?: boolean;
  isLandscape?: boolean;
  presets?: Presets | null;
  node?: GuestServiceNode;
  parentNode?: unknown;
  additionalGuestIndex?: unknown;
  lastScreenName?: unknown;
  /** Where the signature pad leads back to. */
  screenName?: string;
  /** The path of the field's signature, "" while there is none. */
  signature?: string;
  /** Pictures to start with. */
  dataImage?: readonly PictureRecord[];
  /** Labels of the rooms to choose from. */
  roomsData?: readonly string[] | null;
  locationsData?: readonly DeliveryLocation[] | null;
  /** Guests may take back a room or a place too; staff always may. */
  canClearPlace?: boolean;
  staffsData?: readonly StaffMember[] | null;
  defaultusers?: readonly StaffMember[] | null;
  currencyCode?: string;
  /** The quantity that a priced option gets when it is chosen. */
  countOrder?: number;
  /** Told of every change of a priced option. */
  refreshData?: (field: SelectionField, option: FieldOption, id?: number) => void;
  staffId?: (id?: Id) => void;
  validDefault?: (firstName: string) => void;
  accountInfo?: AccountInfo | null;
}

export interface FieldProps<Value> {
  field: SelectionField;
  value: Value;
  onChange(value: Value): void;
  form: FormContext;
  /** The field's title with what is wrong, for a screen reader. */
  label: string;
}

/** How one kind of field starts, looks and answers. */
export interface FieldKind<Value = unknown> {
  /** What it holds before the guest touches it. */
  start?(field: SelectionField, form: FormContext): Value;
  answer?(field: SelectionField, value: Value, form: FormContext): Answer;
  /** Asked of a required field, after its answer was written; without this it is never missing. */
  isFilled?(field: SelectionField, value: Value, form: FormContext): boolean;
  /** Both answers will do, whatever the form says: nobody has to agree to it. */
  isFree?: boolean;
  /** The key of what it says then, where that isn't only that something is missing. */
  missingText?: string;
  /** What a picker or the owner hands in as a text. */
  read?(text: string): Value;
  Field(props: FieldProps<Value>): ReactNode;
}

export const optionsOf = ({ values }: SelectionField) => (Array.isArray(values) ? (values as FieldOption[]) : []);

/** An account's value counts only when there is one. */
export const accountValue = ({ accountInfo }: FormContext, name?: string) => {
  const value = name ? accountInfo?.[name] : undefined;
  return value === undefined || value === null ? '' : String(value);
};

/** 0 is no answer either. */
export const hasAnswer = ({ values }: SelectionField) => Boolean(values);

/** An option that says nothing of itself counts as chosen, and so does an empty list. */
export function hasChoice(field: SelectionField) {
  const options = optionsOf(field);
  return options.length === 0 || options.some(({ select }) => select !== false);
}

export function writeAnswer(field: SelectionField, { marks, ...answer }: Answer) {
  Object.assign(field, answer);
  marks?.forEach((mark, position) => {
    Object.assign(optionsOf(field)[position] ?? {}, mark);
  });
}
