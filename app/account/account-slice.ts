/*
 * Holds what the app knows about the user's account: the record, the tokens, and how far each
 * request about them has come. The action creators at the top only wrap their arguments in named
 * payloads; the reducer turns each action into a new state and does no requests itself. Most
 * requests follow one path: a request action raises a `Fetching` flag, and its success or failure
 * lowers it and leaves a payload or an error. Signing in is less simple, since several ways in
 * share `loginFetching`, `info` and `token`, and some successes leave the flag raised for a step
 * that follows. At the end, a selector picks the token that a request should carry.
 */
import type { Id } from '#/core/records';
import { requestCases } from '#/core/state/request-cases';
import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import type { RequestRecord } from '#/requests/request-records';
import type {
  AccountInfo,
  AutoLoginRequest,
  BookingTokenRequest,
  Histories,
  KeptName,
  LoginProvider,
  LoginRequest,
  MailReply,
  PairedGuest,
  PhoneNumber,
  ProfileUpdate,
  SignUpRequest,
  SocialJobRequest,
  SocialLoginRequest,
  SocialLoginResult,
  SocialProfile,
  TokenRecord,
  WebToken,
} from './account-records';

/**
 * Null means cleared on purpose; a field that no action has touched yet is undefined.
 */
type Text = string | null;

/**
 * Nearly all fields are optional because they start out absent, so readers must take undefined and
 * null alike as nothing. The names go together: `xFetching` while a request runs, `xAction` for
 * what was asked, `xPayload` for the answer and `xError` for the refusal.
 */
export interface AccountState {
  /** A user counts as signed in while the record is held. */
  info?: AccountInfo | null;
  /**
   * An empty string when a reply brought no token, null when it was cleared. Both are falsy, and
   * `getUserOrPublicToken` relies on that to fall back to the app's own token.
   */
  token?: Text;
  /** The record behind `token`. */
  userTokenData?: TokenRecord | null;

  /** Stays set after a successful sign-in: `info` and `token` tell whether it succeeded. */
  loginFetching?: boolean;
  loginError?: Text;
  /**
   * The way in that was chosen last. A failed sign-in leaves it standing, while startup and a
   * reset of the sign-up clear it.
   */
  loginProvider: LoginProvider | null;
  /**
   * Belongs to one attempt: a new login or background login overwrites it, with null if none was
   * chosen, and a failed login clears it.
   */
  selectedProfileId: Id | null;
  socialMediaProfile?: SocialProfile | null;
  /** The e-mail address belongs to a Microsoft staff account. */
  microsoftFetching?: boolean;
  /**
   * Stays raised after the background sign-in itself has succeeded, until the automatic sign-in
   * succeeds or fails.
   */
  backgroundLoginFetching?: boolean;
  backgroundLoginError?: Text;
  /**
   * What the automatic sign-in can go on with; cleared when another background sign-in begins, so
   * that an old job is not taken for the new one.
   */
  backgroundLoginSuccess?: { registered_token?: string; job_id?: Id } | null;

  jobIdAction?: SocialJobRequest | null;
  /**
   * The answer to `jobIdAction`. It arrives while `loginFetching` is still raised, because a job
   * id is not yet a sign-in.
   */
  jobIdPayload?: { job_id?: Id; data_type?: string } | null;
  jobIdError?: unknown;
  socialLoginAction?: { counter?: number; provider?: LoginProvider };
  socialLoginPayload?: SocialLoginResult | null;
  socialLoginError?: Text;
  userSocialLoginAction?: SocialLoginRequest;
  userSocialLoginPayload?: unknown;
  userSocialLoginError?: Text;
  /**
   * Gathered over several actions, each adding to what is already there.
   */
  firstLastName?: KeptName;

  autoLoginFetching?: boolean;
  autoLoginAction?: AutoLoginRequest;
  autoLoginError: Text;
  /**
   * Set by an action of its own, apart from `autoLoginError`, so either may be present without the
   * other.
   */
  autoLoginErrorCode: Text;
  /** The last push about a finished sign-up, in whole seconds. */
  autoLoginTimeStamp?: { registeredToken?: string; timeStamp: number };

  signUpFetching?: boolean;
  /**
   * Held while the sign-up runs and dropped on success and on failure, since it may contain a
   * password.
   */
  requestSignUpAction?: SignUpRequest | null;
  signUpError?: Text;
  /**
   * False from the start of a sign-up until it succeeds, so an earlier success cannot be mistaken
   * for the present one.
   */
  signUpComplete?: boolean;

  pincodeFetching?: boolean;
  pincodeError?: boolean;
  /** Refused PINs in a row. */
  countPincode?: number;

  /**
   * Shared by the ordinary logout and the one in the background.
   */
  logoutFetching?: boolean;
  logoutError?: Text;
  refreshUserTokenFetching?: boolean;
  refreshUserTokenError?: unknown;
  /** How the user wants map links opened. */
  typeOfMap?: 'browser' | 'apple_map' | null;

  userProfileFetching?: boolean;
  userProfileError?: Text;
  userProfileNightStayFetching?: boolean;
  userProfileNightStayError?: Text;
  updateProfileFetching?: boolean;
  /** While it runs: it may hold a password. */
  requestUpdateProfileAction?: ProfileUpdate | null;
  updateProfileError?: Text;
  myHistoryFetching?: boolean;
  /**
   * The page asked for last; the payload beside it may still be an earlier page while the request
   * runs.
   */
  myHistoryAction?: { page?: number };
  myHistoryPayload?: Histories | null;
  myHistoryError?: Text;
  userHistoriesFetching?: boolean;
  userHistoriesAction?: number;
  userHistoriesPayload?: RequestRecord[] | null;
  userHistoriesError?: Text;

  mobileOtpFetching?: boolean;
  mobileOtpAction?: PhoneNumber;
  mobileOtpPayload?: unknown;
  mobileOtpError?: unknown;
  mobileOtpVerifyFetching?: boolean;
  mobileOtpVerifyAction?: PhoneNumber & { phone_verification_code: string };
  mobileOtpVerifyPayload?: unknown;
  mobileOtpVerifyError?: unknown;
  /**
   * Required, like `resentConfirmationFetching`, and therefore given a value in INITIAL_STATE.
   */
  forgotPasswordFetching: boolean;
  forgotPasswordPayload?: MailReply;
  forgotPasswordError?: Text;
  resentConfirmationFetching: boolean;
  resentConfirmationPayload?: MailReply;
  resentConfirmationError?: Text;

  currentLocation?: { city?: string; state?: string; country?: string };
  currentLocationError?: Text;
  pairedGuestPayload?: PairedGuest[];
  pairedGuestError?: Text;
  tokenSynXisFetching?: boolean;
  tokenSynXis?: Text;
  webTokenFetching?: boolean;
  webTokenAction?: { serviceName?: string };
  webToken?: WebToken | null;
  webTokenError?: Text;
  /**
   * Raised and lowered by the same action, whose argument is the new value.
   */
  appleWalletFetching?: boolean;
  flashParkingDetailsFetching?: boolean;
  flashParkingDetailsPayload?: Record<string, string> | null;
  flashParkingDetailsError?: Text;
  /**
   * The cases for the remote key and the parking details are not written out: `request` supplies
   * them at the end of the reducer from the names given there.
   */
  remoteKeyFetching?: boolean;
  remoteKeyPayload?: { key_code?: string; valid_to?: string }[] | null;
  remoteKeyError?: Text;
}

/**
 * Names just the fields that the type requires; the others stay undefined until an action sets
 * them.
 */
export const INITIAL_STATE: AccountState = {
  loginProvider: null,
  selectedProfileId: null,
  autoLoginError: null,
  autoLoginErrorCode: null,
  resentConfirmationFetching: false,
  forgotPasswordFetching: false,
};

/**
 * Each creator returns the payload without a type. A name here pairs with a case in the reducer in
 * capitals, as `requestLogin` with REQUEST_LOGIN, and the case takes the payload apart by the same
 * field names. Renaming a creator or a payload field therefore means changing its case too.
 */
export const accountActions = defineActions({
  startup: () => ({}),

  requestLogin: (loginAction: LoginRequest) => ({ loginAction }),
  // May be called without a record, which leaves an empty token in the state.
  setUserToken: (accessToken?: TokenRecord) => ({ accessToken }),
  setSocialMediaProfile: (socialMediaProfile: SocialProfile | null) => ({ socialMediaProfile }),
  loginSocialSuccess: () => ({}),
  loginFailure: (loginError: string) => ({ loginError }),
  resetLoginFailure: () => ({}),
  // The reducer does not read the argument; it raises the same busy flag whatever is passed.
  requestGetUser: (requestGetUserAction?: { counter?: number; status?: string }) => ({ requestGetUserAction }),
  getUserFailure: () => ({}),
  requestBackgroundLogin: (loginAction: LoginRequest) => ({ loginAction }),
  backgroundLoginSuccess: (backgroundPayload: AccountState['backgroundLoginSuccess']) => ({ backgroundPayload }),
  backgroundLoginFailure: (backgroundError: string) => ({ backgroundError }),
  backgroundResetLoginFailure: () => ({}),

  requestSignUp: (requestSignUpAction: SignUpRequest) => ({ requestSignUpAction }),
  signUpSuccess: (accountPayload: AccountInfo) => ({ accountPayload }),
  signUpFailure: (signUpError: string) => ({ signUpError }),
  resetSignUp: () => ({}),

  requestLogout: () => ({}),
  logoutSuccess: () => ({}),
  logoutFailure: (logoutError: string) => ({ logoutError }),
  requestLogoutBackground: () => ({}),

  requestAutoLogin: (autoLoginAction?: AutoLoginRequest) => ({ autoLoginAction }),
  autoLoginSuccess: (userInfo: AccountInfo) => ({ userInfo }),
  autoLoginFailure: (autoLoginError: Text) => ({ autoLoginError }),
  // Called without an argument it clears the code, because the default is null.
  autoLoginFailureCode: (autoLoginErrorCode: Text = null) => ({ autoLoginErrorCode }),
  autoVerifiedEmailCheckRequest: () => ({}),
  setAutoLoginTimeStamp: (timestamp: AccountState['autoLoginTimeStamp']) => ({ timestamp }),

  requestPincodeLogin: (loginAction: LoginRequest) => ({ loginAction }),
  // Takes the new total, not a step: the caller adds up the refusals and sets the count back.
  setCountPincode: (countPincode: number) => ({ countPincode }),
  setErrorPincode: () => ({}),
  clearErrorPincode: () => ({}),

  requestSocialLogin: (socialLoginAction: AccountState['socialLoginAction']) => ({ socialLoginAction }),
  socialLoginSuccess: (socialLoginPayload: SocialLoginResult) => ({ socialLoginPayload }),
  socialLoginFailure: (socialLoginError: string) => ({ socialLoginError }),
  requestJobId: (jobIdAction: SocialJobRequest) => ({ jobIdAction }),
  jobIdSuccess: (jobIdPayload: AccountState['jobIdPayload']) => ({ jobIdPayload }),
  jobIdFailure: (jobIdError: unknown) => ({ jobIdError }),
  keepFirstLastName: (firstLastName: KeptName) => ({ firstLastName }),
  userSocialLogin: (userSocialLoginAction: SocialLoginRequest) => ({ userSocialLoginAction }),
  userSocialLoginSuccess: (userSocialLoginPayload: unknown) => ({ userSocialLoginPayload }),
  userSocialLoginFailure: (userSocialLoginError: string) => ({ userSocialLoginError }),
  microsoftLogin: (microsoftLoginAction: boolean) => ({ microsoftLoginAction }),

  // The argument is not kept in the state; the reducer only notes that a renewal is under way.
  refreshUserToken: (isRefused?: boolean) => ({ isRefused }),
  refreshUserTokenSuccess: (userToken: TokenRecord) => ({ userToken }),
  /** The second stands where another attempt may renew the token. */
  refreshUserTokenFailure: (refreshUserTokenError: unknown, unreachable?: string) => ({
    refreshUserTokenError,
    unreachable,
  }),
  typeOfMap: (typeOfMap: AccountState['typeOfMap']) => ({ typeOfMap }),

  // The argument decides whether the load shows as busy. Without it the profile is fetched with
  // the flag down.
  requestUserProfile: (profileAction?: boolean) => ({ profileAction }),
  userProfileSuccess: (profilePayload: AccountInfo) => ({ profilePayload }),
  userProfileFailure: (userProfileError: string) => ({ userProfileError }),
  requestUserProfileNightStay: () => ({}),
  userProfileNightStaySuccess: () => ({}),
  userProfileNightStayFailure: (userProfileNightStayError: string) => ({ userProfileNightStayError }),
  requestUpdateProfile: (requestUpdateProfileAction: ProfileUpdate) => ({ requestUpdateProfileAction }),
  updateProfileSuccess: (profilePayload: AccountInfo) => ({ profilePayload }),
  updateProfileFailure: (updateProfileError: string) => ({ updateProfileError }),

  requestMyHistory: (myHistoryAction?: { page?: number }) => ({ myHistoryAction }),
  myHistorySuccess: (myHistoryPayload: Histories) => ({ myHistoryPayload }),
  myHistoryFailure: (myHistoryError: string) => ({ myHistoryError }),
  requestUserHistories: (userHistoriesAction: number) => ({ userHistoriesAction }),
  userHistoriesSuccess: (userHistoriesPayload: RequestRecord[]) => ({ userHistoriesPayload }),
  userHistoriesFailure: (userHistoriesError: string) => ({ userHistoriesError }),
  clearUserHistories: () => ({}),

  resetMobileOtpVerifyPayload: () => ({}),
  requestMobileOtp: (mobileOtpAction: PhoneNumber) => ({ mobileOtpAction }),
  mobileOtpSuccess: (mobileOtpPayload: unknown) => ({ mobileOtpPayload }),
  mobileOtpFailure: (mobileOtpError: unknown) => ({ mobileOtpError }),
  requestMobileOtpVerify: (mobileOtpVerifyAction: AccountState['mobileOtpVerifyAction']) => ({ mobileOtpVerifyAction }),
  mobileOtpVerifySuccess: (mobileOtpVerifyPayload: unknown) => ({ mobileOtpVerifyPayload }),
  mobileOtpVerifyFailure: (mobileOtpVerifyError: unknown) => ({ mobileOtpVerifyError }),
  requestResentConfirmation: (requestResentConfirmationAction: { email: string }) => ({
    requestResentConfirmationAction,
  }),
  resentConfirmationSuccess: (resentConfirmationPayload: MailReply) => ({ resentConfirmationPayload }),
  resentConfirmationFailure: (resentConfirmationError: string) => ({ resentConfirmationError }),
  requestForgotPassword: (requestForgotPasswordAction: { email: string }) => ({ requestForgotPasswordAction }),
  forgotPasswordSuccess: (forgotPasswordPayload: MailReply) => ({ forgotPasswordPayload }),
  forgotPasswordFailure: (forgotPasswordError: string) => ({ forgotPasswordError }),

  currentLocationRequest: () => ({}),
  currentLocationSuccess: (currentLocationPayload: AccountState['currentLocation']) => ({ currentLocationPayload }),
  currentLocationFailure: (currentLocationError: string) => ({ currentLocationError }),
  // Either counter may be left out; an omitted one keeps its value.
  setUnreadNumbers: (unreadNumbers: { unreadFulfillments?: number; unreadLiveChats?: number }) => ({ unreadNumbers }),
  requestPairedGuest: () => ({}),
  pairedGuestSuccess: (pairedGuestPayload: PairedGuest[]) => ({ pairedGuestPayload }),
  pairedGuestFailure: (pairedGuestError: string) => ({ pairedGuestError }),
  requestTokenSynxis: (requestTokenSynxisAction: BookingTokenRequest) => ({ requestTokenSynxisAction }),
  tokenSynxisSuccess: (tokenSynXisPayload: string) => ({ tokenSynXisPayload }),
  tokenSynxisFailure: () => ({}),
  requestWebToken: (webTokenAction?: { serviceName?: string }) => ({ webTokenAction }),
  webTokenSuccess: (webTokenPayload: WebToken) => ({ webTokenPayload }),
  webTokenFailure: (webTokenError: string) => ({ webTokenError }),
  resetWebTokenFetching: () => ({}),
  // Pass true when the request begins and false, or nothing, when it is over.
  requestAppleWallet: (fetching?: boolean) => ({ fetching }),
  requestFlashParkingDetails: () => ({}),
  flashParkingDetailsSuccess: (flashParkingDetailsPayload: AccountState['flashParkingDetailsPayload']) => ({
    flashParkingDetailsPayload,
  }),
  flashParkingDetailsFailure: (flashParkingDetailsError: string) => ({ flashParkingDetailsError }),
  requestRemoteKey: () => ({}),
  remoteKeySuccess: (remoteKeyPayload: AccountState['remoteKeyPayload']) => ({ remoteKeyPayload }),
  remoteKeyFailure: (remoteKeyError: string) => ({ remoteKeyError }),
});

/**
 * Takes over only the provider and the profile, so the e-mail and password of the request do not
 * enter the state. Missing values become null, which wipes the choice of an earlier attempt
 * instead of letting it linger through the spread.
 */
const chosen = ({ provider, profileId }: LoginRequest) => ({
  loginProvider: provider ?? null,
  selectedProfileId: profileId ?? null,
});

/** Whoever begins to sign in ends what they tried before. */
const NO_SIGN_IN = {
  loginFetching: false,
  backgroundLoginFetching: false,
  autoLoginFetching: false,
  pincodeFetching: false,
  signUpFetching: false,
} satisfies Partial<AccountState>;

/** A message about one of the counters leaves the other as it was. */
function withUnreadNumbers(
  info: AccountInfo,
  { unreadFulfillments, unreadLiveChats }: { unreadFulfillments?: number; unreadLiveChats?: number },
): AccountInfo {
  // The defaults serve a record that has no counters yet, so the result always holds two numbers
  // unless the record itself held null.
  const { open_fulfillments = 0, live_chat_messages = 0 } = info.unread_numbers ?? {};
  // `??` lets a zero through, which `||` would not. With 3 open fulfillments and 2 chat messages,
  // a message of `{ unreadLiveChats: 0 }` gives 3 and 0. The record is copied, not altered, so
  // that readers comparing references notice the change.
  return {
    ...info,
    unread_numbers: {
      open_fulfillments: unreadFulfillments ?? open_fulfillments,
      live_chat_messages: unreadLiveChats ?? live_chat_messages,
    },
  };
}

const request = requestCases(accountActions);

/**
 * Each case returns a new object that begins with `...state`. What is spread or written later
 * wins, so the order inside a case matters.
 */
export const reducer = defineReducer<AccountState, typeof accountActions>(INITIAL_STATE, {
  // A request from before the start can no longer answer, so flags it left raised would keep
  // screens waiting. `info` and `token` are not touched: whoever is signed in stays so.
  STARTUP: (state) => ({
    ...state,
    loginFetching: false,
    backgroundLoginFetching: false,
    loginError: null,
    loginProvider: null,
    selectedProfileId: null,
    resentConfirmationFetching: false,
    forgotPasswordFetching: false,
    webTokenFetching: false,
    appleWalletFetching: false,
    microsoftFetching: false,
  }),

  // NO_SIGN_IN has to come before `loginFetching: true`, or it would lower the flag just raised.
  // Clearing `info` and `token` at once means that nobody counts as signed in while the answer is
  // awaited, and that requests meanwhile carry the app's token.
  REQUEST_LOGIN: (state, { loginAction }) => ({
    ...state,
    ...NO_SIGN_IN,
    ...chosen(loginAction),
    loginFetching: true,
    loginError: null,
    autoLoginError: null,
    autoLoginErrorCode: null,
    userSocialLoginError: null,
    info: null,
    token: null,
  }),
  // The token is only half of a sign-in, as `info` is still to come, so the flag is raised here
  // and not lowered. The whole record is kept beside the token because renewing needs it.
  SET_USER_TOKEN: (state, { accessToken }) => ({
    ...state,
    loginFetching: true,
    loginError: null,
    token: accessToken?.access_token ?? '',
    userTokenData: accessToken,
  }),
  SET_SOCIAL_MEDIA_PROFILE: (state, { socialMediaProfile }) => ({ ...state, socialMediaProfile }),
  // Ends the waiting and nothing more; it brings no user, so `info` and `token` stay as they are.
  LOGIN_SOCIAL_SUCCESS: (state) => ({ ...state, loginFetching: false, backgroundLoginFetching: false }),
  // Leaves nobody signed in, whichever user was there before. The provider is kept, so it can
  // still be told which way in was refused.
  LOGIN_FAILURE: (state, { loginError }) => ({
    ...state,
    loginFetching: false,
    backgroundLoginFetching: false,
    loginError,
    selectedProfileId: null,
    info: null,
    token: null,
  }),
  // Takes the messages away but, unlike a failure, leaves `info` and `token` alone. It clears the
  // automatic sign-in's errors too.
  RESET_LOGIN_FAILURE: (state) => ({
    ...state,
    loginFetching: false,
    loginError: null,
    autoLoginError: null,
    autoLoginErrorCode: null,
  }),
  // Loading the user is part of signing in and shares its flag, so screens see one unbroken wait.
  REQUEST_GET_USER: (state) => ({ ...state, loginFetching: true, loginError: null }),
  // Signs the user out in the state like a failed login, but without leaving a message.
  GET_USER_FAILURE: (state) => ({ ...state, loginFetching: false, loginError: null, info: null, token: null }),
  // Unlike REQUEST_LOGIN this keeps `info` and `token`, so whoever is signed in remains so while
  // it runs.
  REQUEST_BACKGROUND_LOGIN: (state, { loginAction }) => ({
    ...state,
    ...NO_SIGN_IN,
    ...chosen(loginAction),
    backgroundLoginFetching: true,
    backgroundLoginError: null,
    backgroundLoginSuccess: null,
  }),
  // The automatic sign-in that follows ends the busy state.
  BACKGROUND_LOGIN_SUCCESS: (state, { backgroundPayload }) => ({
    ...state,
    backgroundLoginFetching: true,
    backgroundLoginSuccess: backgroundPayload,
    backgroundLoginError: null,
  }),
  // Here the wait does end, since no automatic sign-in follows a refusal. The user and token are
  // untouched.
  BACKGROUND_LOGIN_FAILURE: (state, { backgroundError }) => ({
    ...state,
    backgroundLoginFetching: false,
    backgroundLoginError: backgroundError,
  }),
  BACKGROUND_RESET_LOGIN_FAILURE: (state) => ({
    ...state,
    backgroundLoginFetching: false,
    backgroundLoginError: null,
  }),

  // With the token cleared, requests made during the sign-up carry the app's token and not that of
  // an earlier user.
  REQUEST_SIGN_UP: (state, { requestSignUpAction }) => ({
    ...state,
    signUpFetching: true,
    requestSignUpAction,
    token: null,
    signUpError: null,
    signUpComplete: false,
  }),
  // The new user counts as signed in from here, as `info` is set, though this action brings no
  // token into the state.
  SIGN_UP_SUCCESS: (state, { accountPayload }) => ({
    ...state,
    signUpFetching: false,
    requestSignUpAction: null,
    info: accountPayload,
    signUpComplete: true,
    signUpError: null,
  }),
  // The form's data goes with the request, password included; only the message remains.
  SIGN_UP_FAILURE: (state, { signUpError }) => ({
    ...state,
    signUpFetching: false,
    requestSignUpAction: null,
    signUpError,
    signUpComplete: false,
  }),
  // Goes further than its name: it also drops the user, the token and its record, the social
  // profile and the errors of the automatic and background sign-ins. Dispatching it for a
  // signed-in user signs them out in the state.
  RESET_SIGN_UP: (state) => ({
    ...state,
    signUpFetching: false,
    signUpComplete: false,
    signUpError: null,
    info: null,
    // Without its record the token could not be renewed, and once it ran out every request would fail.
    token: null,
    userTokenData: null,
    socialMediaProfile: null,
    loginProvider: null,
    autoLoginError: null,
    autoLoginErrorCode: null,
    backgroundLoginError: null,
  }),

  // Only marks the logout as running. The user and token stay for now, so a request made meanwhile
  // can still carry the token.
  REQUEST_LOGOUT: (state) => ({ ...state, logoutFetching: true }),
  REQUEST_LOGOUT_BACKGROUND: (state) => ({ ...state, logoutFetching: true }),
  LOGOUT_FAILURE: (state, { logoutError }) => ({ ...state, logoutFetching: false, logoutError }),

  // Does not spread NO_SIGN_IN, because it may be the second half of a background sign-in whose
  // flag must stay raised until this one is finished.
  REQUEST_AUTO_LOGIN: (state, { autoLoginAction }) => ({
    ...state,
    autoLoginFetching: true,
    autoLoginError: null,
    autoLoginErrorCode: null,
    autoLoginAction,
  }),
  // Ends both waits, its own and that of the background sign-in before it. The token comes out of
  // the user's record; a record without `token_body` gives an empty string.
  AUTO_LOGIN_SUCCESS: (state, { userInfo }) => ({
    ...state,
    backgroundLoginFetching: false,
    autoLoginFetching: false,
    autoLoginError: null,
    autoLoginErrorCode: null,
    info: userInfo,
    token: userInfo.token_body?.access_token ?? '',
  }),
  // Lowers the same two flags as the success. The error code is left to AUTO_LOGIN_FAILURE_CODE,
  // and whoever was signed in stays.
  AUTO_LOGIN_FAILURE: (state, { autoLoginError }) => ({
    ...state,
    backgroundLoginFetching: false,
    autoLoginFetching: false,
    autoLoginError,
  }),
  AUTO_LOGIN_FAILURE_CODE: (state, { autoLoginErrorCode }) => ({ ...state, autoLoginErrorCode }),
  SET_AUTO_LOGIN_TIME_STAMP: (state, { timestamp }) => ({ ...state, autoLoginTimeStamp: timestamp }),

  // Like REQUEST_LOGIN it signs the present user out first. `countPincode` is deliberately not
  // reset here: refusals in a row could not be counted if every attempt began at zero.
  REQUEST_PINCODE_LOGIN: (state, { loginAction }) => ({
    ...state,
    ...NO_SIGN_IN,
    pincodeFetching: true,
    pincodeError: false,
    loginError: null,
    info: null,
    token: null,
    loginProvider: loginAction.provider ?? null,
  }),
  // Storing the count also ends the wait for the PIN's answer; SET_ERROR_PINCODE only marks the
  // PIN as refused and leaves that flag alone.
  SET_COUNT_PINCODE: (state, { countPincode }) => ({ ...state, countPincode, pincodeFetching: false }),
  SET_ERROR_PINCODE: (state) => ({ ...state, pincodeError: true }),
  // Lowers `loginFetching` along with the mark, so the keypad can be used again; the count of
  // refusals stays.
  CLEAR_ERROR_PINCODE: (state) => ({ ...state, pincodeError: false, loginFetching: false }),

  // Clears the previous answer first, so that a result found in the state belongs to this request.
  // The provider chosen earlier is kept.
  REQUEST_SOCIAL_LOGIN: (state, { socialLoginAction }) => ({
    ...state,
    loginFetching: true,
    socialLoginPayload: null,
    socialLoginError: null,
    socialLoginAction,
  }),
  // Keeps the answer for others to act on. Even if it contains a user, that user is not put into
  // `info` here.
  SOCIAL_LOGIN_SUCCESS: (state, { socialLoginPayload }) => ({
    ...state,
    loginFetching: false,
    socialLoginPayload,
    socialLoginError: null,
  }),
  SOCIAL_LOGIN_FAILURE: (state, { socialLoginError }) => ({ ...state, loginFetching: false, socialLoginError }),
  // Ends other attempts, then raises `loginFetching` for this one; the old job id goes so that
  // nobody follows it by mistake.
  REQUEST_JOB_ID: (state, { jobIdAction }) => ({
    ...state,
    ...NO_SIGN_IN,
    loginFetching: true,
    jobIdPayload: null,
    jobIdError: null,
    userSocialLoginError: null,
    jobIdAction,
    loginProvider: jobIdAction.provider ?? null,
  }),
  // Leaves `loginFetching` raised, as the job has yet to yield a sign-in. The failure below lowers
  // it, because nothing comes after it.
  JOB_ID_SUCCESS: (state, { jobIdPayload }) => ({ ...state, jobIdPayload, jobIdError: null }),
  JOB_ID_FAILURE: (state, { jobIdError }) => ({ ...state, loginFetching: false, jobIdError }),
  // Merged, because a provider tells the name only once and a later message without it must not
  // erase it. `{ firstName }` followed by `{ email }` leaves both; a field passed explicitly as
  // undefined would still overwrite. Spreading an absent `firstLastName` adds nothing.
  KEEP_FIRST_LAST_NAME: (state, { firstLastName }) => ({
    ...state,
    firstLastName: { ...state.firstLastName, ...firstLastName },
  }),
  // The last attempt's result and error are cleared, while `info` and `token` stay as they were.
  USER_SOCIAL_LOGIN: (state, { userSocialLoginAction }) => ({
    ...state,
    ...NO_SIGN_IN,
    loginFetching: true,
    userSocialLoginPayload: null,
    userSocialLoginError: null,
    userSocialLoginAction,
    loginProvider: userSocialLoginAction.provider,
  }),
  USER_SOCIAL_LOGIN_SUCCESS: (state, { userSocialLoginPayload }) => ({
    ...state,
    loginFetching: false,
    userSocialLoginPayload,
    userSocialLoginError: null,
  }),
  USER_SOCIAL_LOGIN_FAILURE: (state, { userSocialLoginError }) => ({
    ...state,
    loginFetching: false,
    userSocialLoginError,
  }),
  MICROSOFT_LOGIN: (state, { microsoftLoginAction }) => ({ ...state, microsoftFetching: microsoftLoginAction }),

  REFRESH_USER_TOKEN: (state) => ({ ...state, refreshUserTokenFetching: true, refreshUserTokenError: null }),
  // `||` and not `??`, so that an empty `access_token` also gives way to `user_token`: `{
  // access_token: '', user_token: 'abc' }` yields 'abc'. With neither, the token is empty. The
  // record replaces the earlier one whole and is not merged with it.
  REFRESH_USER_TOKEN_SUCCESS: (state, { userToken }) => ({
    ...state,
    refreshUserTokenFetching: false,
    token: userToken.access_token || userToken.user_token || '',
    userTokenData: userToken,
  }),
  // The old token and its record are kept, so a failed renewal does not sign anybody out by
  // itself. The payload's `unreachable` is not stored.
  REFRESH_USER_TOKEN_FAILURE: (state, { refreshUserTokenError }) => ({
    ...state,
    refreshUserTokenFetching: false,
    refreshUserTokenError,
  }),
  TYPE_OF_MAP: (state, { typeOfMap }) => ({ ...state, typeOfMap }),

  // The flag becomes the argument itself, so a call without one lowers a flag that was raised.
  REQUEST_USER_PROFILE: (state, { profileAction }) => ({ ...state, userProfileFetching: profileAction }),
  // Replaces the user's record whole; a field missing from the new profile is gone from `info`.
  USER_PROFILE_SUCCESS: (state, { profilePayload }) => ({
    ...state,
    userProfileFetching: false,
    info: profilePayload,
  }),
  USER_PROFILE_FAILURE: (state, { userProfileError }) => ({ ...state, userProfileFetching: false, userProfileError }),
  // The night-stay request has a flag of its own, and its success carries no data, so it can run
  // without making the profile look busy.
  REQUEST_USER_PROFILE_NIGHT_STAY: (state) => ({ ...state, userProfileNightStayFetching: true }),
  USER_PROFILE_NIGHT_STAY_SUCCESS: (state) => ({
    ...state,
    userProfileNightStayFetching: false,
    userProfileNightStayError: null,
  }),
  USER_PROFILE_NIGHT_STAY_FAILURE: (state, { userProfileNightStayError }) => ({
    ...state,
    userProfileNightStayFetching: false,
    userProfileNightStayError,
  }),
  // The update is held so that it can be read while the request runs; both outcomes below set it
  // to null because it may hold a password.
  REQUEST_UPDATE_PROFILE: (state, { requestUpdateProfileAction }) => ({
    ...state,
    updateProfileFetching: true,
    requestUpdateProfileAction,
    updateProfileError: null,
  }),
  UPDATE_PROFILE_SUCCESS: (state, { profilePayload }) => ({
    ...state,
    updateProfileFetching: false,
    requestUpdateProfileAction: null,
    info: profilePayload,
  }),
  // `info` still shows the details from before the attempt, since they were never changed in
  // advance.
  UPDATE_PROFILE_FAILURE: (state, { updateProfileError }) => ({
    ...state,
    updateProfileFetching: false,
    requestUpdateProfileAction: null,
    updateProfileError,
  }),

  // The previous payload stays in place, so a list can go on showing it until the new page
  // arrives.
  REQUEST_MY_HISTORY: (state, { myHistoryAction }) => ({
    ...state,
    myHistoryFetching: true,
    myHistoryAction,
    myHistoryError: null,
  }),
  MY_HISTORY_SUCCESS: (state, { myHistoryPayload }) => ({ ...state, myHistoryFetching: false, myHistoryPayload }),
  MY_HISTORY_FAILURE: (state, { myHistoryError }) => ({ ...state, myHistoryFetching: false, myHistoryError }),
  // Kept apart from the user's own history above, so that loading the one does not disturb the
  // other.
  REQUEST_USER_HISTORIES: (state, { userHistoriesAction }) => ({
    ...state,
    userHistoriesFetching: true,
    userHistoriesAction,
    userHistoriesError: null,
  }),
  USER_HISTORIES_SUCCESS: (state, { userHistoriesPayload }) => ({
    ...state,
    userHistoriesFetching: false,
    userHistoriesPayload,
  }),
  USER_HISTORIES_FAILURE: (state, { userHistoriesError }) => ({
    ...state,
    userHistoriesFetching: false,
    userHistoriesError,
  }),
  // Lowers the flag as well as dropping the list, so a view that is left half-loaded does not open
  // as busy next time.
  CLEAR_USER_HISTORIES: (state) => ({ ...state, userHistoriesFetching: false, userHistoriesPayload: null }),

  RESET_MOBILE_OTP_VERIFY_PAYLOAD: (state) => ({
    ...state,
    mobileOtpFetching: false,
    mobileOtpPayload: null,
    mobileOtpError: null,
  }),
  REQUEST_MOBILE_OTP: (state, { mobileOtpAction }) => ({ ...state, mobileOtpFetching: true, mobileOtpAction }),
  MOBILE_OTP_SUCCESS: (state, { mobileOtpPayload }) => ({ ...state, mobileOtpFetching: false, mobileOtpPayload }),
  MOBILE_OTP_FAILURE: (state, { mobileOtpError }) => ({ ...state, mobileOtpFetching: false, mobileOtpError }),
  REQUEST_MOBILE_OTP_VERIFY: (state, { mobileOtpVerifyAction }) => ({
    ...state,
    mobileOtpVerifyFetching: true,
    mobileOtpVerifyAction,
  }),
  // Clears the error of an earlier wrong code, which the request itself leaves in place.
  MOBILE_OTP_VERIFY_SUCCESS: (state, { mobileOtpVerifyPayload }) => ({
    ...state,
    mobileOtpVerifyFetching: false,
    mobileOtpVerifyPayload,
    mobileOtpVerifyError: null,
  }),
  MOBILE_OTP_VERIFY_FAILURE: (state, { mobileOtpVerifyError }) => ({
    ...state,
    mobileOtpVerifyFetching: false,
    mobileOtpVerifyError,
  }),
  // The e-mail address in the payload is not stored; only the flag and the error change.
  // REQUEST_FORGOT_PASSWORD does the same.
  REQUEST_RESENT_CONFIRMATION: (state) => ({
    ...state,
    resentConfirmationFetching: true,
    resentConfirmationError: null,
  }),
  RESENT_CONFIRMATION_SUCCESS: (state, { resentConfirmationPayload }) => ({
    ...state,
    resentConfirmationFetching: false,
    resentConfirmationPayload,
    resentConfirmationError: null,
  }),
  RESENT_CONFIRMATION_FAILURE: (state, { resentConfirmationError }) => ({
    ...state,
    resentConfirmationFetching: false,
    resentConfirmationError,
  }),
  REQUEST_FORGOT_PASSWORD: (state) => ({ ...state, forgotPasswordFetching: true, forgotPasswordError: null }),
  FORGOT_PASSWORD_SUCCESS: (state, { forgotPasswordPayload }) => ({
    ...state,
    forgotPasswordFetching: false,
    forgotPasswordPayload,
    forgotPasswordError: null,
  }),
  FORGOT_PASSWORD_FAILURE: (state, { forgotPasswordError }) => ({
    ...state,
    forgotPasswordFetching: false,
    forgotPasswordError,
  }),

  // There is no flag for this request, and the last known place stays while it runs. A failure
  // leaves that place standing too.
  CURRENT_LOCATION_REQUEST: (state) => ({ ...state, currentLocationError: null }),
  CURRENT_LOCATION_SUCCESS: (state, { currentLocationPayload }) => ({
    ...state,
    currentLocation: currentLocationPayload,
    currentLocationError: null,
  }),
  CURRENT_LOCATION_FAILURE: (state, { currentLocationError }) => ({ ...state, currentLocationError }),
  // The counters live inside the user's record, so without a user there is nowhere to put them.
  // Returning the same state object then tells subscribers that nothing changed.
  SET_UNREAD_NUMBERS: (state, { unreadNumbers }) =>
    state.info ? { ...state, info: withUnreadNumbers(state.info, unreadNumbers) } : state,
  REQUEST_PAIRED_GUEST: (state) => ({ ...state, pairedGuestError: null }),
  PAIRED_GUEST_SUCCESS: (state, { pairedGuestPayload }) => ({ ...state, pairedGuestPayload, pairedGuestError: null }),
  PAIRED_GUEST_FAILURE: (state, { pairedGuestError }) => ({ ...state, pairedGuestError }),
  REQUEST_TOKEN_SYNXIS: (state) => ({ ...state, tokenSynXisFetching: true }),
  TOKEN_SYNXIS_SUCCESS: (state, { tokenSynXisPayload }) => ({
    ...state,
    tokenSynXisFetching: false,
    tokenSynXis: tokenSynXisPayload,
  }),
  // The request leaves the old token in place while it runs, so it is the failure that has to
  // remove it.
  TOKEN_SYNXIS_FAILURE: (state) => ({ ...state, tokenSynXisFetching: false, tokenSynXis: null }),
  // The token held may be for another service, so it goes as soon as a new one is asked for. That
  // is why the failure needs to record only the error.
  REQUEST_WEB_TOKEN: (state, { webTokenAction }) => ({
    ...state,
    webTokenFetching: true,
    webTokenAction,
    webToken: null,
    webTokenError: null,
  }),
  WEB_TOKEN_SUCCESS: (state, { webTokenPayload }) => ({ ...state, webTokenFetching: false, webToken: webTokenPayload }),
  WEB_TOKEN_FAILURE: (state, { webTokenError }) => ({ ...state, webTokenFetching: false, webTokenError }),
  // Stops the waiting without judging the request: a token or an error already held stays.
  RESET_WEB_TOKEN_FETCHING: (state) => ({ ...state, webTokenFetching: false }),
  REQUEST_APPLE_WALLET: (state, { fetching }) => ({ ...state, appleWalletFetching: fetching }),
  ...request('requestFlashParkingDetails', 'flashParkingDetails'),
  ...request('requestRemoteKey', 'remoteKey'),
});

/** The user's own token, else the app's: what a request about either may carry. */
export const getUserOrPublicToken = (state = currentState()) => state.account.token || state.metaInfo.appToken;
