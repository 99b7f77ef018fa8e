/*
 * Ties the names of the profile's routes to their screens and declares which params each route
 * takes. Every screen is wrapped so that its module is imported through a function instead of at
 * the top, and the other imports here are types, which vanish when compiled. Loading this table
 * therefore does not pull the screens in. Some names share a screen, and those get one wrapper
 * between them.
 */
import { lazyScreen } from '#/navigation/lazy-screen';

import type { CountryState, Place } from '#/property/location-slice';
import type { UserHistoryItem } from '#/requests/request-records';
import type { DatePickerParams } from './editing/BirthDayPicker';
import type { EditorParams } from './editing/Editor';
import type { ResidenceParams } from './editing/places/CountryList';
import type { TasteParams } from './editing/stay/ExpCuisinePreferences';
import type { RoomKindParams } from './editing/stay/RoomPreferencesDetail';
import type { PhoneNumberParams } from './phone/OtpVerificationRequest';
import type { PhoneCodeParams } from './phone/OtpVerificationVerify';
import type { PhoneOpener } from './phone/PhonePage';

/**
 * Merges these entries into the interface of the navigation module, which is what gives
 * `ScreenProps<'OtpVerificationVerify'>` its params. It affects types only: a name added here
 * still needs a screen in the table below, and the names must be spelled alike in both.
 */
declare module '#/navigation/screen-props' {
  interface RouteParams {
    /** "guestMemberProfile": the member whose card staff have scanned, instead of whoever is signed in. */
    UserProfile: { profileStatus?: string };
    SelectGender: EditorParams;
    EmailPreferences: EditorParams;
    ExpCuisinePreferences: TasteParams;
    RoomPreferences: EditorParams;
    RoomPreferencesDetail: RoomKindParams;
    TemperatureControlUserProfile: EditorParams;
    EditAddress: EditorParams;
    ListSearchResidence: ResidenceParams;
    /**
     * The chosen place goes back to the caller through a function in the params. A function is
     * lost when params are written out as JSON, so a screen restored that way has to do without
     * it, as the optional mark allows.
     */
    ListSearchHometown: { onHometownSelected?: (place: Place) => void };
    BirthDayPicker: DatePickerParams;
    /**
     * Optional, so the detail screen has to cope with being opened without an entry.
     */
    UserHistoryOrderDetail: { userHistoriesPayloadItem?: UserHistoryItem };
    /**
     * The three phone steps hand the opener on from one to the next. The first two add the number
     * and its country, and the last takes the opener alone.
     */
    OtpVerificationRequest: PhoneNumberParams;
    OtpVerificationVerify: PhoneCodeParams;
    OtpVerificationSuccess: PhoneOpener;
    /**
     * Works like the hometown search: the picked state is given to the caller's function, if there
     * is one.
     */
    ListSearchState: { callBack?: (state: CountryState) => void };
  }
}

/**
 * Wrapped once and used under three names, so the routes share a single component. Calling
 * `lazyScreen` for each name would make three separate ones of the same screen. The `then` picks
 * the named export, since these modules are not read through a default one.
 */
const profile = lazyScreen(() => import('./UserProfile').then((m) => m.UserProfile));

const historyList = lazyScreen(() => import('./orders/UserHistoryOrder').then((m) => m.UserHistoryOrder));
/**
 * Serves two route names. Only `UserHistoryOrderDetail` has its params declared above, so keep
 * that in mind when opening the screen by the other name.
 */
const historyDetail = lazyScreen(() => import('./orders/UserHistoryOrderDetail').then((m) => m.UserHistoryOrderDetail));

/** Route name → screen. */
export const profileRoutes = {
  UserProfile: profile,
  ProfileFixedDeviceScreen: profile,
  GuestMemberUserProfile: profile,
  SelectGender: lazyScreen(() => import('./editing/SelectGender').then((m) => m.SelectGender)),
  EmailPreferences: lazyScreen(() => import('./editing/EmailPreferences').then((m) => m.EmailPreferences)),
  ExpCuisinePreferences: lazyScreen(() =>
    import('./editing/stay/ExpCuisinePreferences').then((m) => m.ExpCuisinePreferences),
  ),
  RoomPreferences: lazyScreen(() => import('./editing/stay/RoomPreferences').then((m) => m.RoomPreferences)),
  RoomPreferencesDetail: lazyScreen(() =>
    import('./editing/stay/RoomPreferencesDetail').then((m) => m.RoomPreferencesDetail),
  ),
  TemperatureControlUserProfile: lazyScreen(() =>
    import('./editing/stay/TemperaturePreference').then((m) => m.TemperaturePreference),
  ),
  EditAddress: lazyScreen(() => import('./editing/places/EditAddress').then((m) => m.EditAddress)),
  ListSearchResidence: lazyScreen(() => import('./editing/places/CountryList').then((m) => m.ListSearchResidence)),
  ListSearchNationality: lazyScreen(() => import('./editing/places/CountryList').then((m) => m.ListSearchNationality)),
  ListSearchHometown: lazyScreen(() => import('./editing/places/ListSearchHometown').then((m) => m.ListSearchHometown)),
  BirthDayPicker: lazyScreen(() => import('#/profile/editing/BirthDayPicker').then((m) => m.BirthDayPicker)),
  OrderHistorySwitchStacks: lazyScreen(() =>
    import('./orders/OrderHistorySwitchStacks').then((m) => m.OrderHistorySwitchStacks),
  ),
  UserOrderHistoryList: historyList,
  UserHistoryOrderDetail: historyDetail,
  UserOrderHistoryDetail: historyDetail,
  OtpVerificationRequest: lazyScreen(() =>
    import('./phone/OtpVerificationRequest').then((m) => m.OtpVerificationRequest),
  ),
  OtpVerificationVerify: lazyScreen(() => import('./phone/OtpVerificationVerify').then((m) => m.OtpVerificationVerify)),
  OtpVerificationSuccess: lazyScreen(() =>
    import('./phone/OtpVerificationSuccess').then((m) => m.OtpVerificationSuccess),
  ),
  AccountDeletion: lazyScreen(() => import('./leaving/AccountDeletion').then((m) => m.AccountDeletion)),
  ListSearchState: lazyScreen(() => import('#/profile/editing/places/ListSearchState').then((m) => m.ListSearchState)),
};
