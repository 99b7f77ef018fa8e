import type { AccountInfo, ProfileUpdate, SignUpRequest } from '#/account/account-records';
import { fieldOf, isLoyaltySignIn } from '#/core/presets';
import { isSubAccount } from '#/core/roles';
import { currentState } from '#/core/state/store';
import { brandIsOrmund } from '#/core/utils/brand-tests';
import { getCurrentLanguage } from '#/i18n/translate';
import { getDezUserTitle, getUserTitle } from './person-titles';

type Form = Omit<ProfileUpdate & SignUpRequest, 'avatar'> & {
  /** A key of the built-in pictures, an address, or the file of a photo just taken. */
  avatar?: { url?: string };
  /** A photo as a text that can be sent, or a picture of a social profile. */
  picture?: string;
};
/** What the person has changed; everything else stays as the store has it. */
export type FormChanges = Partial<Form>;

const DEFAULT_AVATAR = 'avatarMale1';

const isOneOf = (value: unknown, ...values: string[]) => values.some((one) => one === value);

/** Of whose account the app learned elsewhere: names are told once, and may come in any of these places. */
function knownNames({ info, socialLoginPayload, firstLastName }: ReturnType<typeof currentState>['account']) {
  const told = socialLoginPayload as Partial<AccountInfo> | null | undefined;
  return {
    email: info?.email || told?.email || firstLastName?.email || '',
    first_name: info?.first_name || told?.first_name || firstLastName?.firstName || '',
    last_name: info?.last_name || told?.last_name || firstLastName?.lastName || '',
  };
}

function startOf(isEditing: boolean, { account }: ReturnType<typeof currentState>): Form {
  const { info, loginProvider, socialMediaProfile } = account;
  const record = ((isEditing || loginProvider === 'email' ? info : socialMediaProfile?.profile) ?? {}) as Form;
  return {
    ...record,
    language: record.language || getCurrentLanguage(),
    ...(isOneOf(loginProvider, 'apple', 'facebook') && knownNames(account)),
  };
}

/** One form makes an account and edits it: what it holds, shows and lets be changed. */
export function accountForm(isEditing: boolean, changes: FormChanges, state = currentState()) {
  const { info, loginProvider } = state.account;
  const start = startOf(isEditing, state);
  const { phone, phone_country_code } = start;
  const record: Form = { ...start, ...changes, phone, phone_country_code };

  const provider = fieldOf(info?.provider_data, 'provider') ?? loginProvider;
  const providers = Array.isArray(info?.providers) ? info.providers : [];
  const isMember = providers.includes('dez');
  const isFixed = isMember || (isEditing && brandIsOrmund());
  const isSub = isEditing && isSubAccount(state);
  const isLoyalty = isLoyaltySignIn(state);
  const isSocial = isOneOf(provider, 'apple', 'facebook');

  /** What a provider didn't tell, the person has to. */
  const isLocked = {
    title: isFixed,
    first_name: isFixed || (provider === 'apple' && Boolean(start.first_name)),
    last_name: isFixed || (provider === 'apple' && Boolean(start.last_name)),
    email: isFixed || (isSocial && Boolean(start.email)),
  };
  const ownsPassword =
    isOneOf(info?.provider || 'email', 'email') &&
    !isOneOf(fieldOf(info?.provider_data, 'provider'), 'apple', 'facebook') &&
    !providers.includes('apple') &&
    !providers.includes('facebook');
  const hasNoRules =
    isOneOf(loginProvider, 'line', 'facebook') ||
    (loginProvider && provider === 'apple') ||
    (isEditing && provider === 'facebook') ||
    providers.includes('apple') ||
    isSub;

  const programmeTitles = isLoyalty ? getDezUserTitle(record.language || 'en') : [];
  return {
    record,
    isEditing,
    isLoyalty,
    isSocial,
    isApple: provider === 'apple',
    isMember,
    isLocked,
    titles: programmeTitles.length ? programmeTitles : getUserTitle(),
    hasContact: !isSub,
    hasPassword: !isEditing && (isOneOf(loginProvider || 'email', 'email') || provider === 'facebook'),
    hasNewPassword: isEditing && ownsPassword && !isSub,
    hasPasswordRules: !hasNoRules,
  };
}

export type AccountForm = ReturnType<typeof accountForm>;

/** The programme's titles belong to a language; one that can't be chosen anew stays. */
export const changeLanguage = ({ record, isLoyalty, isLocked }: AccountForm, language: string): FormChanges =>
  isLoyalty && !isLocked.title && language !== record.language ? { language, title: undefined } : { language };

/** What the account's requests take. */
export function requestOf({ record }: AccountForm) {
  const { picture, avatar, email, ...details } = record;
  return { ...details, email: email?.trim(), avatar: picture || avatar?.url || DEFAULT_AVATAR };
}
