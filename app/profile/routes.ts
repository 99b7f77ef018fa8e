import { lazyScreen } from '#/navigation/lazy-screen';

import type { CountryState } from '#/property/location-slice';
import type { DatePickerParams } from './editing/BirthDayPicker';
import type { EditorParams } from './editing/Editor';
import type { TasteParams } from './editing/stay/ExpCuisinePreferences';
import type { RoomKindParams } from './editing/stay/RoomPreferencesDetail';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    /** "guestMemberProfile": the member whose card staff have scanned, instead of whoever is signed in. */
    UserProfile: { profileStatus?: string };
    SelectGender: EditorParams;
    EmailPreferences: EditorParams;
    ExpCuisinePreferences: TasteParams;
    RoomPreferences: EditorParams;
    RoomPreferencesDetail: RoomKindParams;
    BirthDayPicker: DatePickerParams;
    ListSearchState: { callBack?: (state: CountryState) => void };
  }
}

const profile = lazyScreen(() => import('./UserProfile').then((m) => m.UserProfile));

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
  BirthDayPicker: lazyScreen(() => import('#/profile/editing/BirthDayPicker').then((m) => m.BirthDayPicker)),
  ListSearchState: lazyScreen(() => import('#/profile/editing/ListSearchState').then((m) => m.ListSearchState)),
};
