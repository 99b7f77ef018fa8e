/*
 * Builds the complete default text styles from a set of faces and already scaled sizes.
 * `defaultStyle` starts from a fresh `sharedStyles()` object and lays the role texts and the
 * screen groups over it; `typographyOf` then lays the brand's own styles over that same object.
 * Parts without a default look are still present as empty objects, which gives a brand a typed
 * place to fill. The types are derived from the builders, so a key added to a builder also widens
 * `TextRole` or `TypographyStyle`. `overlay` writes into its first argument and returns it, so
 * that argument must be an object that nothing else relies on.
 */
import type { DimensionValue, TextStyle } from 'react-native';
import { translate } from '#/i18n/translate';
import { color } from './color';
import { imageRegistry, type Picture } from './image-registry';
import type { Families, Sizes } from './typography';
import { normalize } from './typography-scale';

/** Empty where a brand shows none. */
type OptionalPicture = Picture | '';
/**
 * Taken from React Native's own style type, so it allows the values that a text style accepts.
 * `typography.ts` uses it to type its default transforms; without it a default of 'none' would be
 * inferred as a plain string, which a text style does not accept.
 */
export type TextTransform = TextStyle['textTransform'];

/** Puts `top` over `base`. A spread would freeze its texts, which are getters, in one language. */
export const overlay = <Base extends object, Top extends object>(base: Base, top: Top) =>
  Object.defineProperties(base, Object.getOwnPropertyDescriptors(top)) as Base & Top;

/** Parts that have no style of their own: room for a brand's. */
const plain = <Part extends string>(...parts: Part[]) =>
  Object.fromEntries(parts.map((part) => [part, {}])) as Record<Part, TextStyle>;

/**
 * Returns its argument unchanged; the work is done by the types. The literal is checked as a
 * `TextStyle` and also takes on that wide type. Without it, `topBar` in `lobby` would be typed by
 * its single `fontWeight`, and a brand that gives it a `fontSize` instead, as Solvera does, would
 * not compile.
 */
const style = (own: TextStyle) => own;
/**
 * One object stands behind several entries, among them `viewDetailsInteractiveMap` and
 * `subtitleWordDez`. Replace an entry to change it: writing into the object would change all the
 * others, for every set built from these defaults.
 */
const uppercase = style({ textTransform: 'uppercase' });
/**
 * The casts widen the empty strings, so that a brand may put 'icon' or 'image', or a picture,
 * where the default has none. `modeButton` and `fanButton` hold this same object, so it must be
 * replaced and not written to.
 */
const noIcon = { iconType: '' as '' | 'icon' | 'image', icon: '', image: '' as OptionalPicture, color: '' };

/** Texts by their role, as `AppText` looks them up. */
const textRoles = (type: Families, size: Sizes) => {
  // `more` is spread last, so it could also override the face or the size; left undefined, it adds
  // nothing. `fontSize` is used as it comes because `size` is scaled beforehand. A `lineHeight` in
  // `more` is a raw number and needs its own `normalize`. It does not follow the size either: a
  // brand that enlarges `$left_menu_title` still gets a line of `normalize(18)`.
  const text = (fontFamily: string, fontSize: number, more?: TextStyle): TextStyle => ({
    fontFamily,
    fontSize,
    ...more,
  });
  // Only the `title` and `normal` faces are used here, so a brand that changes just `regular`
  // leaves these roles as they are. The dock clock and `locate_device` roles name no face at all
  // and take nothing from `type`. Most roles have a size of their own name, but some borrow:
  // `number_chat_icon` follows `$instruction_small`, so changing that size changes both.
  // `regularBold` gets its look from the title face, not from a `fontWeight`.
  return {
    top_bar_title: text(type.normal, size.$top_bar_title),
    left_menu_title: text(type.normal, size.$left_menu_title, {
      fontWeight: '600',
      color: color.white,
      lineHeight: normalize(18),
    }),
    left_menu_sub_title: text(type.title, size.$left_menu_sub_title, {
      fontWeight: '600',
      color: color.leftMenuTextRoom,
      lineHeight: normalize(12),
    }),
    left_menu_row_title: text(type.title, size.$left_menu_row_title, {
      fontWeight: '600',
      color: color.blackOpacity75Percent,
    }),
    button_label: text(type.normal, size.$button_label),
    full_width_button_label: text(type.normal, size.$full_width_button_label),
    input: text(type.normal, size.$input),
    inputFloat: text(type.normal, size.$inputFloat, { fontWeight: '600' }),
    instruction: text(type.normal, size.$instruction),
    instruction_medium: text(type.normal, size.$instruction_medium, { color: color.charcoal }),
    instruction_small: text(type.normal, size.$instruction_small, { color: color.charcoal }),
    instruction_ss: text(type.normal, size.$instruction_ss, { color: color.charcoal }),
    instruction_x_large: text(type.normal, size.$instruction_x_large),
    error: text(type.normal, size.$error, { color: color.error }),
    title_list_hotel: text(type.normal, size.$title_list_hotel, { color: color.white }),
    number_chat_icon: text(type.title, size.$instruction_small),
    list_title_message: text(type.title, size.$list_title_message, { color: color.black }),
    list_subtitle_message: text(type.title, size.$list_subtitle_message, { color: color.seeAllColor }),
    list_time_message: text(type.title, size.$list_time_message, { color: color.titleTextColor }),
    regularBold: text(type.title, size.$regular),
    guest_req_title: text(type.title, size.$guest_req_title),
    guest_req_subtitle: text(type.normal, size.$guest_req_subtitle),
    picker_title: text(type.normal, size.$picker_title),
    folio_sum: text(type.normal, size.$folio_sum, { color: color.black }),
    promotion_title: text(type.normal, size.$promotion_title, { fontWeight: '600', color: color.white }),
    lobby_row_head_title: text(type.normal, size.$lobby_row_head_title, { color: color.white }),
    lobby_row_title: text(type.normal, size.$lobby_row_title, { color: color.white }),
    lobby_row_sub_title: text(type.normal, size.$lobby_row_sub_title, { color: color.white }),
    lobby_row_icon_title: text(type.normal, size.$lobby_row_icon_title, { color: color.white }),
    buttonWithIcon: text(type.title, size.$button_with_icon, { fontWeight: '600' }),
    buttonFullWidth: text(type.normal, size.$button_full_width),
    location: text(type.normal, size.$location, { fontWeight: '600' }),
    profile_topic_detail: text(type.normal, size.$profile_topic_detail, { fontWeight: '600' }),
    select_hotel_title: text(type.normal, size.$select_hotel_title, {
      color: color.darkGrayColor,
      lineHeight: normalize(20),
    }),
    modal_header_large: text(type.normal, size.$modal_header_large, { color: color.cardTitle }),
    message_detail: text(type.title, size.$message_detail),
    content: text(type.normal, size.$content),
    dock_clock_time_show: { fontSize: size.$dock_clock_time_show, fontWeight: '600' },
    dock_clock_temperature: { fontSize: size.$dock_clock_temperature, fontWeight: '600' },
    dock_clock_temp_unselect: { fontSize: size.$dock_clock_temp_unselect, fontWeight: '600' },
    locate_device_title: { fontSize: size.$locate_device_title },
    locate_device_subtitle: { fontSize: size.$locate_device_subtitle },
    mobile_key_modal_title: text(type.title, size.$mobile_key_modal_title),
  };
};
/**
 * Follows the object that `textRoles` returns: adding a role there allows its name here, and
 * removing one turns the remaining uses of that name into type errors.
 */
export type TextRole = keyof ReturnType<typeof textRoles>;

/** Labels that several screens share, and the brand's choices between two looks. */
const sharedStyles = () => ({
  ...plain(
    'buttonFontStyle',
    'buttonLoginStyle',
    'bottomTabFontStyle',
    'labelNormalStyle',
    'labelNormalStyleUpperCase',
    'labelNormalStyleCapitalize',
    'labelTitleStyleUpperCase',
    'labelTitleStyleCapitalize',
    'labelRegularStyle',
    'labelRegularStyleUpperCase',
    'labelStyleCapitalize',
    'labelUpperRegular',
    'labelTitleSentence',
    'cardTextTitle',
    'pickerItemStyle',
    'smallTextTerm',
    'smallTextTermBold',
    'textTerm',
    'textSumFolio',
    'folioRowContent',
    'textTotalFolio',
    'textPriceFolio',
  ),
  buttonTextBenefitMembership: uppercase,
  viewDetailsInteractiveMap: uppercase,
  labelMarkerInteractiveMap: style({ color: 'white' }),

  buttonPreset: 'ROUNDED_BUTTON',
  buttonStyleAvatarProfilePicture: 'ROUNDED_BUTTON_OUTLINED',
  buttonUppercase: true,
  enableUppercase: true,
  buttonSlider: false,
  tvPower: false,
  volumeSliderHorizontal: false,
  temperatureNewLayout: false,
  hamburgerButtonThinner: false,
  /** A node's icon address loses its query. */
  hiddenQueryStringUrl: false,
  /** Any text here leaves the folio's exit button without a label. */
  textExitFolioButton: '',
  /** Empty: "CONFIRM" in the language spoken. */
  unpairButtonName: '',
  tremonaPrivacyOptions: false,
  // A getter, so the text is translated at each read and follows a change of language. It also
  // means that building the theme does not call `translate`, since `overlay` copies descriptors
  // from its second argument and leaves the first one's getters unread. Spreading this object
  // would read it once and keep that text. A brand may put a plain string or a getter of its own
  // here; either one takes the place of this getter.
  get membershipSectionNameProfile() {
    // The capitals are made after translation, so the entry under this key can keep its normal
    // spelling for other uses.
    return translate('MEMBERSHIP_DETAILS').toUpperCase();
  },
  imageLightBulb: imageRegistry.light_bulb as OptionalPicture,
  imageLightBulbOpen: imageRegistry.light_bulb_open as OptionalPicture,
  dezTextInputColor: color.white,
});

/** What a brand can change on single screens. */
const screenStyles = (type: Families) => ({
  lobby: {
    ...plain(
      'hamburgerIconPosition',
      'tremonaTopBar',
      'swipeListRow',
      'swipeListCover',
      'swipeListCoverSubTitle',
      'swipeIconText',
      'tremonaSwipeIconText',
      'promoTextTitle',
      'promoSubTitle',
      'promoTextButton',
      'promoViewTitle',
      'onlyMainLobbyTitle',
    ),
    hamburgerIcon: {} as { size?: number },
    topBar: style({ fontWeight: 'normal' }),
  },
  popupMessage: {
    title: style({ fontFamily: type.title, fontSize: normalize(25) }),
    subtitle: style({ fontFamily: type.normal }),
  },
  landingPage: plain('fullPageHeaderText', 'fullPageDetailText', 'headerText', 'titleText', 'textButton'),

  loginOption: {
    ...plain(
      'cardTitleMiddleStyle',
      'cardTitleMiddleDezStyle',
      'cardTitleLeftStyleDez',
      'cardTitleRightDez',
      'subtitleThirdWord',
      'subtitleThirdWordDez',
      'subtitleFourthWordDez',
      'conjunctionWordDez',
      'policyWordDez',
      'underMaintenaceTitle',
      'textButtonDez',
      'fullWidthTextButtonDez',
      'buttonOutLine',
      'buttonExplore',
      'colorLineOr',
      'iconEmail',
      'textVersionDez',
    ),
    sizeLogoBrand: {} as { marginTop?: number; width?: number; height?: number },
    subtitleWordDez: uppercase,
    subtitleSecondWordDez: uppercase,
    secondTitleDez: uppercase,
    textLineOr: style({ fontWeight: '500' }),
    enableLoginOptionDezStyle: false,
  },
  emailLogin: {
    ...plain(
      'cardContainerDezStyle',
      'cardTitleMiddleStyle',
      'cardTitleMiddleDezStyle',
      'contentCardDezStyle',
      'textButtonDez',
      'textFieldDez',
      'textInputDez',
      'loginErrMsgDez',
      'leftWordDez',
      'rightWordDez',
      'leftWord',
      'rightWord',
      'textInputStyle',
      'textField',
    ),
    useBackgroundImage: false,
  },
  sendEmail: {
    ...plain(
      'cardTitleMiddleDezStyle',
      'contentCardDezStyle',
      'leftWordDez',
      'rightWordDez',
      'textButton',
      'textInputStyle',
      'textTitle',
      'textDescription',
    ),
    /** The button's width. */
    sendEmailSizeBtn: {} as { size?: DimensionValue },
    buttonPreset: '',
  },
  multipleAccountDez: plain('cardTitleMiddleDezStyle'),
  termsOfService: plain('cardTitleMiddleDezStyle', 'cardTitleLeft'),
  avatarChoose: plain('cardTextTitleStyle'),
  signUp: {
    ...plain('labelTextStyle', 'labelAvatarTextStyle', 'textButton', 'signupText', 'passwordHintText', 'btnSignUp'),
    /** Where the floating label of a filled field starts and ends. */
    floatTextInputTop: null as [number, number] | null,
    floatTextInputTopColor: null as string | null,
    textTransformInput: 'none' as TextTransform,
    textTransformLabel: 'none' as TextTransform,
    hidePreferredLanguageTitle: false,
    textPasswordRules: null as TextStyle | null,
  },

  appButton: {
    ...plain('textStyle', 'leftTextStyle', 'rightTextStyle', 'textButtonDiscovery', 'textStyleSynXis'),
    disableNumberLines: false,
  },
  taIconButton: plain('iconStyle'),

  webView: plain('titleStyle'),
  catalogList: plain('titleStyle', 'itemListText'),
  categoryListNode: plain('titleStyle'),
  categoryList2: plain('titleText', 'subtitleText'),
  listNode: plain('lobby_row_title', 'titleStyle'),
  listSearch: plain('textTitle', 'textDetail'),
  searchHotel: { textSearchColor: color.white },
  exploreScroller: { ...plain('searchCountryText'), textListStyle: uppercase, topBarTextStyle: uppercase },
  modalSelectHotel: plain('title', 'textDetail', 'textTitle'),
  pairingModal: plain('title', 'textInput'),
  messageList: plain('hotelLabel', 'emailButton'),
  reservationScreen: { titleContainer: style({ flex: 0.3 }) },

  storeList: plain(
    'itemListTextStoreTitle',
    'itemListTextStoreSubTitle',
    'itemListLandscapeTextStoreSubTitle',
    'headerSectionTitle',
    'topBarHeaderSectionTitle',
    'bagStyle',
    'bottomButton',
    'itemTitleStyle',
    'itemListTextTitle',
    'bottomLeftTextStyle',
    'bottomRightTextStyle',
  ),
  storeDetail: plain('subtitle', 'priceTitle'),
  viewBasket: plain(
    'textItemTitle',
    'textItemSelection',
    'headerText',
    'addMoreBtn',
    'itemPriceText',
    'priceText',
    'priceTotalText',
    'hiddenText',
    'btnDone',
    'buttonViewOrder',
  ),
  appPickerCategory: plain('headerTitle', 'title'),

  myRequest: plain(
    'textTopBar',
    'textTapToView',
    'textActiveRequest',
    'sentenceBottom',
    'fulfillmentTypeTitle',
    'assigned',
    'name',
    'position',
    'status1',
    'status2',
    'titleSubMyRequest',
    'bottomTextItem',
  ),
  myRequestDetail: plain('titleItem'),
  guestRequestList: plain('subTitle'),
  guestRequestModal: plain('textTitle', 'textDetail'),

  userProfile: plain(
    'tabBarTextStyle',
    'headerListText',
    'itemListTextTitle',
    'loyaltyItemListTextTitle',
    'textButtonSignout',
    'userTitle',
    'loyaltyPoints',
    'membershipNumber',
    'expireDate',
    'buttonAddVerify',
  ),
  selector: plain('chooseTextLeft', 'dateText', 'chooseTextRight', 'textList'),
  leftDrawer: plain(
    'leftMenuTitle',
    'leftMenuSubtitle',
    'textUser',
    'textHotel',
    'textHotelRoom',
    'textTitleHotelDrawer',
  ),
  rightMenu: {
    ...plain(
      'header',
      'topBarTitle',
      'topBarTitleCurtain',
      'listAccordionTitle',
      'textButtonUnderAccordion',
      'cardTextTitleModal',
      'statusTextModal',
    ),
    closeIconSize: undefined as number | undefined,
  },
  bottomBar: { icon: '' },
  /** A style for the title, and whether it names the hotel. */
  unpairRoomModal: { unpairHideHotelName: false } as TextStyle & { unpairHideHotelName: boolean },

  roomControl: plain('titleText'),
  audioControl: plain('muteText'),
  lightControl: { btnOff: { color: '' } },
  temperatureControl: {
    ...plain(
      'buttonSelectLeft',
      'buttonSelectRight',
      'text',
      'textButton',
      'bgBottom',
      'textTitle',
      'textTempSetTo',
      'textTemp',
      'textModeStyle',
    ),
    modeButton: noIcon,
    fanButton: noIcon,
    buttonUp: { image: '' as OptionalPicture },
    buttonDown: { image: '' as OptionalPicture },
    customHeader: { template: '', ...plain('textTitle') },
  },
  temperatureModal: plain('cardTitle', 'cardTextTitle'),

  /** A colour for the channels takes the place of their background picture. */
  tvChannel: { ...plain('titleText', 'listText', 'textButton', 'listTextItem'), backgroundColor: '' },
  tvButton: plain('titleText', 'textUp', 'textSub'),
  tvButtonVertical: plain('titleText'),
  tvControlButton: plain('titleText'),
  tvPowerIconColor: { color: '' },

  spaBooker: plain('headerTitleText', 'textTitleDescription', 'textPrice'),
  spaBookerDetail: {
    ...plain('textTitle', 'textPrice', 'textHeaderTitle', 'roundedOutlineButton'),
    navText: style({ fontSize: 15 }),
    textCenter: style({ fontSize: 14 }),
    textEventName: style({ fontSize: 14 }),
    dayTimeSlotTextStyle: style({ fontSize: 14 }),
    selectedDay: style({ fontSize: 14 }),
    availableDay: style({ fontSize: 14 }),
    unavailableDay: style({ fontSize: 14 }),
    textStartEnd: style({ fontSize: 14 }),
    textItemTimeSlot: style({ fontSize: 14 }),
  },
  spaBookerConfirmation: {
    ...plain('bookingButton'),
    centerText: style({ fontSize: 12 }),
    guestName: style({ fontSize: 15 }),
    specialRequestName: style({ fontSize: 15 }),
    categoryName: style({ fontSize: 15 }),
  },

  dockClock: plain('title', 'subTitle', 'brightnessText'),
  mobileKeyAssa: plain('textTitle', 'textSubtitle'),
});

/**
 * Entries that stand on their own, without a screen's group. A brand that names one replaces it
 * entirely: a new `guest_req_title` inherits neither face nor size from the default, so it has to
 * state both if it wants them.
 */
type SharedStyles = ReturnType<typeof textRoles> & ReturnType<typeof sharedStyles>;
/**
 * Inferred from the defaults, which is why `screenStyles` casts its empty values. A bare `null`
 * for `floatTextInputTop`, for example, would leave no room for the pair of numbers that a brand
 * may give. `TypographyStyle` makes the parts of each group optional but not the groups, so code
 * may destructure `style.tvChannel` directly and must then expect any part of it to be undefined.
 */
type ScreenStyles = ReturnType<typeof screenStyles>;

/** A brand replaces a screen's group whole: any part of a group may be missing. */
export type TypographyStyle = SharedStyles & { [Screen in keyof ScreenStyles]: Partial<ScreenStyles[Screen]> };

/**
 * `sharedStyles()` has to be the base because it holds a getter, which a spread would turn into
 * fixed text. The other two hold plain values, so spreading them loses nothing. Each call builds a
 * new outer object, which lets `typographyOf` write a brand's styles into the result without
 * touching another set. Both arguments must be merged with the brand's values beforehand: with
 * `normal` as 'Brand' and `$instruction` as 99, `instruction` becomes that face at 99, with no
 * further scaling.
 */
export const defaultStyle = (type: Families, size: Sizes): TypographyStyle =>
  overlay(sharedStyles(), { ...textRoles(type, size), ...screenStyles(type) });
