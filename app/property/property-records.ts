import type { Id, Presets } from '#/core/records';
import type { GuestServices, GuestServicesReply } from '#/core/service-tree';
import type { SupportedLanguages } from '#/i18n/language-slice';

interface ChatSettings {
  smooch_app_id?: string;
  smooch_integrations?: { android_id?: string; ios_id?: string };
}

/** Which hotel, brand and company a record belongs to. */
export interface Belonging {
  property_id?: Id;
  brand_id?: Id;
  company_id?: Id;
}

export interface PropertyInfo extends ChatSettings {
  id: Id;
  name?: string;
  latitude?: number;
  longitude?: number;
  full_time_zone?: string;
  phone_number?: string;
  country?: string;
  nationality?: string;
  supported_languages?: SupportedLanguages;
  lobby_background?: string;
  mystay_lobby_logo?: string;
  booking_url?: string;
  enable_book_now_button?: boolean;
  enable_live_chat?: boolean;
  enable_mobile_chat?: boolean;
  default_chat_room_id?: Id;
  /** Unread messages of the staff's group chats. */
  resource_chat_unread?: number;
  /** Null while nobody's chat token has been asked for. */
  smooch_user_jwt?: string | null;
  icon?: string;
  property_system_icon?: string;
  configuration?: Record<string, unknown>;
  actions?: Belonging;
  [field: string]: unknown;
}

export interface BrandInfo extends ChatSettings {
  id: Id;
  name?: string;
  short_name?: string;
  logo?: string;
  lobby_logo?: string;
  lobby_background?: string;
  logo_transparent?: string;
  [field: string]: unknown;
}

export interface CompanyInfo {
  id: Id;
  name?: string;
  short_name?: string;
  lobby_logo?: string;
  lobby_background?: string;
  supported_languages?: SupportedLanguages;
  [field: string]: unknown;
}

/** What the backend sends for a property, a brand or a company; the guest services are separated before it is kept. */
export interface LevelReply<Info> {
  info?: Info;
  guest_services?: GuestServicesReply;
  presets?: Presets;
  presets_timestamp?: number | string;
}

export interface LevelRecord<Info> extends Omit<LevelReply<Info>, 'guest_services'> {
  guest_services?: GuestServices;
}

export interface CompanyRecord extends LevelRecord<CompanyInfo> {
  brands?: unknown[];
  partner?: unknown;
}

/** The same in a slice of the store. */
export interface KeptLevel<Info> {
  info?: Info;
  guestServices?: GuestServices;
  presets?: Presets;
  presetsTimestamp?: number | string;
}

export const keptLevel = <Info>(record: LevelRecord<Info> = {}): KeptLevel<Info> => ({
  info: record.info,
  guestServices: record.guest_services,
  presets: record.presets,
  presetsTimestamp: record.presets_timestamp,
});

/** The hotel's part of what a room answers when a phone pairs with it. */
export interface PairedProperty {
  property?: PropertyInfo;
  property_guest_services?: GuestServices;
  property_presets?: Presets;
  property_presets_timestamp?: number | string;
}

/** A hotel near the device. */
export interface NearestProperty extends ChatSettings {
  id: Id;
  hotel_name?: string;
  icon?: string;
  /** "1.2 km" */
  distance_km?: string;
  /** Metres around the hotel within which it counts as near. */
  radius?: number | string;
  smooch_token?: string;
  smooch_user_jwt?: string;
  actions?: Belonging;
}

/** A hotel that the search has found, as the backend sends it. */
export interface FoundProperty extends ChatSettings {
  id: Id;
  hotel_name?: string;
  distance_km?: string;
  city?: string;
  state?: string;
  country?: string;
  icon?: string;
  favicon?: string;
  brand_system_icon?: string;
  property_system_icon?: string;
  bypass_lobby?: boolean;
  booking_url?: string;
  smooch_enabled?: boolean;
  smooch_user_jwt?: string;
  actions?: Belonging;
}

/** The same as the hotel lists show it. */
export interface ListedProperty extends FoundProperty {
  /** "0.7 miles" */
  distance_mi?: string;
  /** "Utrecht, Netherlands" */
  desc: string;
}
