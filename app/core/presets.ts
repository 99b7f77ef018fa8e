import dayjs from 'dayjs';
import { currentState } from '#/core/state/store';
import { isSingleApp, switchLevelPresets } from './levels';
import type { Presets } from './records';

type MaybePresets = Presets | null;

/**
 * A preset at the level that a screen shows: a brand's own pages ask for "app_home_…" as "app_brand_…" first, where a
 * false also counts as an answer. The caller names the form of the value, a text otherwise.
 */
export function getFromPreset<Value = string>(
  isBrandLevel: boolean | undefined,
  presets: MaybePresets | undefined,
  key: string,
) {
  const ofBrand = isBrandLevel ? presets?.[key.replace('app_home_', 'app_brand_')] : undefined;
  return (ofBrand || ofBrand === false ? ofBrand : presets?.[key] || undefined) as Value | false | undefined;
}

/** A hotel's preset, else its brand's, else the fallback. */
export function getPresetByKey<Value = string>(
  property: MaybePresets | undefined,
  brand: MaybePresets | undefined,
  key: string | null | undefined,
  fallback: NoInfer<Value>,
): Value;
export function getPresetByKey<Value = string>(
  property?: MaybePresets,
  brand?: MaybePresets,
  key?: string | null,
  fallback?: NoInfer<Value>,
): Value | undefined;
export function getPresetByKey(
  property?: MaybePresets,
  brand?: MaybePresets,
  key?: string | null,
  fallback?: unknown,
): unknown {
  return (key && (property?.[key] || brand?.[key])) || fallback;
}

export const fieldOf = (record: unknown, field: string): unknown =>
  record && typeof record === 'object' ? (record as Record<string, unknown>)[field] : undefined;

export const isPresetBrandScrollWheel = (state = currentState()) =>
  Boolean(switchLevelPresets(state)?.app_brand_explore_scroll_wheel) && !isSingleApp();

export const authenticationType = (state = currentState()) => switchLevelPresets(state)?.app_authentication_type;
export const dezAuthentication = (state = currentState()) => authenticationType(state) === 'DEZ';
export const cendynAuthentication = (state = currentState()) => authenticationType(state) === 'Cendyn';

/** Guests sign in with the account of a loyalty programme, whose look the screens before that wear. */
export const isLoyaltySignIn = (state = currentState()) => dezAuthentication(state) || cendynAuthentication(state);

/** The hotel group's own look: two title lines, another menu icon. */
export const isTremonaApp = (presets?: MaybePresets) => presets?.app_authentication_type === 'DEZ';

/** True for a guest who has several loyalty accounts to choose from. */
export const isMultipleAccounts = (state = currentState()) =>
  isLoyaltySignIn(state) && Boolean(state.account.info?.user_loyalty?.extra_data?.profile_list?.length);

export const checkConfigPushToTalk = ({ brand, property } = currentState()) =>
  Boolean(fieldOf((property.presets ?? brand.presets)?.app_feature_group_chat_config, 'enable_push_to_talk'));

export const checkEnableMembershipNote = (state = currentState()) =>
  Boolean(fieldOf(switchLevelPresets(state)?.app_feature_enable_talven_loyalty_program, 'enable_member_qr_code_note'));

/** The day from which a stay can be booked, "DD/MM/YYYY". */
export const getCheckinDateWithPreset = (state = currentState()) =>
  String(state.property.presets?.app_booking_start_date || dayjs().format('DD/MM/YYYY'));

/** The colour that a room control's button flashes in when it is pressed. */
export function getHighlightColor(presets?: MaybePresets) {
  const animation = presets?.app_feature_lighting_panel_highlight_animation;
  const color = fieldOf(animation, 'enable') && fieldOf(animation, 'color');
  return color ? String(color) : undefined;
}

function isFoundBy(regex: unknown, text: string) {
  if (typeof regex !== 'string') return false;
  try {
    return new RegExp(regex).test(text);
  } catch {
    return false;
  }
}

/** True for a guest's own address, false for one that a travel agency put on the booking. */
export function otaEmailList(email: string, presets?: MaybePresets) {
  const agencies = presets?.pmsconfig_ota_email_list;
  return !Array.isArray(agencies) || !agencies.some((agency) => isFoundBy(fieldOf(agency, 'regex'), email));
}
