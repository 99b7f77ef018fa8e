/** The vocabulary of the app: every route name, by the navigator that holds it. */

/** Shown over whatever is on screen in the signed-in app. */
export const SIGNED_IN_MODALS = [
  'PairToRoomModal',
  'UnpairToRoomModal',
  'SelectHotelModal',
  'ErrorModal',
  'RemoveGuestModal',
  'ConfirmationModal',
  'LanguageModal',
  'SpaBookerModal',
  'SpaBookerTimeOutModal',
  'AppPicker',
  'AppPickerCategory',
  'CountryPicker',
  'PopupSearchModal',
  'UnlockAdminModal',
  'ManagePropertyModal',
  'LocateDevice',
  'UnlockModal',
  'BirthDayPicker',
  'MobileKeyModal',
  'MobileKeyAlertModal',
  'OpenKeyAlertModal',
  'LightControlModal',
  'TemperatureModal',
  'FanControlModal',
  'CurtainSwitchModal',
  'CurtainControlModal',
  'SelectTvModal',
  'TvChannelModal',
  'ImagePickerSource',
  'ImageViewerModal',
  'UpgradeAppModal',
  'ExpressCheckoutErrorModal',
  'SignatureModal',
  'ChatImageViewer',
  'CheckinTimePassedModal',
  'OptionsGroupsChatModal',
  'OptionsMapsModal',
  'RoomPicker',
  'MobileKeySuccessModal',
  'GroupSearchModal',
  'CountriesSearchModal',
  'CalendarPickerModal',
  'TvLiftModal',
  'LanguageNotAvailableModal',
] as const;

/** The first one is where the main stack starts unless it is told otherwise. */
export const MAIN_MODALS = [
  'MainScreen',
  'ExploreScroller',
  'ExploreScrollerRegion',
  'DockClock',
  'ReadyIdentityModal',
  'CheckoutCartModal',
  'ClubEventsModal',
  'GuestRequestModal',
  'LocateDevice',
  'MembershipPayment',
] as const;

export const MAIN_SCREENS = [
  // Nodes of the hotel's menu, opened above the tabs
  'TopFullPage',
  'TopBrandFullPage',
  'TopListNode',
  'TopBrandListNode',
  'TopCategoryList',
  'TopBrandCategoryList',
  'TopCategoryList2',
  'TopBrandCategoryList2',
  'TopCategoryList3',
  'TopBrandCategoryList3',
  // Pages and viewers
  'TermsOfService',
  'TermsOfConditionPrecheckin',
  'PrivacyPolicy',
  'PrivacyPolicyBrand',
  'FulfillmentWebView',
  'OpenWebView',
  'WebappWebview',
  'ImageViewer',
  // Finding a hotel
  'ListSearchHotel',
  'BookYourHotel',
  'ListSearchHotelCompany',
  'ListNearbyProperties',
  // Lobby pages
  'CatalogList',
  'Gallery',
  'InteractiveImageScreen',
  // Room pairing
  'PairRoomPage',
  // Room control
  'RoomControlList',
  'Siri',
  'SiriList',
  // Requests
  'GuestRequestList',
  'MyRequest',
  'MyRequestDetail',
  // Chat
  'LiveChatWebView',
  'MessageListFixedDeviceScreen',
  'StaffConnect',
  'LiveChatStaffMenu',
  'ViewRequestStaffMenu',
  'OpenRequestStaffMenu',
  'ChatWindow',
  'MemberGroupChat',
  // In-room device
  'About',
  'RefreshAppWaiting',
  'MembershipQrScanner',
  // Shop
  'StoreList',
  'ViewBasket',
  'StoreDetail',
  // Spa
  'SpabookerList',
  'SpabookerDetail',
  'SpabookerConfirmation',
  'ItinerarySpaList',
  'ItinerarySpaIvvy',
  'ItinerarySpaDetail',
  // Pre-check-in
  'ReservationScreen',
  'ReservationLoadingScreen',
  'DepositInfoScreen',
  'AdditionalInfoScreen',
  'PreCheckInComplete',
  'UpcomingStays',
  'PreCheckinTerms',
  'KeyQuantityScreen',
  'AddCreditCard',
  'PreCheckinWindowError',
  'PreCheckinOutsideWindow',
  // Guest details
  'BasicInfoScreen',
  'DataCollection',
  'ConfirmDataScreen',
  'GuestDetails',
  'GuestDetails2',
  'GuestDetails25',
  'GuestDetails3',
  'GuestDetailsPreferences',
  'AddressCollection',
  // Keys and access
  'MobileKey',
  'MobileKeyDetail',
  'MobileKeyAssaAbloy',
  'MobileKeySalto',
  'AccessSharing',
  // Bill
  'Folio',
  'ExpressCheckout',
  // Profile
  'UserOrderHistoryList',
  'UserOrderHistoryDetail',
  'OrderHistorySwitchStacks',
  'EditAddress',
  'UserProfile',
  'ProfileFixedDeviceScreen',
  'GuestMemberUserProfile',
  'OtpVerificationRequest',
  'OtpVerificationVerify',
  'OtpVerificationSuccess',
  'ListSearchHometown',
  'ListSearchNationality',
  'ListSearchResidence',
  'ExpCuisinePreferences',
  'EmailPreferences',
  'RoomPreferences',
  'RoomPreferencesDetail',
  'TemperatureControlUserProfile',
  'ListSearchState',
  'AccountDeletion',
  'SelectGender',
  // Loyalty
  'LoyaltyCard',
  'MembershipGuestProfile',
  // Trip guests
  'GuestListManagement',
  'AddGuest',
  'AddMyChild',
  'AddAdult',
  'AddAdultWithChild',
  'RegisterGuest',
  'ChooseGuestToRegister',
  'AddYourselfToTrip',
  'ResidenceGuestListManagement',
  'AddResident',
  'AddVisitor',
  'ResidentRequestComplete',
  'ListPairRoom',
  // Account
  'ListSearchLanguage',
  'AvatarChooser',
  'EditProfile',
  'PinCodeLogin',
  'PinCodeContact',
] as const;

/** The first route of each of these stacks is where it starts. */
export const LOBBY_SCREENS = [
  'Lobby',
  'FullPage',
  'ListNode',
  'CategoryList',
  'CategoryList2',
  'CategoryList3',
  'FlashParking',
  'FlashParkingRoomUser',
  'PinCodeAccessNode',
] as const;

export const BRAND_HOME_SCREENS = [
  'BrandHome',
  'BrandFullPage',
  'BrandListNode',
  'BrandCategoryList',
  'BrandCategoryList2',
  'BrandCategoryList3',
] as const;

export const SIGN_IN_SCREENS = [
  'LandingPage',
  'SignUp',
  'SignUpSuccess',
  'EmailLogin',
  'UnderMaintenance',
  'LoginOptions',
  'SendEmail',
  'ListSearchLanguageSignUp',
  'AvatarChooser',
  'TermsOfServiceSignUp',
  'TermsOfCondition',
  'PrivacyPolicySignup',
  'PrivacyPolicySignupDiscovery',
  'QrcodeLogin',
  'MultipleAccountDez',
  'SendEmailSuccess',
  'BypassSignUp',
  'AlertSignUp',
  'PinCodeLogin',
  'PinCodeContact',
  'OpenWebViewTerms',
  'OpenWebView',
] as const;

export const SIGN_IN_MODALS = [
  'AppleIdLinkModal',
  'OpenModal',
  'RoomPicker',
  'BirthDayPicker',
  'CountryPicker',
] as const;

/** Steps of setting up an in-room device, the only screens under a navigator's header: route name → title. */
export const SET_UP_TITLES = {
  SetupDeviceRoom: 'SETUP_IN_ROOM_DEVICE',
  FixDeviceConfirmation: 'CONFIRMATION',
  FixDeviceFinish: 'THANK_YOU',
  FixDeviceManageDevice: 'SETUP_IN_ROOM_DEVICE',
  FixDeviceManageDeviceRegistered: 'SETUP_IN_ROOM_DEVICE',
  FixDeviceModifyDevice: 'SETUP_IN_ROOM_DEVICE',
} as const;

export const TABS = ['Home', 'MainLobby', 'MessageList', 'UserProfile'] as const;

/** The way from the root down to the main stack: each name is a route of the navigator that the one before it shows. */
export const MAIN_STACK_CHAIN = [
  'DrawerStack',
  'MyRequestDetail',
  'MyRequest',
  'RoomControl',
  'RoomControlList',
  'LeftDrawerStack',
  'MainStack',
] as const;

interface Place {
  /** The routes that lead there from the root. */
  way: readonly string[];
  /** Its screens never stand alone: beneath them lies its first one. */
  hasGround?: boolean;
}

const mainStack: readonly string[] = MAIN_STACK_CHAIN;

/** Every navigator's screens. A name that stands in several is looked for from the top. */
const NAVIGATORS: readonly (Place & { screens: readonly string[] })[] = [
  { way: mainStack, screens: [...MAIN_MODALS, ...MAIN_SCREENS, ...Object.keys(SET_UP_TITLES)] },
  { way: [...mainStack, 'MainScreen'], screens: TABS },
  { way: [...mainStack, 'MainScreen', 'MainLobby'], hasGround: true, screens: LOBBY_SCREENS },
  { way: [...mainStack, 'MainScreen', 'Home'], hasGround: true, screens: BRAND_HOME_SCREENS },
  { way: ['DrawerStack'], hasGround: true, screens: [...SIGNED_IN_MODALS, 'PopupMessage'] },
  { way: ['Auth'], screens: [...SIGN_IN_SCREENS, ...SIGN_IN_MODALS] },
  { way: mainStack.slice(0, -1), screens: mainStack.slice(-1) },
  { way: [], screens: ['Auth', 'DrawerStack'] },
];

/** Where a screen stands; whatever nobody knows is looked for in the main stack. */
export const placeOf = (screen: string): Place =>
  NAVIGATORS.find(({ screens }) => screens.includes(screen)) ?? { way: mainStack };
