/*
 * Shows a pre-check-in as rows of labels and values, followed by the documents that belong to it.
 * A summary with price, staff and place comes first, unless the surrounding page has given it
 * already. preCheckinData works out the rows; the document pictures are fixed images from the
 * registry, not the guest's own.
 */
import { View } from 'react-native';
import type { Presets } from '#/core/records';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { imageRegistry, type Picture } from '#/theme/image-registry';
import { getScreenHeight, metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import type { RequestRecord } from '../request-records';
import { moneyOf } from './order-money';
import { AssignedLabel, PlaceRow, Separator, StaffRow, SummaryRow } from './parts';
import { styles } from './parts.styles';
import { preCheckinData } from './pre-checkin-rows';
import { getRequestDetailData } from './shapers';

interface Props {
  item?: RequestRecord | null;
  presets?: Presets | null;
  /** "userOrderHistory": the page around it has said already what it is. */
  source?: string;
  /**
   * Passed on to the measuring of the screen, from which the document boxes get their height.
   */
  isLandscape?: boolean;
}

/**
 * The total from moneyOf comes first, and the cost from the shaped record steps in when that total
 * is empty or zero. A location name likewise wins over the room number.
 */
function Summary({ item, presets }: { item: RequestRecord; presets?: Presets | null }) {
  const request = getRequestDetailData(item, presets);
  // Renamed to tint because `color` is already the imported theme.
  const { color: tint, cost, locationName, roomNumber } = request;
  return (
    <>
      <SummaryRow icon={request.icon} title={request.title} price={moneyOf(item).total || cost} tint={tint} />
      <Separator />
      <AssignedLabel text={translate('ASSIGNED_TO')} />
      <StaffRow
        avatar={request.avatar}
        name={request.staffName}
        role={request.staffRole}
        status={request.status}
        statusLabel={translate('STATUS')}
        tint={tint}
      />
      <PlaceRow place={locationName || roomNumber} time={request.createTime} tint={tint} />
      <Separator />
    </>
  );
}

/** One document that the hotel has; its picture is never shown. */
const Document = ({ picture, label, height }: { picture: Picture; label: string; height: number }) => (
  <View style={[styles.document, { height }]}>
    <View style={styles.documentBox}>
      <ImagesComponent source={picture} resizeMode="contain" style={styles.documentPicture} />
      <Icon name="check-circle" size={metrics.icons.small} color={color.lineGreen} style={styles.check} />
    </View>
    <AppText style={styles.hint}>{label}</AppText>
  </View>
);

/**
 * Passport and signature appear for each record, the arrival card only when the record's data
 * holds one. Labels serve as row keys, so they must differ within one record.
 */
export function PreCheckinRequestDetail({ item, presets, source, isLandscape }: Props) {
  // Nothing is drawn without a record; past this point the helpers can count on one.
  if (!item) return null;
  // A box takes 22% of the height: a screen of 800 gives 176.
  const height = 0.22 * getScreenHeight(isLandscape);
  return (
    <>
      {source !== 'userOrderHistory' && <Summary item={item} presets={presets} />}
      {preCheckinData(item).map(([label, value]) => (
        <View key={label} style={[styles.row, styles.line]}>
          <View style={styles.fill}>
            <AppText style={styles.text}>{label}</AppText>
          </View>
          <View style={styles.fillEnd}>
            <AppText noTranslate style={styles.text}>
              {value}
            </AppText>
          </View>
        </View>
      ))}
      <Separator />
      <AppText role="heading" style={styles.heading}>
        SUBMIT_INFORMATION
      </AppText>
      <View style={styles.documents}>
        <Document picture={imageRegistry.passportMyRequest} label="PASSPORT" height={height} />
        {item.data?.arrival_card ? (
          <Document picture={imageRegistry.arrivalCardMyRequest} label="ARRIVAL_CARD" height={height} />
        ) : null}
        <Document picture={imageRegistry.signatureMyRequest} label="SIGNATURE" height={height} />
      </View>
      <Separator />
    </>
  );
}
