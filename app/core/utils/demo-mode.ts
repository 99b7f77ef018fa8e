import dayjs from 'dayjs';
import type { Id } from '#/core/records';
import { currentState } from '#/core/state/store';

interface DemoMode {
  enable?: unknown;
  rooms?: { number?: Id }[];
}

interface DemoItem {
  title: string;
  amount: number | string;
}

const demoOf = ({ property } = currentState()) =>
  property.presets?.app_feature_enable_demo_mode as DemoMode | undefined;

/** True where a hotel shows its stay features to visitors, whatever their room. */
export const demoModeIgnoreRoomNumber = (state = currentState()) => Boolean(demoOf(state)?.enable);

/** True in the rooms where a hotel shows its stay features. */
export function demoMode(state = currentState()) {
  const room = state.pairingRoom.info?.room?.number;
  // The preset may hold as a number what the room holds as text.
  const isThisRoom = ({ number }: { number?: Id }) =>
    Boolean(number) && (typeof number === typeof room ? number === room : Number(number) === Number(room));
  return demoModeIgnoreRoomNumber(state) && Boolean(room) && Boolean(demoOf(state)?.rooms?.some(isThisRoom));
}

/** A sample bill, in the shape of a real one. */
export function generateDemoFolio(state = currentState()) {
  const { pmsconfig_folio_unit, pmsconfig_folio_demo_item } = state.property.presets ?? {};
  const unit = String(pmsconfig_folio_unit || 'USD');
  const entries = (pmsconfig_folio_demo_item ?? []) as DemoItem[];
  const { title, first_name, last_name } = state.account.info ?? {};
  const now = dayjs();
  const total = entries.reduce((sum, { amount }) => sum + Number(amount), 0).toFixed(2);
  return {
    room: state.pairingRoom.info?.room?.number,
    date_local: now.format(),
    date_utc: now.toDate(),
    express_checkout: 'true',
    show_express_checkout_btn: true,
    folio: '123456',
    guest_name: [title, first_name, last_name].filter(Boolean).join(' '),
    items: entries.map((entry, id) => ({
      id,
      title: `${entry.title} [${now.format('h:mm:ss')}]`,
      amount: entry.amount,
      amount_display: `${unit} ${entry.amount}`,
      date_utc: now.toISOString().replace(/\.\d+/, ''),
      date_local: now.format(),
    })),
    result: 'OK',
    resultcode: '200',
    status_detail: '',
    total,
    total_display: `${unit} ${total}`,
    unit,
  };
}
