/*
 * Decides what a member's card shows, from the account and the programme in the presets. Each
 * optional field passes one gate: its flag must be on, its text filled and, for what proves a
 * membership, the status right. The look comes from lists in the programme that are read by the
 * member's tier.
 */
import type { AccountInfo } from '#/account/account-records';
import { fieldOf } from '#/core/presets';
import type { Presets } from '#/core/records';
import { awaitsFee } from '#/core/utils/account-routes';
import { getMembershipExp } from '#/core/utils/dates';
import { thousandSeparators } from '#/core/utils/numbers';
import { color } from '#/theme/color';

export const POINT_BASED = 'point_base_loyalty_program';
/**
 * The undefined lets a programme that names no type have a card as well.
 */
const KINDS: unknown[] = ['membership_base_loyalty_program', POINT_BASED, undefined];

const programmeOf = (presets?: Presets | null) => presets?.app_feature_enable_talven_loyalty_program;

/** A brand may have a programme that the app has no card for. */
export const hasCard = (presets?: Presets | null) => KINDS.includes(fieldOf(programmeOf(presets), 'loyalty_type'));

/**
 * Anything but a text or a number becomes empty, so objects and null from the backend never reach
 * the card. The number 0 gives "0", which counts as filled.
 */
const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** As the backend numbers tiers, from 1; "0" for none. */
export const tierOf = ({ membership, user_loyalty }: AccountInfo) =>
  textOf(membership?.level) || textOf(user_loyalty?.loyal_level) || '0';

/** "2024-03-14" → "14/03/2024" */
const dayOf = (date: string) => date.split('-').reverse().join('/');

/**
 * What a member's card shows. Where a membership has a fee, whatever proves it waits for the payment; a card that counts
 * points knows no fee.
 */
export function memberCard(person: AccountInfo, presets?: Presets | null) {
  const { membership, user_loyalty } = person;
  const programme = programmeOf(presets);
  const isPointBased = fieldOf(programme, 'loyalty_type') === POINT_BASED;
  // An empty or missing status means that nothing is left to wait for.
  const status = membership?.status || 'confirmed';
  const isConfirmed = status === 'confirmed';
  const isProof = isPointBased || isConfirmed;

  // Only a real true switches a field on, not 1 or "true". Empty text gives undefined, so callers
  // can test the field itself.
  const shown = (flag: string, text: string, isDue = true) =>
    isDue && fieldOf(programme, flag) === true && text ? text : undefined;
  // Tiers count from 1 and the lists from 0: tier "2" reads index 1. Tier "0" gives -1 and a tier
  // without a leading number gives NaN; neither is an index, so the text is empty and the fallback
  // applies.
  const ofTier = (list: string, field: string) =>
    textOf(fieldOf(fieldOf(fieldOf(programme, list), String(Number.parseInt(tierOf(person), 10) - 1)), field));
  // Lets through web addresses and embedded images only; anything else counts as no picture.
  const address = (text: string) => (/^(https?:|data:image\/)/i.test(text) ? text : '');

  // Text that is no number becomes NaN, which fails both comparisons below, so no points show.
  const points = Number(user_loyalty?.points_info ?? 0);
  const code = textOf(user_loyalty?.qr_code_base64);
  // The colours have defaults, so they are there even without a programme. The logo depends on a
  // flag but the picture does not.
  return {
    background: ofTier('membership_card_backgrounds', 'tier_color') || color.drawer,
    ink: ofTier('membership_card_backgrounds', 'tier_text_color') || color.white,
    picture: address(ofTier('membership_card_backgrounds', 'image_url')),
    logo: shown('enable_loyalty_logo', address(ofTier('loyalty_logo_urls', 'logo_url'))),
    tier: shown('enable_tier_level', textOf(membership?.name) || textOf(user_loyalty?.membership_name)),
    points: shown('enable_points', thousandSeparators(points) ?? '', isPointBased ? points >= 0 : points > 0),
    code: shown('enable_member_qr_code', code.startsWith('data:image/') ? code : '', isProof),
    name: shown('enable_member_name', `${person.first_name ?? ''} ${person.last_name ?? ''}`),
    number: shown('enable_member_number', textOf(user_loyalty?.membership_number), isProof),
    since: shown('enable_expiration', dayOf(textOf(user_loyalty?.membership_created_date)), isProof),
    until: shown(
      'enable_member_expiration_date',
      getMembershipExp(textOf(user_loyalty?.membership_expired_date), textOf(user_loyalty?.membership_expired_text)),
      isProof,
    ),
    hasBenefits: fieldOf(programme, 'enable_view_benefits') === true,
    owesFee: !isPointBased && awaitsFee(status),
    isConfirmed,
    isPointBased,
  };
}
