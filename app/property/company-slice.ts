import type { Id } from '#/core/records';
import { defineActions, defineReducer } from '#/core/slice';
import { type CompanyInfo, type CompanyRecord, type KeptLevel, keptLevel } from './property-records';

export interface CompanyHotel {
  property_id?: Id;
  property_name?: string;
  /** Opens instead of the lobby. */
  property_booking_url?: string;
  icon?: string;
}

export interface CompanyCountry {
  country_name: string;
  data: CompanyHotel[];
}

export interface CompanyState extends KeptLevel<CompanyInfo> {
  brands?: unknown[];
  partner?: unknown;
  companyServicesFetching?: boolean;
  companyGetAllDataFetching?: boolean;
  companyGetAllDataError?: string | null;
  companyPropertyListFetching?: boolean;
  companyPropertyListPayload?: CompanyCountry[] | null;
}

export const INITIAL_STATE: CompanyState = {};

export const companyActions = defineActions({
  setCompanyData: (companyPayload?: CompanyRecord) => ({ companyPayload }),
  companyGetAllDataRequest: () => ({}),
  companyGetAllDataSuccess: (companyGetAllDataPayload: CompanyRecord) => ({ companyGetAllDataPayload }),
  companyGetAllDataFailure: (companyGetAllDataError: string) => ({ companyGetAllDataError }),
});

export const reducer = defineReducer<CompanyState, typeof companyActions>(INITIAL_STATE, {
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
  COMPANY_GET_ALL_DATA_SUCCESS: (state, { companyGetAllDataPayload }) => ({
    ...state,
    ...keptLevel(companyGetAllDataPayload),
    partner: companyGetAllDataPayload.partner,
    companyGetAllDataFetching: false,
  }),
  COMPANY_GET_ALL_DATA_FAILURE: (state, { companyGetAllDataError }) => ({
    ...state,
    companyGetAllDataFetching: false,
    companyGetAllDataError,
  }),
});
