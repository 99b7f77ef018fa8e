/*
 * Keeps which language the app speaks, which ones are on offer, and how far a change has come. A
 * request to set or restart in a language only raises a busy flag here; the worker does the work,
 * and `setLanguageComplete` is what stores the code. The choices for the company's and the
 * property's pages are stored by their requests directly. A separate mark remembers that the
 * hotel's own texts are still owed, so that a later start can ask for them again.
 */
import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';

/** Language code → the name shown in the picker, in the backend's order. */
export type SupportedLanguages = Record<string, string>;

/**
 * Every field may be absent, for instance before anything was chosen or loaded, so readers need a
 * fallback.
 */
export interface LanguageState {
  /**
   * `existLanguage` looks for these codes in the device's locale. While the list is empty nothing
   * matches, the device's language counts as English, and `turnLayout` leaves the layout alone.
   */
  supportedLanguages?: SupportedLanguages;
  propertySupportedLanguages?: SupportedLanguages;
  companySupportedLanguages?: SupportedLanguages;
  /**
   * Absent until a language is set. `existLanguage` then tries the account and the device, while
   * `GetCurrentLanguage` goes straight to English.
   */
  currentLanguage?: string;
  /**
   * Falls when the code is stored, which the worker does before it loads the texts: false doesn't
   * mean that the new texts are there.
   */
  setLanguageFetching?: boolean;
  currentPropertyLanguage?: string;
  currentCompanyLanguage?: string;
  /** The app is about to start anew in another direction. */
  restartFetching?: boolean;
  /** The language that a start last turned the layout round for. */
  turnedFor?: string;
  /** What the hotel words itself couldn't be had when it was asked for, and may speak another language than the app. */
  owesHotelTexts?: boolean;
  getLanguageFetching?: boolean;
  /**
   * Kept as the backend sent it. The lists above are filled by actions of their own, not from
   * here.
   */
  getLanguagePayload?: unknown;
  getLanguageError?: unknown;
}

/**
 * The current language is left out on purpose of the fallbacks: a value here would win over the
 * account's and the device's language.
 */
export const INITIAL_STATE: LanguageState = {
  supportedLanguages: {},
  propertySupportedLanguages: {},
  companySupportedLanguages: {},
};

/**
 * The name of a creator's field is what the reducer takes out of the action, and the creator's
 * name in capitals is the reducer's key: `layoutTurned` arrives as `LAYOUT_TURNED`. Renaming
 * either means changing both places.
 */
export const languageActions = defineActions({
  setCompanySupportedLanguages: (companySupportedLanguagesPayload?: SupportedLanguages) => ({
    companySupportedLanguagesPayload,
  }),
  // The reducer reads the field under exactly this spelling, so the two have to stay alike.
  setPropertySupportedLanguages: (porpertySupportedLanguagesPayload?: SupportedLanguages) => ({
    porpertySupportedLanguagesPayload,
  }),
  // Called without a list, it stores undefined, which `existLanguage` and `turnLayout` treat like
  // an empty one.
  setSupportedLanguages: (supportedLanguagesPayload?: SupportedLanguages) => ({ supportedLanguagesPayload }),
  requestSetLanguage: (currentLanguage: string) => ({ currentLanguage }),
  // The only action that writes `currentLanguage`. A restart puts it a second time just before the
  // state is flushed, so that the next start surely finds the code.
  setLanguageComplete: (currentLanguage: string) => ({ currentLanguage }),
  /** For a language that is written the other way round. */
  requestRestartInLanguage: (currentLanguage: string) => ({ currentLanguage }),
  // Put when flushing the state or leaving the app throws: the app then runs on and mustn't stay
  // marked as restarting.
  restartInLanguageFailure: () => ({}),
  // Put before the state is flushed. The next start compares this code with the language and
  // doesn't turn the layout again for the same one.
  layoutTurned: (turnedFor: string) => ({ turnedFor }),
  setOwesHotelTexts: (owesHotelTexts: boolean) => ({ owesHotelTexts }),
  propertyGuestServicesFailure: () => ({}),
  propertyGuestServicesSuccess: () => ({}),
  setPropertyData: () => ({}),
  setPropertyFromPairingData: () => ({}),
  requestGetLanguage: () => ({}),
  getLanguageSuccess: (getLanguagePayload: unknown) => ({ getLanguagePayload }),
  getLanguageFailure: (getLanguageError: unknown) => ({ getLanguageError }),
  requestSetCompanyLanguage: (currentCompanyLanguage: string) => ({ currentCompanyLanguage }),
  requestSetPropertyLanguage: (currentPropertyLanguage: string) => ({ currentPropertyLanguage }),
});

/**
 * Shared by the three actions that tell of hotel data having come: each settles what was owed.
 */
const withHotelTexts = (state: LanguageState): LanguageState => ({ ...state, owesHotelTexts: false });

/**
 * Each case returns a new object and carries over the fields that it doesn't name.
 */
export const reducer = defineReducer<LanguageState, typeof languageActions>(INITIAL_STATE, {
  SET_COMPANY_SUPPORTED_LANGUAGES: (state, { companySupportedLanguagesPayload }) => ({
    ...state,
    companySupportedLanguages: companySupportedLanguagesPayload,
  }),
  SET_PROPERTY_SUPPORTED_LANGUAGES: (state, { porpertySupportedLanguagesPayload }) => ({
    ...state,
    propertySupportedLanguages: porpertySupportedLanguagesPayload,
  }),
  SET_SUPPORTED_LANGUAGES: (state, { supportedLanguagesPayload }) => ({
    ...state,
    supportedLanguages: supportedLanguagesPayload,
  }),
  // The code in the action isn't stored yet: the former language stays current until
  // `SET_LANGUAGE_COMPLETE`.
  REQUEST_SET_LANGUAGE: (state) => ({ ...state, setLanguageFetching: true }),
  SET_LANGUAGE_COMPLETE: (state, { currentLanguage }) => ({ ...state, setLanguageFetching: false, currentLanguage }),
  // Only the failure lowers this flag again, since a restart that works ends the app.
  REQUEST_RESTART_IN_LANGUAGE: (state) => ({ ...state, restartFetching: true }),
  RESTART_IN_LANGUAGE_FAILURE: (state) => ({ ...state, restartFetching: false }),
  LAYOUT_TURNED: (state, { turnedFor }) => ({ ...state, turnedFor }),
  SET_OWES_HOTEL_TEXTS: (state, { owesHotelTexts }) => ({ ...state, owesHotelTexts }),
  // With this mark set, the worker asks for the hotel's data again once a startup is complete.
  PROPERTY_GUEST_SERVICES_FAILURE: (state) => ({ ...state, owesHotelTexts: true }),
  PROPERTY_GUEST_SERVICES_SUCCESS: withHotelTexts,
  SET_PROPERTY_DATA: withHotelTexts,
  SET_PROPERTY_FROM_PAIRING_DATA: withHotelTexts,
  REQUEST_GET_LANGUAGE: (state) => ({ ...state, getLanguageFetching: true }),
  GET_LANGUAGE_SUCCESS: (state, { getLanguagePayload }) => ({
    ...state,
    getLanguageFetching: false,
    getLanguagePayload,
  }),
  GET_LANGUAGE_FAILURE: (state, { getLanguageError }) => ({ ...state, getLanguageFetching: false, getLanguageError }),
  // Leaves `currentLanguage` as it is: `chooseLanguage` dispatches the request for the app's
  // language right after this one.
  REQUEST_SET_COMPANY_LANGUAGE: (state, { currentCompanyLanguage }) => ({ ...state, currentCompanyLanguage }),
  REQUEST_SET_PROPERTY_LANGUAGE: (state, { currentPropertyLanguage }) => ({ ...state, currentPropertyLanguage }),
});

/** The language the user has chosen; English while none is. */
export const GetCurrentLanguage = (state = currentState()) => state.language.currentLanguage || 'en';
