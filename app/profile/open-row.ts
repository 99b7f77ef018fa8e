/*
 * Turns the id of a profile row into navigation. jumpToScreen looks the id up in a table of
 * openers and hands over what is shown; an id without an opener does nothing. It doesn't consult
 * canOpen, so a caller has to ask that first.
 */
import type { AccountInfo } from '#/account/account-records';
import type { Presets } from '#/core/records';
import { navigate } from '#/navigation/navigation-service';
import { navigatePrivacy, navigateTerms } from '#/widgets/web-pages/legal-pages';

interface Shown {
  person: AccountInfo;
  presets?: Presets;
  /** Staff look at a member's record: its editors only show. */
  guestMemberProfile: boolean;
}

/**
 * Builds an opener that passes guestMemberProfile on. The flag is spread last, so params can't
 * override it.
 */
const editor =
  (route: string, params: object = {}) =>
  ({ guestMemberProfile }: Shown) =>
    navigate(route, { ...params, guestMemberProfile });

const openers: Partial<Record<string, (shown: Shown) => void>> = {
  EMAIL_PREFERENCES: editor('EmailPreferences'),
  // This screen isn't told whose record is shown, which is why the id also stands in OWN_ONLY.
  BIRTHDAY: ({ person }) =>
    navigate('BirthDayPicker', {
      birthday: person.birthday ?? null,
      featureKind: 'user-profile',
      resourceType: 'Brand',
    }),
  ADDRESS: editor('EditAddress'),
  RESIDENCE: () => navigate('ListSearchResidence'),
  NATIONALITY: () => navigate('ListSearchNationality'),
  GENDER: editor('SelectGender'),
  ROOM_PREFERENCES: editor('RoomPreferences'),
  ROOM_TEMPERATURE: editor('TemperatureControlUserProfile', { isDrawerOpen: true }),
  CUISINES_PREFERENCES: editor('ExpCuisinePreferences', { cuisinePreferences: true }),
  EXPERIENCES_PREFERENCES: editor('ExpCuisinePreferences', { cuisinePreferences: false }),
  TOS: ({ presets }) => navigateTerms('TOS', presets),
  TERMS_OF_USE: ({ presets }) => navigateTerms('TERMS_OF_USE', presets),
  PRIVACY_POLICY: ({ presets }) => navigatePrivacy('PRIVACY_POLICY', presets),
  PRIVACY_STATEMENT: ({ presets }) => navigatePrivacy('PRIVACY_STATEMENT', presets),
};

/** These can only change the signed-in person's own record. */
const OWN_ONLY = ['BIRTHDAY', 'RESIDENCE', 'NATIONALITY'];

/**
 * Both must hold to refuse: BIRTHDAY with true gives false, but ADDRESS with true and BIRTHDAY
 * with false give true.
 */
export const canOpen = (id: string, guestMemberProfile: boolean) => !(guestMemberProfile && OWN_ONLY.includes(id));

/** Opens what a row of the profile stands for. */
export const jumpToScreen = (id: string, shown: Shown) => openers[id]?.(shown);

/**
 * The code travels without its plus: '+66' becomes '66'. A missing code, or a bare '+', becomes
 * '00'.
 */
export const verifyPhone = ({ phone = '', phone_country_code }: AccountInfo) =>
  navigate('OtpVerificationRequest', {
    phoneNumber: phone,
    phoneCountryCode: phone_country_code?.replace('+', '') || '00',
    fromSpaBooker: false,
    fromMobileKey: { mobileKey: false },
    useBrandPresets: true,
  });
