import { type TranslationKey, translate } from '#/i18n/translate';
import { color } from '#/theme/color';

type Level = 'Silver' | 'Gold' | 'Platinum' | 'Titanium';

const look = (level: Level) => ({
  color: color[`appBrandLoginMembership${level}Color`],
  top: color[`appBrandLoginMembership${level}GradientTopColor`],
  bottom: color[`appBrandLoginMembership${level}GradientBottomColor`],
  ink: color[`appBrandLoginMembership${level}TextButton`],
});

const LEVELS: Record<string, ReturnType<typeof look>> = {
  SILVER: look('Silver'),
  GOLD: look('Gold'),
  PLATINUM: look('Platinum'),
  TITANIUM: look('Titanium'),
};

/** How a membership shows; one of a level that the app doesn't know has no name. */
export function membershipLevel(level = '') {
  const known = Object.hasOwn(LEVELS, level) ? LEVELS[level] : undefined;
  return {
    ...(known ?? look('Silver')),
    name: known ? translate(level as TranslationKey) : '-',
    detail: known ? translate(`DISCOVERY_MEMBER_${level}` as TranslationKey) : '-',
  };
}

/** Tells a card without giving its number away: "****** 2673". */
export function maskedNumber(number: string | number = '') {
  const text = String(number);
  return `${text.slice(0, -4).replace(/\d/g, '*')} ${text.slice(-4)}`.trim();
}
