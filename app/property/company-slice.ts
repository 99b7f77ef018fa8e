/*
 * Describes the company level and its tree of countries, cities and hotels, and keeps both in the
 * store. The company's own data and its hotel list load independently, each with its own fetching
 * flag and error. The hotel list arrives in two passes, first all hotels and then those that can
 * be written to, and the log is set after the second.
 */
import type { Id } from '#/core/records';
import { defineActions, defineReducer } from '#/core/state/slice';
import {
  type CompanyInfo,
  type CompanyRecord,
  type FoundProperty,
  type KeptLevel,
  keptLevel,
} from './property-records';

/** One of the company's hotels, with what its chat needs. */
export interface CompanyHotel
  extends Pick<FoundProperty, 'smooch_app_id' | 'smooch_integrations' | 'smooch_user_jwt' | 'smooch_enabled'> {
  id?: Id;
  property_id?: Id;
  property_name?: string;
  /** Opens instead of the lobby. */
  property_booking_url?: string;
  /** Where a stay for chosen dates is booked. */
  booking_url?: string;
  brand_id?: number;
  icon?: string;
}

export interface CompanyCity {
  state_name: string;
  /**
   * May be missing or null, as may the cities of a country and single entries among them, so walk
   * the tree with checks.
   */
  properties?: CompanyHotel[] | null;
  icon?: string;
}

export interface CountryReply {
  country_name: string;
  /** The part of the world that its hotels are offered under. */
  region?: string;
  state?: (CompanyCity | null)[] | null;
  icon?: string;
}

export interface CompanyCountry extends CountryReply {
  /** Every hotel of the country, by name. */
  data: CompanyHotel[];
}

export interface CompanyLists {
  /** By name. */
  modifiedCountriesData: CompanyCountry[];
  /** In the company's own order. */
  exploreCountriesData: CompanyCountry[];
}

export interface CompanyState extends KeptLevel<CompanyInfo> {
  brands?: unknown[];
  partner?: unknown;
  companyServicesFetching?: boolean;
  /**
   * Belongs to the company's own data; the hotel list has a separate flag.
   */
  companyGetAllDataFetching?: boolean;
  companyGetAllDataError?: string | null;
  companyGetAllDataPayload?: CompanyRecord;

  companyPropertyListFetching?: boolean;
  /**
   * What the latest list request asked for, which tells the chat pass from the full one.
   */
  companyPropertyListAction?: CompanyListRequest;
  companyPropertyListError?: string | null;
  companyPropertyListPayload?: CompanyCountry[] | null;
  /**
   * The same countries as in companyPropertyListPayload, but in the order they came in.
   */
  comanyPropertyListExplore?: CompanyCountry[];
  /** Only the hotels that can be written to. */
  companyPropertyListFilterChatPayload?: CompanyCountry[];
  /**
   * Stays undefined until a chat pass has succeeded, so the full list alone doesn't set it.
   */
  companyPropertyListLogs?: CompanyListLogs;
}

export interface CompanyListLogs {
  /** When both lists were last complete, in seconds. */
  timestamp: number;
  /** What they are written in. */
  language?: string;
}

export interface CompanyListRequest {
  /**
   * Left out, it counts as false and the request is for all hotels.
   */
  filterEnableChat?: boolean;
}

export const INITIAL_STATE: CompanyState = {};

export const companyActions = defineActions({
  setCompanyData: (companyPayload?: CompanyRecord) => ({ companyPayload }),
  companyGetAllDataRequest: () => ({}),
  companyGetAllDataSuccess: (companyGetAllDataPayload: CompanyRecord) => ({ companyGetAllDataPayload }),
  companyGetAllDataFailure: (companyGetAllDataError: string) => ({ companyGetAllDataError }),
  companyPropertyListRequest: (companyPropertyListAction?: CompanyListRequest) => ({ companyPropertyListAction }),
  companyPropertyListSuccess: (companyPropertyListPayload: CompanyLists) => ({ companyPropertyListPayload }),
  companyPropertyListFailure: (companyPropertyListError: string) => ({ companyPropertyListError }),
  companyPropertyListFilterChatSuccess: (companyPropertyListFilterChatPayload: CompanyCountry[]) => ({
    companyPropertyListFilterChatPayload,
  }),
  setCheckCompanyPropertyList: (data: CompanyListLogs) => ({ data }),
});

/**
 * Shared by both passes, since either one ends the fetching and clears the error.
 */
const LIST_LOADED = { companyPropertyListFetching: false, companyPropertyListError: null };

export const reducer = defineReducer<CompanyState, typeof companyActions>(INITIAL_STATE, {
  // Without a payload this also empties brands and partner, because both are written even when
  // undefined.
  SET_COMPANY_DATA: (state, { companyPayload }) => ({
    ...state,
    ...keptLevel(companyPayload),
    brands: companyPayload?.brands,
    partner: companyPayload?.partner,
    companyServicesFetching: false,
  }),
  COMPANY_GET_ALL_DATA_REQUEST: (state) => ({
    ...state,
    companyGetAllDataFetching: true,
    companyGetAllDataError: null,
  }),
  // Keeps the whole record beside the fields taken from it. Brands aren't written here, so those
  // set earlier stay.
  COMPANY_GET_ALL_DATA_SUCCESS: (state, { companyGetAllDataPayload }) => ({
    ...state,
    ...keptLevel(companyGetAllDataPayload),
    companyGetAllDataPayload,
    partner: companyGetAllDataPayload.partner,
    companyGetAllDataFetching: false,
  }),
  COMPANY_GET_ALL_DATA_FAILURE: (state, { companyGetAllDataError }) => ({
    ...state,
    companyGetAllDataFetching: false,
    companyGetAllDataError,
  }),

  // The lists held so far are kept during a new request, so screens can go on showing them.
  COMPANY_PROPERTY_LIST_REQUEST: (state, { companyPropertyListAction }) => ({
    ...state,
    companyPropertyListFetching: true,
    companyPropertyListAction,
    companyPropertyListError: null,
  }),
  // Splits one payload into two fields. The chat list isn't touched, and may be older than these
  // two until its own pass is through.
  COMPANY_PROPERTY_LIST_SUCCESS: (state, { companyPropertyListPayload }) => ({
    ...state,
    ...LIST_LOADED,
    companyPropertyListPayload: companyPropertyListPayload.modifiedCountriesData,
    comanyPropertyListExplore: companyPropertyListPayload.exploreCountriesData,
  }),
  // Only the flag and the error change; a list from an earlier pass remains usable.
  COMPANY_PROPERTY_LIST_FAILURE: (state, { companyPropertyListError }) => ({
    ...state,
    companyPropertyListFetching: false,
    companyPropertyListError,
  }),
  COMPANY_PROPERTY_LIST_FILTER_CHAT_SUCCESS: (state, { companyPropertyListFilterChatPayload }) => ({
    ...state,
    ...LIST_LOADED,
    companyPropertyListFilterChatPayload,
  }),
  SET_CHECK_COMPANY_PROPERTY_LIST: (state, { data }) => ({ ...state, companyPropertyListLogs: data }),
});
