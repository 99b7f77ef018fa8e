/*
 * Shows one history entry in full. The entry arrives whole in the route's params, so nothing is
 * fetched. Its record decides which body is taken from a table, and that body gets the entry as
 * its only prop. Plain requests, shop orders and pre-check-ins start with the same Head, while the
 * other bodies do without it.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { isRTL } from '#/platform/direction';
import { type Body, bodyOf } from '#/requests/detail/bodies';
import { PreCheckinRequestDetail } from '#/requests/detail/PreCheckinRequestDetail';
import { AmountRow, ItemRow, Notes, PlaceRow, PropertyRow, Separator, SummaryRow } from '#/requests/detail/parts';
import { SpaBookerOrderDetail } from '#/requests/detail/SpaBookerOrderDetail';
import { linesOf } from '#/requests/detail/texts';
import { WebStoreDetail } from '#/requests/detail/WebStoreDetail';
import type { UserHistoryItem } from '#/requests/request-records';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { billOf } from './bill';
import { isPaidElsewhere } from './history-entry';
import { MemberEventDetail } from './MemberEventDetail';
import { styles } from './UserHistoryOrder.styles';
import { webStoreOf } from './web-store-order';

interface BodyProps {
  entry: UserHistoryItem;
}

/**
 * The price may be left out, as pre-check-ins do.
 */
function Head({ entry, price }: BodyProps & { price?: string }) {
  const { fIcon, fTitle = '', pColor = '', fAvatar, propertyName, roomNumber, fCreatedTime = '' } = entry;
  return (
    <>
      <SummaryRow icon={fIcon} title={fTitle} price={price} tint={pColor} />
      <Separator />
      <PropertyRow label={translate('REQUESTED_AT')} picture={fAvatar} name={propertyName} />
      <PlaceRow place={roomNumber} time={fCreatedTime} tint={pColor} />
      <Separator />
    </>
  );
}

/**
 * For an order paid elsewhere, the notes in its details come first. Only null or undefined lets
 * the entry's own note through: an empty list of lines would still win.
 */
const notesOf = ({ item = {}, note }: UserHistoryItem) =>
  (isPaidElsewhere(item) ? linesOf(item.details?.notes) : undefined) ?? note;

const PlainRequest = ({ entry }: BodyProps) => (
  <>
    <Head entry={entry} price={entry.tCost} />
    <Notes lines={notesOf(entry)} isUpperCase />
  </>
);

/**
 * billOf gives an item's options as one string while ItemRow takes a list, so they are taken out
 * and wrapped. The sums appear only if tCost isn't empty. The total is tCost itself, worked out by
 * amountOf rather than added up from the rows, so billOf has to give the subtotal in matching
 * units.
 */
function ShopOrder({ entry }: BodyProps) {
  const { items, subtotal, charges } = billOf(entry);
  return (
    <>
      <Head entry={entry} price={entry.tCost} />
      {items.map(({ options = '', ...ordered }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same thing may be ordered twice
        <ItemRow key={index} {...ordered} options={[options]} />
      ))}
      <Separator />
      {entry.tCost ? (
        <>
          <AmountRow label="Subtotal" amount={subtotal} />
          {charges.map((charge, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two charges may share a name
            <AmountRow key={index} {...charge} />
          ))}
          <Separator />
          <AmountRow isTotal label="Total" amount={entry.tCost} />
        </>
      ) : null}
      <Notes lines={notesOf(entry)} isUpperCase />
    </>
  );
}

/**
 * The Record type demands a body for each name in Body: adding a name there fails to compile until
 * it has an entry here.
 */
const bodies: Record<Body | 'memberEvent', (props: BodyProps) => ReactNode> = {
  webStore: ({ entry }) => <WebStoreDetail item={webStoreOf(entry)} />,
  // How it was paid doesn't matter in this list: the page counts as its row does.
  spa: ({ entry }) => (
    <SpaBookerOrderDetail
      item={{ ...entry, item: { ...entry.item, payment_method_type: undefined } }}
      source="userOrderHistory"
    />
  ),
  preCheckin: ({ entry }) => (
    <>
      <Head entry={entry} />
      <PreCheckinRequestDetail item={entry.item} source="userOrderHistory" />
    </>
  ),
  memberEvent: MemberEventDetail,
  request: PlainRequest,
  cart: ShopOrder,
};

/**
 * Both fields must match. Other guest requests are left to bodyOf.
 */
const isMemberEvent = ({ fKind, fName }: UserHistoryItem) => fKind === 'guest_request' && fName === 'member_event';

/** One order or request of the past, in full. */
export function UserHistoryOrderDetail({ navigation, route }: ScreenProps<'UserHistoryOrderDetail'>) {
  // Params or entry may be missing. An empty entry then takes their place, and the page still
  // renders with whatever body bodyOf picks.
  const { userHistoriesPayloadItem: entry = {} } = route.params ?? {};
  // A copy, so the entry in the route's params keeps its payment method while bodyOf chooses
  // without seeing one.
  const record = { ...entry.item, payment_method_type: undefined };
  // A web store record wins over a member event: an entry that is both goes to bodyOf. The
  // components come from a table outside the function, so a new render keeps the same one mounted.
  const Detail = bodies[isMemberEvent(entry) && record.type !== 'webstore' ? 'memberEvent' : bodyOf(record)];

  return (
    <View style={styles.page}>
      <StatusBarStyle screenName="user-profile" />
      <Pressable
        role="button"
        aria-label={`${translate('BACK')}, ${translate('ACCOUNT_ACTIVITY')}`}
        style={styles.band}
        onPress={() => navigation.goBack()}
      >
        <Icon name={isRTL() ? 'chevron-right' : 'chevron-left'} size={16} color={color.textSmall} />
        <AppText upperCase style={styles.bandText}>
          ACCOUNT_ACTIVITY
        </AppText>
      </Pressable>
      <ScrollView bounces={false} contentContainerStyle={styles.detail}>
        <Detail entry={entry} />
      </ScrollView>
    </View>
  );
}
