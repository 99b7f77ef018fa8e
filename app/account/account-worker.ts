import { put } from 'typed-redux-saga';
import { requestResentConfirmation } from '#/account/profile/account-mail-worker';
import { requestMyHistory, requestUserHistories } from '#/account/profile/histories-worker';
import {
  handleUserProfileSuccess,
  requestUpdateProfile,
  requestUserProfile,
  requestUserProfileNightStay,
} from '#/account/profile/profile-worker';
import { requestSignUp } from '#/account/profile/sign-up-worker';
import { requestTokenSynxis, requestWebToken } from '#/account/session/outside-tokens-worker';
import { refreshUserToken } from '#/account/session/refresh-worker';
import { forSameUser } from '#/account/session/session';
import { handleLogoutSuccess, requestLogout, requestLogoutBackground } from '#/account/session/sign-out-worker';
import { currentLocationRequest, requestPairedGuest } from '#/account/session/surroundings-worker';
import { autoVerifiedEmailCheckRequest, requestAutoLogin } from '#/account/sign-in/auto-sign-in-worker';
import {
  requestBackgroundLogin,
  requestGetUser,
  requestLogin,
  requestPinCodeLogin,
} from '#/account/sign-in/sign-in-worker';
import { requestJobId, requestSocialLogin, userSocialLogin } from '#/account/sign-in/social-sign-in-worker';
import { startupActions } from '#/core/startup-slice';
import { defineWorker, onEvery, onFirst, onLatest } from '#/core/worker';
import { accountActions } from './account-slice';

function* forgetRefusedPins() {
  yield* put(accountActions.setCountPincode(0));
}

export const accountWorker = defineWorker(
  onLatest(accountActions.requestLogin, requestLogin),
  onLatest(accountActions.requestPincodeLogin, requestPinCodeLogin),
  onLatest(accountActions.requestBackgroundLogin, forSameUser(requestBackgroundLogin)),
  onLatest(accountActions.requestGetUser, requestGetUser),
  onLatest(accountActions.requestAutoLogin, forSameUser(requestAutoLogin)),
  onLatest(accountActions.autoVerifiedEmailCheckRequest, forSameUser(autoVerifiedEmailCheckRequest)),
  onLatest(accountActions.requestJobId, requestJobId),
  onLatest(accountActions.requestSocialLogin, forSameUser(requestSocialLogin)),
  onLatest(accountActions.userSocialLogin, userSocialLogin),

  onFirst(accountActions.refreshUserToken, refreshUserToken),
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
  onLatest(accountActions.requestSignUp, requestSignUp),
  onLatest(accountActions.requestResentConfirmation, requestResentConfirmation),

  onLatest(accountActions.requestMyHistory, forSameUser(requestMyHistory)),
  onLatest(accountActions.requestUserHistories, forSameUser(requestUserHistories)),
  onLatest(accountActions.requestTokenSynxis, forSameUser(requestTokenSynxis)),
  onLatest(accountActions.requestWebToken, forSameUser(requestWebToken)),
  onLatest(accountActions.currentLocationRequest, forSameUser(currentLocationRequest)),
  onLatest(accountActions.requestPairedGuest, forSameUser(requestPairedGuest)),
);
