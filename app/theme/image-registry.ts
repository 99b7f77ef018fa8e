/*
 * Gathers the app's pictures under string keys, so that one can be asked for by its role, such as
 * `hvacArrowUp`, rather than by an image path. `baseImages` holds the defaults, and
 * `imageRegistry` lays `brandImages` over them once, when the module loads; where both hold a key,
 * the brand's value wins. `BrandImages` is derived from the defaults, so a key has to exist there
 * before it is part of what a brand may replace. Code that knows its key can read `imageRegistry`
 * directly, while a name that arrives as data goes through `pictureNamed`, which turns away
 * unknown names and entries that aren't single pictures.
 */
import type { ImageSource } from 'expo-image';
import avatarSelection from '#/images/Avatars/selection.svg';
import adult from '#/images/adult.svg';
import arrivalCard from '#/images/arrival_card.svg';
import { avatars } from '#/images/avatars';
import back from '#/images/back.svg';
import backgroundBay from '#/images/background_bay.svg';
import backgroundGarden from '#/images/background_garden.svg';
import backgroundHotel from '#/images/background_hotel.svg';
import bag from '#/images/bag.svg';
import barcode from '#/images/barcode.svg';
import book from '#/images/book.svg';
import brightRoom from '#/images/bright_room.svg';
import bypassImage1 from '#/images/bypass_image1.svg';
import calendar from '#/images/calendar.svg';
import cast from '#/images/cast.svg';
import chat from '#/images/chat.svg';
import clock from '#/images/clock.svg';
import destinationBackground from '#/images/destination_background.svg';
import destinationLogo from '#/images/destination_logo.svg';
import digits from '#/images/digits.svg';
import doorUnlocked from '#/images/door_unlocked.svg';
import dots from '#/images/dots.svg';
import explorerBackground from '#/images/explorer_background.svg';
import expressCheckout from '#/images/express_checkout.svg';
import fan from '#/images/fan.svg';
import film from '#/images/film.svg';
import home from '#/images/home.svg';
import hotel from '#/images/hotel.svg';
import hotelLobbyBg from '#/images/hotel_lobby_bg.svg';
import idCard from '#/images/id_card.svg';
import input from '#/images/input.svg';
import internet from '#/images/internet.svg';
import key from '#/images/key.svg';
import left from '#/images/left.svg';
import lockMaker from '#/images/lock_maker.svg';
import loyaltyStar from '#/images/loyalty_star.svg';
import membershipCard from '#/images/membership_card.svg';
import membershipCardSmall from '#/images/membership_card_small.svg';
import membershipPayment from '#/images/membership_payment.svg';
import menu from '#/images/menu.svg';
import minus from '#/images/minus.svg';
import moon from '#/images/moon.svg';
import mute from '#/images/mute.svg';
import newpromo1 from '#/images/newpromo1.svg';
import newpromo3 from '#/images/newpromo3.svg';
import noRoom from '#/images/no_room.svg';
import passport from '#/images/passport.svg';
import passportSample from '#/images/passport_sample.svg';
import paymentCards from '#/images/payment_cards.svg';
import person from '#/images/person.svg';
import phone from '#/images/phone.svg';
import plus from '#/images/plus.svg';
import promo2 from '#/images/promo2.svg';
import down from '#/images/RoomControls/down.svg';
import lightBulb from '#/images/RoomControls/light_bulb.svg';
import lightBulbOpen from '#/images/RoomControls/light_bulb_open.svg';
import shadeClose from '#/images/RoomControls/shade_close.svg';
import shadeClose2 from '#/images/RoomControls/shade_close2.svg';
import shadeDown from '#/images/RoomControls/shade_down.svg';
import shadeOpen from '#/images/RoomControls/shade_open.svg';
import shadeOpen2 from '#/images/RoomControls/shade_open2.svg';
import shadeUp from '#/images/RoomControls/shade_up.svg';
import shadeUp2 from '#/images/RoomControls/shade_up2.svg';
import tintClose from '#/images/RoomControls/tint_close.svg';
import tintCloseDown from '#/images/RoomControls/tint_close_down.svg';
import tintOpen from '#/images/RoomControls/tint_open.svg';
import tintOpenUp from '#/images/RoomControls/tint_open_up.svg';
import up from '#/images/RoomControls/up.svg';
import restart from '#/images/restart.svg';
import right from '#/images/right.svg';
import { brandImages } from '#/images/SOLVERA/brand-images';
import selfie from '#/images/selfie.svg';
import serviceBell from '#/images/service_bell.svg';
import signature from '#/images/signature.svg';
import snowflake from '#/images/snowflake.svg';
import speaker from '#/images/speaker.svg';
import staffBadge from '#/images/staff_badge.svg';
import sun from '#/images/sun.svg';
import talvenConcierge from '#/images/talven_concierge.svg';
import talvenIcon from '#/images/talven_icon.svg';
import talvenIconBlack from '#/images/talven_icon_black.svg';
import talvenLogo from '#/images/talven_logo.svg';
import tremonaLogo from '#/images/tremona_logo.svg';
import tvBox from '#/images/tv_box.svg';
import tvGuide from '#/images/tv_guide.svg';
import tvRemote from '#/images/tv_remote.svg';
import antenna from '#/images/tvInputs/antenna.svg';
import background from '#/images/tvInputs/background.svg';
import component from '#/images/tvInputs/component.svg';
import hdmi1 from '#/images/tvInputs/hdmi1.svg';
import hdmi2 from '#/images/tvInputs/hdmi2.svg';
import hdmi3 from '#/images/tvInputs/hdmi3.svg';
import razuve from '#/images/tvInputs/razuve.svg';
import vga from '#/images/tvInputs/vga.svg';
import voice from '#/images/voice.svg';
import volume from '#/images/volume.svg';
import wallet from '#/images/wallet.svg';

/** One of the app's own pictures, as picture views take it. */
export type Picture = ImageSource | number;

// The carousels end their list with a blank slide.
type PromotionSlide = { promotion_image: Picture | '' };
/**
 * Has the shape of `PromotionSlide` under another field name, so the two kinds of list can't be
 * exchanged: a slide of one lacks the field that the other requires. The `as BypassSlide[]` in
 * `baseImages` matters to brands too, because `BrandImages` takes its types from there. Without
 * the cast, the element type would be inferred from the one imported picture instead of from this
 * declaration, which also admits a blank slide.
 */
type BypassSlide = { bypass_image: Picture | '' };

/**
 * Keys are also matched against names in data, through `pictureNamed`, so renaming one can leave
 * such a name without a picture although the code still compiles. Several keys share an import:
 * `up` also serves `hvacArrowUp`, `tvVeylaArrowUp` and `ruvelTvremoteUp`. Each is an entry of its
 * own, so a brand that replaces `up` alone leaves the other three on the default arrow. Position
 * counts around `...avatars`: for a name found on both sides, a key written above the spread loses
 * to it and one written below wins.
 */
export const baseImages = {
  // Brand, menu and sign-in
  brandLogo: talvenConcierge,
  brandIcon: talvenIcon,
  aboutBrandIcon: talvenIconBlack,
  talvenLogo,
  useLobbyLogoInLoginOption: false,
  halfPageImagePromotions: [
    { promotion_image: newpromo1 },
    { promotion_image: promo2 },
    { promotion_image: newpromo3 },
  ] as PromotionSlide[],
  bypassSignUpImages: [{ bypass_image: bypassImage1 }] as BypassSlide[],
  dezBackgroundImage: backgroundHotel,
  dezBackgroundImageSmall: backgroundHotel,
  cendynBackgroundImage: backgroundBay,
  cendynBackgroundImageSmall: backgroundBay,
  synXisBackgroundImage: backgroundGarden,
  discoverySymbolIcon: loyaltyStar,
  discoveryIconHighRes: loyaltyStar,
  iconStaffLogin: staffBadge,

  ...avatars,
  avatarSelection,

  // Lobby, hotel choice and explore
  hotel_lobby_bg: hotelLobbyBg,
  hotel_search: hotel,
  explorerBackground,
  tremonaExploreLogo: tremonaLogo,
  destinationExploreLogo: destinationLogo,
  destinationExploreBackground: destinationBackground,
  dontPairAnyRoom: noRoom,

  // Top bar, requests, shop and checkout
  hamburgerButtonThinner: menu,
  mobileKeyIcon: key,
  bell_icon_3: serviceBell,
  item_bag_holder_3: bag,
  expressCheckoutIcon: expressCheckout,
  paymentIcons: paymentCards,
  reloadApp: restart,

  // Room control and the clock screen
  light_bulb: lightBulb,
  light_bulb_open: lightBulbOpen,
  up,
  down,
  shade_open: shadeOpen,
  shade_close: shadeClose,
  shade_up: shadeUp,
  shade_down: shadeDown,
  shade_open2: shadeOpen2,
  shade_close2: shadeClose2,
  shade_up2: shadeUp2,
  tint_open: tintOpen,
  tint_close: tintClose,
  tint_open_up: tintOpenUp,
  tint_close_down: tintCloseDown,
  hvacArrowUp: up,
  hvacArrowDown: down,
  fan,
  dotBg: dots,
  siriIcon: voice,
  ruvelTemperatureMode: snowflake,
  ruvelTemperatureFan: fan,
  moonButtonRuvel: moon,
  sunButtonRuvel: sun,

  // TV remotes
  tv_remote: tvRemote,
  input_antenna: antenna,
  input_component: component,
  input_hdmi1: hdmi1,
  input_hdmi2: hdmi2,
  input_hdmi3: hdmi3,
  input_razuve: razuve,
  input_vga: vga,
  input_background: background,
  input_icon: input,
  mute,
  castingTvIcon: cast,
  appleTvIcon: tvBox,
  audioZonesIcon: speaker,
  tvVeylaVolume: volume,
  tvVeylaUnmute: mute,
  tvVeylaArrowLeft: left,
  tvVeylaArrowRight: right,
  tvVeylaArrowUp: up,
  tvVeylaArrowDown: down,
  ruvelTvremoteGuide: tvGuide,
  ruvelTvremoteBack: back,
  ruvelTvremoteDigits: digits,
  ruvelTvremoteDown: down,
  ruvelTvremoteLeft: left,
  ruvelTvremoteMenu: menu,
  ruvelTvremoteMovies: film,
  ruvelTvremoteMute: mute,
  ruvelTvremoteRight: right,
  ruvelTvremoteUp: up,
  ruvelTvremoteUnmute: volume,
  ruvelTvremotePlus: plus,
  ruvelTvremoteMinus: minus,

  // Date, time and spa pickers
  calendarIconRuvel: calendar,
  timeIconRuvel: clock,
  spabookerBookRuvel: book,

  // Membership and wallet
  silverCard: membershipCard,
  goldCard: membershipCard,
  platinumCard: membershipCard,
  titaniumCard: membershipCard,
  redCard: membershipCard,
  membershipCardSmall,
  appleWalletIcon: wallet,
  membershipPaymentImage: membershipPayment,

  // Check-in documents and identity
  passportMyRequest: passport,
  signatureMyRequest: signature,
  arrivalCardMyRequest: arrivalCard,
  passportSampleImage: passportSample,
  selfiePhotoIcon: selfie,
  idPhotoIcon: idCard,
  nationalIdIcon: idCard,
  foreignerPassportIcon: passport,
  stripeInternet: internet,
  stripeProfile: adult,
  stripePassport: passport,
  stripeEnvironment: brightRoom,

  // Keys and access
  key,
  phone,
  doorUnlocked,
  assaLogo: lockMaker,
  barcodeExample: barcode,

  // Bottom tabs
  ormundHome: home,
  ormundMessageIcon: chat,
  ormundProfileIcon: person,
  skyrillHome: home,
};

/** What a brand may replace. */
export type BrandImages = Partial<typeof baseImages>;

/** Every picture of the app by its key. A build carries one brand's pictures, the ones imported above. */
export const imageRegistry: typeof baseImages = { ...baseImages, ...brandImages };

/** The picture that a name from stored or received data stands for, if it is one's. */
export function pictureNamed(name: string): Picture | undefined {
  // Looks at own keys only, since a plain object also answers to names that it inherits. For
  // `constructor` or `toString` a direct read would give a function, which is neither a boolean
  // nor an array and would pass the last check as if it were a picture. Names have to match
  // exactly, including case, and one without an entry gives undefined, so a caller must be ready
  // to have nothing to show.
  if (!Object.hasOwn(imageRegistry, name)) return undefined;
  // The cast is justified only by the check above, because the compiler can't tell by itself that
  // a string is one of the keys. As `name` may be any of them, `entry` gets the union of the value
  // types in the registry: pictures, a boolean switch and lists of slides. The next line narrows
  // that union down to `Picture`.
  const entry = imageRegistry[name as keyof typeof imageRegistry];
  // `useLobbyLogoInLoginOption` holds a boolean and `halfPageImagePromotions` an array, so both
  // names give undefined. That is the same answer as for an unknown name, and a caller can't tell
  // the cases apart. The test goes by the kind of value and not by the key: another switch or list
  // needs no change here, while an entry of a new kind, such as a nested group of pictures, would
  // need a check of its own.
  return typeof entry === 'boolean' || Array.isArray(entry) ? undefined : entry;
}
