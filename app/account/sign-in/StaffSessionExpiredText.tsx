/*
 * Shows a text only while the state marks the staff session as expired, naming the preset's
 * timeout in days if there is one. Both selectors run before the early return, because hooks must
 * run in the same order on each render.
 */
import { switchLevelPresets } from '#/core/levels';
import { fieldOf } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { hoursToDays } from '#/core/utils/dates';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';

/** Tells staff whose session has run out how long one lasts. */
export function StaffSessionExpiredText() {
  const isExpired = useAppSelector((state) => state.metaInfo.staffSessionExpired);
  const hours = useAppSelector((state) =>
    fieldOf(switchLevelPresets(state)?.app_feature_staff_signin_timeout, 'timer'),
  );
  if (!isExpired) return null;
  // The timeout is kept in hours, and a missing one goes in as 0. A falsy result selects the
  // general text, so {X} is filled only with a real number of days.
  const days = hoursToDays(hours ? String(hours) : 0);
  return (
    <AppText noTranslate preset="INSTRUCTION" color={color.fire} style={{ textAlign: 'center' }}>
      {days
        ? translate('STAFF_SESSION_EXPIRED_TEXT').replaceAll('{X}', String(days))
        : translate('PLEASE_SIGN_IN_AGAIN')}
    </AppText>
  );
}
