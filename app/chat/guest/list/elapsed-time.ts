import { translate } from '#/i18n/translate';

/** "2 Days ago", for seconds since 1970. */
export function timeStampToHumanReadable(time: number) {
  const passed = Math.abs(Date.now() / 1000 - time);
  const parts = { DAYS: passed / 86_400, HOURS: passed / 3600, MINUTES: passed / 60, SECONDS: passed } as const;
  for (const [unit, length] of Object.entries(parts)) {
    const count = Math.floor(length);
    if (count) return translate(unit as keyof typeof parts, { count });
  }
  return translate('LESS_THAN_SECONDS');
}
