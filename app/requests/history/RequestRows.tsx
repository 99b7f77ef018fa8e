/*
 * Draws the two kinds of card in the history, one for a request and one for a basket. The texts
 * come ready from rowFacts and cartFacts, so the rows only lay them out, with the parts that the
 * detail page also has. Both take the same look and pass it on to cardStyle.
 */
import { Pressable, View } from 'react-native';
import { translate } from '#/i18n/translate';
import { AppText } from '#/widgets/AppText';
import { AssignedLabel, PlaceRow, Separator, StaffRow, SummaryRow } from '../detail/parts';
import { styles as parts } from '../detail/parts.styles';
import type { PendingCart, RequestRecord } from '../request-records';
import { styles } from './RequestRows.styles';
import { cartFacts, rowFacts } from './row-facts';

interface Look {
  /** The hotel's accent. */
  tint: string;
  /**
   * Without it the card sets no background of its own.
   */
  background?: string;
  onPress: () => void;
}

/**
 * Later entries win, so the hotel's background goes over the card's style. A false or undefined
 * last entry adds nothing.
 */
const cardStyle = ({ background }: Look, isPressed?: boolean) => [
  styles.card,
  { backgroundColor: background },
  isPressed && styles.pressed,
];

/**
 * The rest gathers tint, background and onPress, which is just what cardStyle takes.
 */
export function RequestRow({ request, ...look }: Look & { request: RequestRecord }) {
  const { icon, title, price, staff, status, place, time } = rowFacts(request);
  const { tint, onPress } = look;
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => cardStyle(look, pressed)}>
      <SummaryRow icon={icon} title={title} price={price} tint={tint} />
      <Separator />
      <AssignedLabel text={translate('ASSIGNED_TO')} />
      <StaffRow {...staff} status={status} statusLabel={translate('STATUS')} tint={tint} />
      <PlaceRow place={place} time={time} tint={tint} />
    </Pressable>
  );
}

/** A basket that was left. */
export function CartRow({ cart, isOpening, ...look }: Look & { cart: PendingCart; isOpening: boolean }) {
  // A basket has no staff, place or status in its facts, so the lower row shows its time and a
  // fixed PENDING.
  const { icon, title, price, time } = cartFacts(cart);
  const { tint, onPress } = look;
  // While isOpening is true the card stays dimmed after the finger has lifted, so the guest sees
  // that the press was taken.
  return (
    <Pressable
      role="button"
      aria-busy={isOpening}
      onPress={onPress}
      style={({ pressed }) => cardStyle(look, pressed || isOpening)}
    >
      <SummaryRow icon={icon} title={title} price={price} tint={tint} />
      <Separator />
      <View style={parts.row}>
        <View style={parts.fill}>
          <AppText noTranslate style={parts.label}>{`${translate('CREATED')}: ${time}`}</AppText>
        </View>
        <View style={parts.end}>
          <AppText style={[parts.label, parts.atEnd]}>STATUS</AppText>
          <AppText style={[parts.status, { color: tint }]}>PENDING</AppText>
        </View>
      </View>
    </Pressable>
  );
}
