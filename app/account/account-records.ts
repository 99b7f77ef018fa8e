import type { Id } from '#/core/records';
import type { PendingCarts, RequestRecord } from '#/requests/request-records';

/** A token as the backend issues it; times in whole seconds. */
export interface TokenRecord {
  access_token?: string;
  /** The access token under this name in some refresh replies. */
  user_token?: string;
  refresh_token?: string;
  created_at?: number;
  expires_in?: number;
}

export interface RoleGrant {
  name: string;
  type: 'Property' | 'Brand';
  type_id: Id;
}

/** Details of the person that profile and sign-up forms edit. */
export interface PersonalDetails {
  title?: string;
  first_name?: string;
  last_name?: string;
  email?: string;
  phone?: string;
  phone_country_code?: string;
  country?: string;
  country_code?: string;
  state?: string;
  state_code?: string;
  city?: string;
  language?: string;
  uid?: string;
  subscribe_offers?: boolean;
  subscribe_newsletter?: boolean;
  partner_offers?: boolean;
}

export interface AddressDetails {
  address_one?: string;
  address_two?: string;
  postcode?: string;
  state_address?: string;
  state_address_code?: string;
  city_address?: string;
  country_address?: string;
  country_address_code?: string;
}

export interface Loyalty {
  id?: Id;
  extra_data?: { profile_id?: Id; profile_list?: unknown[]; subscription_id?: Id; [field: string]: unknown };
  loyal_level?: string;
  [field: string]: unknown;
}

/** The signed-in user as the backend knows them. */
export interface AccountInfo extends PersonalDetails, AddressDetails {
  id: Id;
  email_verified?: boolean;
  gender?: string;
  birthday?: string;
  nationality?: string;
  avatar?: { url?: string };
  phoneNumber?: string;
  phone_verified?: boolean;
  role?: string;
  display_role?: string;
  roles?: RoleGrant[];
  /** The hotels that a staff user works for. */
  properties_info?: { property_id?: Id }[];
  user_type?: string;
  timestamp?: number | string;
  registered_token?: string;
  token_body?: TokenRecord;
  user_token?: string;
  reservation?: Record<string, unknown>;
  membership?: { status?: string; [field: string]: unknown };
  user_loyalty?: Loyalty;
  provider_data?: { profile_id?: Id; [field: string]: unknown };
  unread_numbers?: { open_fulfillments: number; live_chat_messages: number };
  smooch_user_jwt?: string;
  [field: string]: unknown;
}

export type LoginProvider = 'email' | 'facebook' | 'line' | 'apple' | 'microsoft_azure' | 'pincode';

export interface LoginRequest {
  provider?: LoginProvider;
  email?: string;
  password?: string;
  /** A loyalty profile chosen among several. */
  profileId?: Id | null;
  pinCode?: string;
}

export interface AutoLoginRequest {
  registeredToken?: string;
  jobId?: Id;
  profileId?: Id | null;
  /** Rounds done. */
  retry?: number;
}

export interface SocialProfile {
  userId: string;
  profile: {
    email?: string;
    picture?: string;
    first_name?: string;
    last_name?: string;
    uid?: string;
    provider_token?: string;
    provider_profile_id?: string;
  };
}

/** What a provider tells of a person once, at the first sign-in. */
export interface KeptName {
  firstName?: string;
  lastName?: string;
  email?: string;
}

export interface SocialJobRequest {
  provider?: LoginProvider;
  identityToken?: string;
  providerCode?: string;
  providerProfileId?: string;
  facebookUserId?: string;
}

export interface SocialLoginRequest {
  provider: LoginProvider;
  provider_token?: string;
  email?: string;
}

export interface SocialLoginResult {
  status?: string;
  account_status?: string;
  user?: AccountInfo;
  provider_profile_id?: string;
  [field: string]: unknown;
}

export interface SignUpRequest extends PersonalDetails {
  password?: string;
  confirm_password?: string;
  /** A picture of a social profile; goes before the avatar. */
  picture?: string;
  /** A key of the built-in pictures, or an address. */
  avatar?: string;
  provider_profile_id?: string;
  provider_token?: string;
}

export interface StayPreferences {
  temperature?: string | number;
  temperature_code?: string;
  bed_type?: string;
  room_type?: string;
  floor_location?: string;
  pillow?: string;
  accessible_room?: boolean;
  experiences?: string[];
  cuisines?: string[];
}

export interface ProfileUpdate extends PersonalDetails, AddressDetails {
  birthday?: string;
  nationality?: string;
  gender?: string;
  avatar?: string;
  provider?: string;
  current_password?: string;
  password?: string;
  confirm_password?: string;
  user_loyalty?: Loyalty;
  user_loyalty_attributes?: StayPreferences;
}

/** An e-mail's fate as the backend answers it. */
export interface MailReply {
  status?: boolean;
  message?: string;
}

export interface BookingTokenRequest {
  chainId?: string;
  memberId?: string;
  propertyId?: Id;
  bookNowUrl?: string;
  presets?: Record<string, unknown>;
}

/** Signs the user in to a partner's pages. */
export interface WebToken {
  access_token?: string;
  expires_in?: number;
  token?: string;
  /** When it arrived, in milliseconds. */
  current_time: number;
}

/** Orders not yet sent: of each only what it is, what it comes to and since when it waits. */
export interface Histories {
  /** Carts not yet sent. */
  pendingHistoriesPayload: PendingCarts;
  /** One page of what was sent. */
  orderHistoriesPayload: RequestRecord[];
  currentPage: number;
}

/** Somebody whose phone is paired with the room of an in-room tablet. */
export interface PairedGuest {
  first_name?: string;
  last_name?: string;
  /** Empty for somebody without a picture. */
  user_profile_picture?: string;
}

export interface PhoneNumber {
  phone: string;
  phone_country_code: string | number;
}
