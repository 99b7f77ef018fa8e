/*
 * Builds the contents of the profile as plain data: titled sections of rows, each with a value and
 * a status that says how to draw it. The facts about presets, room, languages and role are
 * gathered from the state first, and the builders then work from those and the person's record.
 * One list serves a person's own profile, the other the tablet in a room. Both pass through the
 * same last step, which drops the rows the brand excludes and decides whether a section gets a
 * header.
 */
import type { AccountInfo, PairedGuest } from '#/account/account-records';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { fieldOf } from '#/core/presets';
import type { Presets } from '#/core/records';
import { isStaff, isSubAccount } from '#/core/roles';
import { currentState } from '#/core/state/store';
import { convertDateFormat } from '#/core/utils/dates';
import { type TranslationKey, translate } from '#/i18n/translate';
import { hasBrandCard } from '#/loyalty/card/brand-card';
import { appVersion, buildNumber } from '#/platform/device/device';
import { typography } from '#/theme/typography';

/** How a row is drawn; one without a status is plain. */
export type RowStatus =
  | 'verified'
  | 'unverified'
  | 'show_add_phone_verified_btn'
  | 'show_right_button'
  | 'show_guest_list'
  | 'membership_details_info'
  | 'loyalty_info';

export interface ProfileRow {
  /** The translation key of the label; in lower case, the preset that can leave the row out. */
  id: string;
  status?: RowStatus;
  value?: string;
}

interface Section {
  title: string;
  rows: ProfileRow[];
}

/**
 * Header and rows are decided apart, so a section without a header can still carry rows.
 */
export interface ProfileSection extends Section {
  hasHeader: boolean;
}

/** What the lists say besides the person's own record. */
export const profileFacts = (state = currentState()) => ({
  presets: switchLevelPresets(state),
  room: state.pairingRoom.info?.room,
  hotelName: state.property.info?.name,
  languages: state.language.supportedLanguages,
  isStaffHere: isStaff(state),
  isSubAccountHere: isSubAccount(state),
});

/**
 * Derived from the function, so a fact added there is at once required of anyone who builds the
 * facts by hand.
 */
export type ProfileFacts = ReturnType<typeof profileFacts>;

/**
 * Titles are also compared with each other to recognise a section, so both sides have to go
 * through here to match.
 */
const heading = (key: TranslationKey) => translate(key).toUpperCase();

const open = (id: string, value?: string): ProfileRow => ({ id, status: 'show_right_button', value });

/**
 * "+31" and "612 345" give "+31 612 345". A missing part leaves no stray space.
 */
export const phoneText = ({ phone_country_code, phone }: AccountInfo) =>
  [phone_country_code, phone].filter(Boolean).join(' ');

/** Some records hold the word "undefined" where a part is missing. */
const addressText = ({ address_one, address_two, state_address, city_address, postcode }: AccountInfo) =>
  [address_one, address_two, state_address, city_address, postcode]
    .filter((part) => part && part !== 'undefined')
    .join(' ');

/**
 * The keys are capitals, and the lookup raises the record's letter first. A letter that is not
 * listed falls back to the "optional" text.
 */
const GENDERS: Partial<Record<string, TranslationKey>> = { M: 'MALE', F: 'FEMALE', U: 'UNDEFINED' };

/**
 * Whether the membership section is offered. Staff never get it, and the feature must be exactly
 * true in the presets.
 */
function hasMembership({ membership, user_loyalty }: AccountInfo, { presets, isStaffHere }: ProfileFacts) {
  if (isStaffHere || fieldOf(presets?.app_feature_enable_talven_loyalty_program, 'enable') !== true) return false;
  // An empty record means that there is no membership, whereas an absent one says nothing, and the
  // section is then still offered.
  const isNone = membership && !Object.keys(membership).length;
  // An application that was only received is hidden unless there is a loyalty level besides "0":
  // level "0" gives false, "2" gives true. Levels are compared as text.
  return (!isNone && membership?.status !== 'received') || (user_loyalty && user_loyalty.loyal_level !== '0');
}

/**
 * The order here is the order of the rows. In lower case each id is also the preset key that
 * includes or excludes it.
 */
const STAY_PREFERENCES = [
  'ROOM_PREFERENCES',
  'ROOM_TEMPERATURE',
  'CUISINES_PREFERENCES',
  'EXPERIENCES_PREFERENCES',
] as const;

/**
 * Undefined when the brand has no such list, and then no row is left out and the stay section
 * keeps its header.
 */
const includedIn = (presets?: Presets) => presets?.app_user_preferences_included_sections;

/**
 * The loyalty title shows only with its feature on, and the stay title needs at least one
 * preference set to true once the brand has a list. Other titles stay.
 */
function hasHeader(title: string, presets?: Presets) {
  const included = includedIn(presets);
  if (title === heading('LOYALTY_INFO')) return presets?.app_feature_enable_brand_loyalty_program === true;
  if (title !== heading('PERSONALIZE_STAY') || !included) return true;
  return STAY_PREFERENCES.some((id) => fieldOf(included, id.toLowerCase()) === true);
}

/**
 * Rows with these statuses skip the brand's list, so an exclusion under their id has no effect.
 */
const CARDS: (RowStatus | undefined)[] = ['membership_details_info', 'loyalty_info', 'show_guest_list'];

/** Without the rows that the brand leaves out. */
const shown = (sections: Section[], presets?: Presets): ProfileSection[] =>
  sections.map(({ title, rows }) => ({
    title,
    hasHeader: hasHeader(title, presets),
    rows: rows.filter(
      ({ id, status }) => CARDS.includes(status) || fieldOf(includedIn(presets), id.toLowerCase()) !== false,
    ),
  }));

/**
 * Room "101" in a hotel called "Solvera Harbour" reads "101 | Solvera Harbour", and just "101"
 * without the name. A room without a number counts as not paired.
 */
function pairingSection({ room, hotelName }: ProfileFacts): Section {
  const value = room?.number ? [room.number, hotelName].filter(Boolean).join(' | ') : translate('CURRENTLY_NOT_PAIRED');
  return { title: heading('PAIRING_INFORMATION'), rows: [{ id: 'PAIRED_TO', value }] };
}

const membershipSection = (): Section => ({
  title: typography.style.membershipSectionNameProfile,
  rows: [{ id: 'MEMBERSHIP_DETAILS', status: 'membership_details_info', value: translate('VIEW') }],
});

const loyaltySection = (): Section => ({
  title: heading('LOYALTY_INFO'),
  rows: [{ id: 'MEMBERSHIP_CARD', status: 'loyalty_info', value: translate('VIEW') }],
});

function aboutSection(): Section {
  // Changes the ids, and with them both the labels and the preset keys: the terms are left out by
  // `terms_of_use` in one case and by `tos` in the other.
  const isOwnWording = typography.style.tremonaPrivacyOptions;
  return {
    title: heading('ABOUT'),
    rows: [
      open(isOwnWording ? 'TERMS_OF_USE' : 'TOS'),
      open(isOwnWording ? 'PRIVACY_STATEMENT' : 'PRIVACY_POLICY'),
      { id: 'APP_VERSION', value: `${appVersion}-${config.commitCount} (${buildNumber})` },
    ],
  };
}

/** Everything that the hotel knows of the person. */
export function profileSections(person: AccountInfo, facts: ProfileFacts): ProfileSection[] {
  // An empty string counts as missing too, which matters for an address whose parts were all
  // filtered out.
  const optional = (value?: string) => value || translate('OPTIONAL');
  /** What only the holder of the account has. */
  const ofHolder = <Entry>(...entries: Entry[]) => (facts.isSubAccountHere ? [] : entries);
  // "1990-03-07" becomes "March 07 1990". If nothing comes back, the row shows the birthday
  // invitation instead.
  const birthday = convertDateFormat(person.birthday, 'YYYY-MM-DD', 'MMMM DD YYYY');

  // Optional sections are spread from a list of one or none, so one that does not apply leaves no
  // gap. A sub-account loses the stay section whole but keeps its phone and language rows.
  const sections: Section[] = [
    ...(hasMembership(person, facts) ? [membershipSection()] : []),
    ...(hasBrandCard(person) ? [loyaltySection()] : []),
    pairingSection(facts),
    {
      title: heading('BASIC_INFORMATION'),
      rows: [
        ...ofHolder<ProfileRow>({
          id: 'EMAIL',
          status: person.email_verified ? 'verified' : 'unverified',
          value: person.email,
        }),
        { id: 'PREFERRED_LANGUAGE', value: facts.languages?.[person.language ?? ''] ?? 'English' },
      ],
    },
    {
      title: heading('ADDITIONAL_INFORMATION'),
      rows: [
        person.phone_verified
          ? { id: 'PHONE', status: 'verified', value: phoneText(person) }
          : { id: 'PHONE', status: 'show_add_phone_verified_btn' },
        ...ofHolder(
          open('EMAIL_PREFERENCES'),
          open('BIRTHDAY', birthday || translate('SPECIAL_BIRTHDAY')),
          open('ADDRESS', optional(addressText(person))),
          open('RESIDENCE', optional(person.country)),
          open('NATIONALITY', optional(person.nationality)),
          open('GENDER', translate(GENDERS[person.gender?.toUpperCase() ?? ''] ?? 'OPTIONAL')),
        ),
      ],
    },
    ...ofHolder({ title: heading('PERSONALIZE_STAY'), rows: STAY_PREFERENCES.map((id) => open(id)) }),
    aboutSection(),
  ];
  // The brand's choice is applied last and in one place, so a new row can be left out by its id
  // without further code.
  return shown(sections, facts.presets);
}

/** On the tablet of a room: the room, how to bring one's own phone, and who has. */
export function tabletSections(facts: ProfileFacts, guests: PairedGuest[] = []): ProfileSection[] {
  const { room, presets } = facts;
  // The pairing code is withheld when the room has no number, in step with the section above,
  // which then says that nothing is paired.
  const code = room?.number ? room.checked_in?.pairing_code : undefined;
  const sections: Section[] = [
    pairingSection(facts),
    { title: heading('PAIR_YOUR_OWN_DEVICE'), rows: [{ id: 'PAIRING_CODE', value: code }] },
  ];
  // The row holds no names, only the status that asks for the guest list, so whoever draws it has
  // to have the guests as well.
  if (guests.length) {
    sections.push({ title: heading('PAIRED_ACCOUNTS'), rows: [{ id: 'PAIRED_ACCOUNTS', status: 'show_guest_list' }] });
  }
  return shown(sections, presets);
}
