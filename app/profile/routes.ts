import { lazyScreen } from '#/navigation/lazy-screen';
import type { CountryState } from '#/property/location-slice';
import type { DatePickerParams } from './BirthDayPicker';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    /** "guestMemberProfile": the member whose card staff have scanned, instead of whoever is signed in. */
    UserProfile: { profileStatus?: string };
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
  BirthDayPicker: lazyScreen(() => import('./BirthDayPicker').then((m) => m.BirthDayPicker)),
  ListSearchState: lazyScreen(() => import('./ListSearchState').then((m) => m.ListSearchState)),
};
