/*
 * Collects the details of a stay and opens the chosen hotel's booking page with them. Dates,
 * counts and promo code live in one object from useStay(), which the fields for them alter through
 * change(), while the hotel and the arrival as a Date are held beside it. The hotel and the days
 * come back from modals, through callbacks handed over in the navigation params. search() then has
 * bookingAddress() build the address, or shows an alert when there is no page to open.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { KeyboardAvoidingView, Pressable, ScrollView, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { isRTL } from '#/platform/direction';
import { showAlert } from '#/platform/touch/alert';
import type { CompanyHotel } from '#/property/company-slice';
import { openBookingPage } from '#/property/hotel-choice';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon, type IconType } from '#/widgets/icons/Icon';
import type { ChosenDay } from '#/widgets/pickers/CalendarPickerModal';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { styles } from './BookYourHotel.styles';
import { bookingAddress, DAY, type Stay } from './booking-address';

/**
 * Length of the stay that is filled in at the start and again after each choice of an arrival.
 */
const NIGHTS = 2;

/**
 * label is a translation key, whereas value is shown as it stands, so a caller has to translate a
 * hint first.
 */
interface BoxProps {
  label: TranslationKey;
  glyph: string;
  type?: IconType;
  value: string;
  isHint?: boolean;
  onPress: () => void;
}

/**
 * Looks like a field but is a button: nothing is typed here, and a press leads to a picker. The
 * spoken name joins label and value, so that a screen reader tells what is chosen as well as what
 * the box is for.
 */
const Box = ({ label, glyph, type, value, isHint, onPress }: BoxProps) => (
  <View style={styles.half}>
    <AppText upperCase style={styles.label}>
      {label}
    </AppText>
    <Pressable
      role="button"
      aria-label={`${translate(label)}: ${value}`}
      onPress={onPress}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      <Icon type={type} name={glyph} size={20} color={color.titleTextColor} />
      <AppText noTranslate numberLines={2} style={[styles.value, isHint && styles.hint]}>
        {value}
      </AppText>
    </Pressable>
  </View>
);

/**
 * These names are also keys of Stay, which lets one counter read stay[kind] and write the same key
 * back.
 */
type Counted = 'rooms' | 'adults' | 'children' | 'infants';

/**
 * least is the lowest count that can be reached: one room and one adult remain, while children and
 * infants go down to 0. There is no upper limit.
 */
const counters: Record<Counted, { label: TranslationKey; least: number; clue?: TranslationKey }> = {
  rooms: { label: 'ROOMS', least: 1 },
  adults: { label: 'ADULTS', least: 1 },
  children: { label: 'CHILDREN', least: 0, clue: 'CLUE_CHILDREN_TEXT' },
  infants: { label: 'INFANT', least: 0, clue: 'CLUE_INFANT_TEXT' },
};

/**
 * Keeps no count of its own. It shows the one it is given and reports the wanted one through
 * onCount, so the stay remains the single source.
 */
function Counter({ kind, count, onCount }: { kind: Counted; count: number; onCount: (count: number) => void }) {
  const { label, least, clue } = counters[kind];
  // Each button carries the count it leads to. With one adult, minus leads to 0, which is below
  // the least of 1, so it is faded and can't be pressed, while plus leads to 2.
  const drawStep = (sign: '−' | '+', next: number) => (
    <Pressable
      role="button"
      aria-label={`${translate(label)} ${sign}`}
      disabled={next < least}
      onPress={() => onCount(next)}
      style={({ pressed }) => [styles.step, pressed && styles.pressed, next < least && styles.off]}
    >
      <Icon type="ion-icon" name={sign === '+' ? 'ios-add' : 'ios-remove'} size={22} color={color.charcoal} />
    </Pressable>
  );
  return (
    <View style={styles.half}>
      <AppText upperCase style={styles.label}>
        {label}
      </AppText>
      <View style={styles.counter}>
        {drawStep('−', count - 1)}
        <AppText noTranslate aria-live="polite" style={styles.count}>
          {String(count)}
        </AppText>
        {drawStep('+', count + 1)}
      </View>
      {clue && <AppText style={styles.clue}>{clue}</AppText>}
    </View>
  );
}

const PROMOTIONS: { value: string; label: TranslationKey }[] = [
  { value: '1', label: 'PROMOTION' },
  { value: '2', label: 'TRAVEL_AGENT' },
  { value: '3', label: 'CORPORATE' },
  { value: '4', label: 'GROUP' },
];

/**
 * A list that unfolds below its box. Pressing the box again folds it and keeps the choice, and
 * choosing an entry folds it too.
 */
function PromotionKind() {
  const [chosen, setChosen] = useState<string>();
  const [isOpen, setOpen] = useState(false);
  // Before the first choice nothing is found, and the box shows its fallback in the hint colour.
  const label = PROMOTIONS.find(({ value }) => value === chosen)?.label;
  return (
    <View style={styles.half}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.box}>
        <AppText numberLines={2} style={[styles.value, !label && styles.hint]}>
          {label ?? 'PROMOTION'}
        </AppText>
        <Icon name="caret-down" size={16} color={color.titleTextColor} />
      </Pressable>
      {isOpen && (
        <View style={styles.options}>
          {PROMOTIONS.map((promotion) => (
            <Pressable
              key={promotion.value}
              role="button"
              style={({ pressed }) => [styles.option, pressed && styles.pressed]}
              onPress={() => {
                setChosen(promotion.value);
                setOpen(false);
              }}
            >
              <AppText style={styles.value}>{promotion.label}</AppText>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The first stay is worked out once, when the screen mounts: opened on 30/03/2027, it runs until
 * 01/04/2027. Changes are merged into the latest stay, so two in quick succession both hold and
 * the keys left out keep their values.
 */
function useStay() {
  const [stay, setStay] = useState<Stay>(() => ({
    checkIn: dayjs().format(DAY),
    checkOut: dayjs().add(NIGHTS, 'day').format(DAY),
    rooms: 1,
    adults: 2,
    children: 0,
    infants: 0,
    promoCode: '',
  }));
  return { stay, change: (changes: Partial<Stay>) => setStay((before) => ({ ...before, ...changes })) };
}

/** A stay in one of the company's hotels, which its booking page opens with. */
export function BookYourHotel({ navigation }: ScreenProps<'BookYourHotel'>) {
  const presets = useAppSelector(switchLevelPresets);
  const destinations = useAppSelector((state) => state.company.companyPropertyListPayload);
  const [hotel, setHotel] = useState<CompanyHotel>();
  // The same day as stay.checkIn after a choice, but as a Date, which the calendar gets as
  // selectedMinDate. It is undefined until an arrival has been chosen, even though checkIn starts
  // with today.
  const [arrival, setArrival] = useState<Date>();
  const { stay, change } = useStay();
  const barColor = getPresetByKey(null, presets, 'app_top_nav_bg_color', color.primary);
  const barInk = getPresetByKey(null, presets, 'app_brand_text_top_nav', color.white);

  // The setter itself is the callback, so the hotel that the modal hands to onPress is the one
  // shown and searched for.
  const chooseHotel = () => navigate('GroupSearchModal', { onPress: setHotel, dataSection: destinations });

  const { checkIn, checkOut } = stay;
  function chooseDay(pickerStatus: 'checkin' | 'checkout', onPress: (day: ChosenDay) => void) {
    // Only the choice of a departure is bound to an earliest day.
    const selectedMinDate = pickerStatus === 'checkout' ? arrival : undefined;
    navigate('CalendarPickerModal', {
      onPress,
      currentScreen: 'bookYourHotel',
      pickerStatus,
      selectedMinDate,
      checkIn,
      checkOut,
    });
  }
  // Moves the departure along with the arrival, so that it can't be left lying before it. Choosing
  // 10/05/2027 sets the departure to 12/05/2027, which also replaces one picked earlier. Both go
  // into a single change, in the DAY form that the booking address parses strictly.
  function arrive({ timestamp }: ChosenDay) {
    const day = dayjs(timestamp);
    setArrival(day.toDate());
    change({ checkIn: day.format(DAY), checkOut: day.add(NIGHTS, 'day').format(DAY) });
  }
  // Touches the departure alone; the arrival stays as it was.
  const leave = ({ timestamp }: ChosenDay) => change({ checkOut: dayjs(timestamp).format(DAY) });

  function search() {
    // The brand goes along because one of the booking engines picks its theme by it.
    if (hotel?.booking_url) return openBookingPage(bookingAddress(hotel.booking_url, stay, hotel.brand_id));
    // A hotel with a name but no booking page gets its own message. Without a name the box above
    // still shows its hint, so the message asks for a destination.
    const reason = hotel?.property_name ? 'NO_BOOKING_HERE' : 'SELECT_DESTINATION_FIRST';
    showAlert(translate('ERROR'), translate(reason), [{ text: translate('OK') }]);
  }

  // Draws one row for the kinds it is given. The computed key makes each counter change its own
  // number and nothing else in the stay.
  const drawCounters = (...kinds: Counted[]) => (
    <View style={styles.row}>
      {kinds.map((kind) => (
        <Counter key={kind} kind={kind} count={stay[kind]} onCount={(count) => change({ [kind]: count })} />
      ))}
    </View>
  );

  // The bar's colour sits on the outermost view so that it also fills the strip behind the status
  // bar. The bottom edge is left out of the safe area, which lets the page's colour run to the
  // foot of the screen, and the form's own padding makes up for that inset. With
  // keyboardShouldPersistTaps a press on the search button counts at once while the keyboard is
  // open, where it would otherwise just close the keyboard.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="siri-list" />
      <Pressable role="button" aria-label={translate('BACK')} onPress={() => navigation.goBack()} style={styles.bar}>
        <Icon type="ion-icon" name={isRTL() ? 'arrow-forward' : 'arrow-back'} size={24} color={barInk} />
        <AppText role="heading" color={barInk} style={styles.title}>
          BOOK_NOW
        </AppText>
      </Pressable>
      <KeyboardAvoidingView style={styles.page} behavior="padding">
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          <View style={styles.row}>
            <Box
              label="BOOK_YOUR_HOTEL"
              glyph="globe"
              value={hotel?.property_name || translate('TYPE_YOUR_DESTINATION')}
              isHint={!hotel?.property_name}
              onPress={chooseHotel}
            />
          </View>
          <View style={styles.row}>
            <Box label="CHECK_IN" glyph="calendar" value={checkIn} onPress={() => chooseDay('checkin', arrive)} />
            <Box label="CHECK_OUT" glyph="calendar" value={checkOut} onPress={() => chooseDay('checkout', leave)} />
          </View>
          {drawCounters('rooms', 'adults')}
          {drawCounters('children', 'infants')}
          <View style={styles.row}>
            <PromotionKind />
            <View style={styles.half}>
              <TextInput
                value={stay.promoCode}
                onChangeText={(promoCode) => change({ promoCode })}
                aria-label={translate('PROMO_CODE')}
                placeholder={translate('PROMO_CODE')}
                placeholderTextColor={color.titleTextColor}
                autoCapitalize="characters"
                autoCorrect={false}
                style={[styles.value, styles.box]}
              />
            </View>
          </View>
          <AppButton
            preset="ROUNDED_BUTTON"
            label="SEARCH"
            uppercase
            size="85%"
            bgColor={getPresetByKey(null, presets, 'app_home_color_primary', color.primary)}
            style={styles.search}
            textStyle={styles.searchText}
            onPress={search}
          />
          <ImagesComponent
            useAnimated
            source={imageRegistry.tremonaExploreLogo}
            resizeMode="contain"
            tintColor={color.titleTextColor}
            style={styles.logo}
          />
        </ScrollView>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}
