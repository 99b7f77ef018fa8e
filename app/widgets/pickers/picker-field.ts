type NumberLike = number | string | null;

/** What the picker reads of a form's field. */
export interface PickerField {
  selection_type?: string;
  title?: string;
  input_name?: string;
  feature_kind?: string;
  /** Offers parts of the day in place of times. */
  from_spa_booker?: boolean;
  /** Times "HH:mm" or days "DD-MM-YYYY", by the field's kind. */
  start?: string;
  end?: string;
  step?: NumberLike;
  time_start?: string;
  time_end?: string;
  time_default?: string;
  time_step?: NumberLike;
  start_time_from_now?: NumberLike;
  end_time_from_now?: NumberLike;
  time_interval?: NumberLike;
  enable_asap?: unknown;
  min?: NumberLike;
  max?: NumberLike;
  default?: unknown;
  /** Options, each with a `name`. */
  values?: unknown;
}
