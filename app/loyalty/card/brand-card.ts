/*
 * Turns the loyalty provider's record of a person into the look and texts of a brand card. The
 * first membership supplies level, number and expiry, while the nights, the next level and the
 * balance come from the loyalty record around it.
 */
import dayjs from 'dayjs';
import type { AccountInfo } from '#/account/account-records';
import { fieldOf } from '#/core/presets';
import { currencyFormat, priceFormat } from '#/shop/money';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';

const LEVELS = {
  GOLD: { picture: imageRegistry.goldCard, background: color.appBrandDezGoldCardColor },
  PLATINUM: { picture: imageRegistry.platinumCard, background: color.appBrandDezPlatiumCardColor },
  TITANIUM: { picture: imageRegistry.titaniumCard, background: color.appBrandDezTitaniumCardColor },
  RED: { picture: imageRegistry.redCard, background: color.appBrandDezRedCardColor },
};
/**
 * The look for a level that is not in the list.
 */
const OTHER = { picture: imageRegistry.silverCard, background: color.appBrandDezSilverCardColor };

/**
 * Asks for an own key, since a plain lookup of "toString" would find an inherited function instead
 * of a look.
 */
const lookOf = (level: string) => (Object.hasOwn(LEVELS, level) ? LEVELS[level as keyof typeof LEVELS] : OTHER);

/** The first membership that the loyalty provider keeps for the person. */
const membershipOf = ({ user_loyalty }: AccountInfo) => fieldOf(user_loyalty?.extra_data?.membership_list, '0');

export const hasBrandCard = (person: AccountInfo) => Boolean(membershipOf(person));

/** The card of the loyalty provider's programme. */
export function brandCard(person: AccountInfo) {
  const membership = membershipOf(person);
  // In seconds. A missing date becomes NaN, which counts as false just like 0, so the card gets no
  // end.
  const expiry = Number(fieldOf(membership, 'expiration_date'));
  const { points_info, points_to_upgrade, next_loyal_level, balance } = person.user_loyalty ?? {};
  // An empty level falls back to GOLD before the lookup, so only a level that is named but unknown
  // gets the other look. The balance is rounded to whole units: 1234.5 shows as 1,235.
  return {
    ...lookOf(String(fieldOf(membership, 'membership_level') || 'GOLD')),
    number: String(fieldOf(membership, 'number') ?? ''),
    /** Some cards never end. */
    until: expiry ? dayjs.unix(expiry).format('DD/MM/YYYY') : undefined,
    nextLevel: points_to_upgrade && next_loyal_level ? String(next_loyal_level) : undefined,
    nightsUntil: String(points_to_upgrade ?? ''),
    nightsStayed: String(points_info ?? 0),
    balance: `${currencyFormat('DOLLAR')}${priceFormat(Math.round(Number(balance ?? 0)))}`,
  };
}
