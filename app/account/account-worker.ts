/*
 * Binds each account action to the generator that carries it out and exports the bindings as one
 * worker. The generators live in the imported modules, so here it is decided which action starts
 * what, how repeated actions are handled and which guard lies around the work. Most are bound with
 * onLatest; the token refresh and the logout request differ, for the reasons given beside them.
 * Sign-in and sign-up generators pass through untilOtherSignIn, while the profile, phone code,
 * history, outside token and surroundings requests pass through forSameUser.
 */
import { put } from 'typed-redux-saga';
import { requestForgotPassword, requestResentConfirmation } from '#/account/profile/account-mail-worker';
import { requestMyHistory, requestUserHistories } from '#/account/profile/histories-worker';
import { requestMobileOtp, requestMobileOtpVerify } from '#/account/profile/phone-code-worker';
import {
  handleUserProfileSuccess,
  requestUpdateProfile,
  requestUserProfile,
  requestUserProfileNightStay,
} from '#/account/profile/profile-worker';
import { requestSignUp } from '#/account/profile/sign-up-worker';
import { requestTokenSynxis, requestWebToken } from '#/account/session/outside-tokens-worker';
import { refreshUserToken } from '#/account/session/refresh-worker';
import { untilOtherSignIn } from '#/account/session/session';
import { handleLogoutSuccess, requestLogout, requestLogoutBackground } from '#/account/session/sign-out-worker';
import {
  currentLocationRequest,
  requestFlashParkingDetails,
  requestPairedGuest,
  requestRemoteKey,
} from '#/account/session/surroundings-worker';
import { autoVerifiedEmailCheckRequest, requestAutoLogin } from '#/account/sign-in/auto-sign-in-worker';
import {
  requestBackgroundLogin,
  requestGetUser,
  requestLogin,
  requestPinCodeLogin,
} from '#/account/sign-in/sign-in-worker';
import { requestJobId, requestSocialLogin, userSocialLogin } from '#/account/sign-in/social-sign-in-worker';
import { startupActions } from '#/core/launch/startup-slice';
import { forSameUser } from '#/core/state/while-same';
import { defineWorker, onEvery, onFirst, onLatest } from '#/core/state/worker';
import { accountActions } from './account-slice';

/**
 * Runs on startupComplete, the one trigger here that comes from startupActions. It sets the count
 * to 0 whatever it was before, so a count left from earlier does not outlast a new start.
 */
function* forgetRefusedPins() {
  // In typed-redux-saga the put effect is itself a generator, hence yield* and not a plain yield,
  // which would lose the type of the result.
  yield* put(accountActions.setCountPincode(0));
}

/**
 * A new request needs an entry here, or its action reaches the reducers and nothing else. Choose
 * the guard along with it: logout, the success handlers, resent confirmation and forgotten
 * password stand without one. Only the refresh hands forSameUser a second argument, its failure
 * action. handleUserProfileSuccess answers both userProfileSuccess and autoLoginSuccess, so a
 * change to it has to suit the payloads of both.
 */
export const accountWorker = defineWorker(
  onLatest(accountActions.requestLogin, untilOtherSignIn(requestLogin)),
  onLatest(accountActions.requestPincodeLogin, untilOtherSignIn(requestPinCodeLogin)),
  onLatest(accountActions.requestBackgroundLogin, untilOtherSignIn(requestBackgroundLogin)),
  onLatest(accountActions.requestGetUser, untilOtherSignIn(requestGetUser)),
  onLatest(accountActions.requestAutoLogin, untilOtherSignIn(requestAutoLogin)),
  onLatest(accountActions.autoVerifiedEmailCheckRequest, untilOtherSignIn(autoVerifiedEmailCheckRequest)),
  onLatest(accountActions.requestJobId, untilOtherSignIn(requestJobId)),
  onLatest(accountActions.requestSocialLogin, untilOtherSignIn(requestSocialLogin)),
  onLatest(accountActions.userSocialLogin, untilOtherSignIn(userSocialLogin)),

  // On a dead network the next person would wait for the answer.
  onFirst(accountActions.refreshUserToken, forSameUser(refreshUserToken, accountActions.refreshUserTokenFailure)),
  // A second press must not keep the first from revoking the token.
  onEvery(accountActions.requestLogout, requestLogout),
  onLatest(accountActions.requestLogoutBackground, requestLogoutBackground),
  onLatest(accountActions.logoutSuccess, handleLogoutSuccess),
  onLatest(startupActions.startupComplete, forgetRefusedPins),

  onLatest(accountActions.requestUserProfile, forSameUser(requestUserProfile)),
  onLatest(accountActions.requestUserProfileNightStay, forSameUser(requestUserProfileNightStay)),
  onLatest(accountActions.requestUpdateProfile, forSameUser(requestUpdateProfile)),
  onLatest(accountActions.userProfileSuccess, handleUserProfileSuccess),
  onLatest(accountActions.autoLoginSuccess, handleUserProfileSuccess),
  onLatest(accountActions.requestSignUp, untilOtherSignIn(requestSignUp)),
  onLatest(accountActions.requestResentConfirmation, requestResentConfirmation),
  onLatest(accountActions.requestForgotPassword, requestForgotPassword),
  onLatest(accountActions.requestMobileOtp, forSameUser(requestMobileOtp)),
  onLatest(accountActions.requestMobileOtpVerify, forSameUser(requestMobileOtpVerify)),

  onLatest(accountActions.requestMyHistory, forSameUser(requestMyHistory)),
  onLatest(accountActions.requestUserHistories, forSameUser(requestUserHistories)),
  onLatest(accountActions.requestTokenSynxis, forSameUser(requestTokenSynxis)),
  onLatest(accountActions.requestWebToken, forSameUser(requestWebToken)),
  onLatest(accountActions.currentLocationRequest, forSameUser(currentLocationRequest)),
  onLatest(accountActions.requestPairedGuest, forSameUser(requestPairedGuest)),
  onLatest(accountActions.requestFlashParkingDetails, forSameUser(requestFlashParkingDetails)),
  onLatest(accountActions.requestRemoteKey, forSameUser(requestRemoteKey)),
);
