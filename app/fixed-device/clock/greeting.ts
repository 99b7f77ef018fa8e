import { currentState } from '#/core/state/store';
import { translate } from '#/i18n/translate';

interface WelcomeHeader {
  /** May hold "{{firstName}}", "{{lastName}}" and "{{title}}". */
  message?: string;
  caps?: unknown;
}

/** Who stays in the room, as the reservation names them, else whoever is signed in. */
function namesOfGuest({ account, pairingRoom } = currentState()) {
  const { info } = pairingRoom;
  if (!info) return {};
  const reserved = info.room?.checked_in?.reservation_name_formatted;
  return {
    firstname: reserved?.first_name ?? account.info?.first_name,
    lastname: reserved?.last_name ?? account.info?.last_name,
    title: reserved?.title,
  };
}

/** What the clock says to whoever looks at it, as the hotel wants it. */
export function greeting(state = currentState()) {
  const header = state.property.presets?.app_dockclock_welcome_header as WelcomeHeader | undefined;
  if (!header) return translate('WELCOME').toUpperCase();
  const names: Record<string, string | null | undefined> = namesOfGuest(state);
  const text = (header.message ?? '').replace(
    /\{\{(firstName|lastName|title)\}\}/gi,
    (_, name: string) => names[name.toLowerCase()] ?? '',
  );
  return header.caps ? text.toUpperCase() : text;
}
