/*
 * Draws the rows that the pages of a request are put together from: summary, staff, place,
 * amounts, notes, items and photos. The parts keep no state and take their texts as props, with
 * amounts already formatted by the caller. Most missing texts fall back to an empty string or drop
 * their element, so a page can pass on what a record lacks. Only the photos react to a press, and
 * they open the viewer through `navigate`.
 */
import { Pressable, View } from 'react-native';
import { getImageUrl } from '#/core/backend/image-url';
import { isValidURL } from '#/core/utils/links';
import { navigate } from '#/navigation/navigation-service';
import { color } from '#/theme/color';
import type { Picture } from '#/theme/image-registry';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import type { ExtraCharge, RequestPicture } from '../request-records';
import { GLYPH, styles } from './parts.styles';
import { splitNote } from './texts';

export const Separator = () => <View style={styles.separator} />;

interface SummaryProps {
  icon?: string;
  title: string;
  /**
   * An empty text or 0 draws no price.
   */
  price?: string | number;
  /** The hotel's accent. */
  tint: string;
}

/**
 * The price is tested with a ternary because `&&` would hand a bare 0 to the row, and React Native
 * can't draw a number outside a text.
 */
export const SummaryRow = ({ icon, title, price, tint }: SummaryProps) => (
  <View style={styles.row}>
    <Icon name={icon} size={GLYPH} color={tint} />
    <View style={styles.fill}>
      <AppText noTranslate numberLines={2} style={styles.title}>
        {title}
      </AppText>
    </View>
    {price ? (
      <AppText noTranslate style={[styles.price, { color: tint }]}>
        {String(price)}
      </AppText>
    ) : null}
  </View>
);

interface StaffProps {
  /**
   * An empty text means no picture; `StaffRow` turns it into `undefined` before it reaches the
   * image.
   */
  avatar?: Picture | '';
  name: string;
  role: string;
  status: string;
  tint: string;
  /** Shown as it is; the pages of a request say it in English. */
  statusLabel?: string;
}

/** Who sees to it, and where it stands. */
export const StaffRow = ({ avatar, name, role, status, tint, statusLabel = 'Status' }: StaffProps) => (
  <View style={styles.row}>
    <ImagesComponent source={avatar || undefined} style={styles.avatar} />
    <View style={styles.fill}>
      <AppText noTranslate numberLines={1} style={styles.name}>
        {name}
      </AppText>
      <AppText noTranslate style={styles.role}>
        {role}
      </AppText>
    </View>
    <View style={styles.end}>
      <AppText noTranslate style={[styles.label, styles.atEnd]}>
        {statusLabel}
      </AppText>
      <AppText noTranslate style={[styles.status, { color: tint }]}>
        {status}
      </AppText>
    </View>
  </View>
);

export const AssignedLabel = ({ text = 'Assigned To' }: { text?: string }) => (
  <AppText noTranslate style={styles.label}>
    {text}
  </AppText>
);

interface PropertyProps {
  /**
   * Without it the row has no line above it, not even the usual "Assigned To".
   */
  label?: string;
  picture?: Picture | '';
  name?: string;
}

/** The hotel that it was asked of. */
export const PropertyRow = ({ label, picture, name = '' }: PropertyProps) => (
  <>
    {label && <AssignedLabel text={label} />}
    <View style={styles.row}>
      <ImagesComponent source={picture || undefined} style={styles.avatar} />
      <View style={styles.fill}>
        <AppText noTranslate numberLines={1} style={styles.name}>
          {name}
        </AppText>
      </View>
    </View>
  </>
);

interface PlaceProps {
  place?: string;
  /** Without a room the place may still be known. */
  hasGlyph?: boolean;
  time: string;
  tint: string;
}

/**
 * `hasGlyph` follows `place` unless it is given, which works because parameter defaults are
 * evaluated from left to right. With no place the arrow goes, but the empty text stays and the
 * time keeps to the far end.
 */
export const PlaceRow = ({ place = '', hasGlyph = Boolean(place), time, tint }: PlaceProps) => (
  <View style={[styles.row, styles.line]}>
    {hasGlyph && <Icon name="location-arrow" size={GLYPH} color={tint} />}
    <AppText noTranslate numberLines={1} style={[styles.place, { color: tint }]}>
      {place}
    </AppText>
    <View style={styles.fillEnd}>
      <AppText noTranslate numberLines={1} style={styles.time}>
        {time}
      </AppText>
    </View>
  </View>
);

interface AmountProps {
  label: string;
  /**
   * Formatted by the caller, currency included; the row only writes it.
   */
  amount: string;
  /**
   * Puts label and amount in the same `total` style; otherwise each has a style of its own.
   */
  isTotal?: boolean;
}

export const AmountRow = ({ label, amount, isTotal }: AmountProps) => (
  <View style={[styles.row, styles.line]}>
    <View style={styles.fill}>
      <AppText noTranslate style={isTotal ? styles.total : styles.text}>
        {label}
      </AppText>
    </View>
    <AppText noTranslate style={isTotal ? styles.total : styles.amount}>
      {amount}
    </AppText>
  </View>
);

/** "Service charge (10%)" */
export const chargeLabel = ({ title = '', type, value }: ExtraCharge) =>
  type === 'percent' ? `${title} (${value}%)` : title;

interface NotesProps {
  lines?: readonly string[];
  /**
   * Reaches the value alone; the label is left as it came.
   */
  isUpperCase?: boolean;
  /** Free texts aren't split. */
  isWhole?: boolean;
}

/** "Time: 10:30" in two columns. */
export const Notes = ({ lines = [], isUpperCase, isWhole }: NotesProps) =>
  lines.map((line, index) => {
    // A whole line goes in as the label, so even "Time: 10:30" stays in one column. Split, it
    // gives "Time" and "10:30". A line without ": " has an empty value and draws no second column.
    const { label, value } = isWhole ? { label: line, value: '' } : splitNote(line);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines of one text never move
      <View key={index} testID={`noteRow${index}`} style={[styles.row, styles.top, styles.line]}>
        <View style={styles.fill}>
          <AppText noTranslate style={styles.noteLabel}>
            {label}
          </AppText>
        </View>
        {value ? (
          <View style={styles.fillEnd}>
            <AppText noTranslate upperCase={isUpperCase} style={styles.text}>
              {value}
            </AppText>
          </View>
        ) : null}
      </View>
    );
  });

interface ItemProps {
  /**
   * Left out, the line begins with a plain "x".
   */
  quantity?: number;
  name?: string;
  /** A line for each option. */
  options?: readonly string[];
  price: string;
}

/** One thing that was ordered. */
export const ItemRow = ({ quantity, name = '', options = [], price }: ItemProps) => (
  <View style={[styles.row, styles.top, styles.line]}>
    <AppText noTranslate style={styles.quantity}>
      {`${quantity ?? ''}x`}
    </AppText>
    <View style={styles.fill}>
      <AppText noTranslate style={styles.name}>
        {name}
      </AppText>
      {options.filter(Boolean).map((option) => (
        <AppText key={option} noTranslate style={styles.small}>
          {option}
        </AppText>
      ))}
    </View>
    <AppText noTranslate style={styles.amount}>
      {price}
    </AppText>
  </View>
);

/** What the guest has shown the hotel. A picture opens as large as the screen. */
export function PhotoItem({ photos }: { photos?: readonly RequestPicture[] }) {
  // Without photos the separator and the heading are left out too.
  if (!photos?.length) return null;
  // Photos without a `url` are dropped, but each of the rest keeps its place in `photos` as its
  // `id`, since the two lists may differ in length.
  const addresses = photos.flatMap(({ url }, id) => (url ? [{ id, url }] : []));
  // Turns a place among the photos into an index in the viewer's list. With three photos and no
  // `url` on the second, the list holds the ids 0 and 2, so a press on the third, position 2,
  // opens index 1.
  const open = (position: number) =>
    navigate('ImageViewerModal', {
      imageUrls: addresses,
      imageIndex: addresses.findIndex(({ id }) => id === position),
      backgroundColor: color.paper,
      closeColor: 'Black',
    });
  return (
    <>
      <Separator />
      <AppText noTranslate role="heading" style={styles.heading}>
        Images
      </AppText>
      <AppText style={styles.hint}>TAB_TO_ENLARGE</AppText>
      <View style={styles.photos}>
        {photos.map(({ url, title }, position) =>
          isValidURL(url) ? (
            <Pressable
              // biome-ignore lint/suspicious/noArrayIndexKey: a picture is known by its place
              key={position}
              role="button"
              aria-label={title || `Images ${position + 1}`}
              onPress={() => open(position)}
              style={styles.photo}
            >
              <ImagesComponent source={{ uri: getImageUrl(url) ?? '' }} style={styles.picture} />
              <AppText noTranslate numberLines={1} style={styles.hint}>
                {title ?? ''}
              </AppText>
            </Pressable>
          ) : null,
        )}
      </View>
    </>
  );
}
