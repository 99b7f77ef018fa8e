import { put } from 'typed-redux-saga';
import { startupActions } from '#/core/startup-slice';
import { defineWorker, onEvery, onFirst, onLatest } from '#/core/worker';
import { requestResentConfirmation } from './account-mail-worker';
import { accountActions } from './account-slice';
import { autoVerifiedEmailCheckRequest, requestAutoLogin } from './auto-sign-in-worker';
import { requestMyHistory, requestUserHistories } from './histories-worker';
import { requestTokenSynxis, requestWebToken } from './outside-tokens-worker';
import {
  handleUserProfileSuccess,
  requestUpdateProfile,
  requestUserProfile,
  requestUserProfileNightStay,
} from './profile-worker';
import { refreshUserToken } from './refresh-worker';
import { forSameUser } from './session';
import { requestBackgroundLogin, requestGetUser, requestLogin, requestPinCodeLogin } from './sign-in-worker';
import { handleLogoutSuccess, requestLogout, requestLogoutBackground } from './sign-out-worker';
import { requestSignUp } from './sign-up-worker';
import { requestJobId, requestSocialLogin, userSocialLogin } from './social-sign-in-worker';
import { currentLocationRequest, requestPairedGuest } from './surroundings-worker';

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
