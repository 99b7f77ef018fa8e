/*
 * Turns messages about a person's account into account actions or a change of screen. The table at
 * the end ties each command to a handler, which first checks the current state and then dispatches
 * through `send`. Because `send` dispatches at once, whatever has to be compared with the state
 * before the message must be read first, as `signIn` does.
 */
import { accountActions } from '#/account/account-slice';
import { dezAuthentication, isLoyaltySignIn } from '#/core/presets';
import { type PushRequest, textIn } from '#/core/push/push-data';
import { stopTimeOutFunction } from '#/core/retry-timers';
import { signedInStatus } from '#/core/roles';
import { currentState } from '#/core/state/store';
import { checkTimeStamp, getTimestamp } from '#/core/timestamps';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { showAlert } from '#/platform/touch/alert';
import { type Commands, send } from './command';

const SIGN_UP_SCREENS = ['sign-up', 'sign-up-success'];
/** The service tells the same sign-up twice. */
const SAME_SIGN_UP = 3;
const ALREADY_REGISTERED = 'User with the same login is already registered';

/**
 * Logs in somebody who is looking at a sign-up screen, unless a login, a pairing or the search for
 * nearby hotels is already running. Title and body must both be there or both be missing: a
 * message with just one of them is passed over.
 */
function letIn({ data }: PushRequest) {
  const { account, metaInfo, pairingRoom, property } = currentState();
  const isBusy =
    account.autoLoginFetching ||
    pairingRoom.pairingFetching ||
    pairingRoom.autoPairingFetching ||
    property.nearestPropertiesFetching;
  const isWaiting = SIGN_UP_SCREENS.includes(metaInfo.onScreenName ?? '');
  if (!isBusy && isWaiting && !data.title === !data.body) send(accountActions.requestAutoLogin());
}

function signIn({ data }: PushRequest) {
  const registeredToken = textIn(data.registered_token);
  // The earlier stamp is taken before the new one is stored below; the other way round, the check
  // would measure this message against itself.
  const { autoLoginTimeStamp: last, info, token } = currentState().account;
  // Stored ahead of both checks, so a message that leads to no login renews the stamp too.
  send(accountActions.setAutoLoginTimeStamp({ registeredToken, timeStamp: getTimestamp() }));
  // No message takes anybody out of their account.
  if (token && info?.email_verified) return;
  if (checkTimeStamp(last?.timeStamp, SAME_SIGN_UP)) send(accountActions.requestAutoLogin({ registeredToken }));
}

function tellFailedSignUp({ data }: PushRequest) {
  const reason = textIn(data.error_message);
  // The text has to match exactly. Any other reason is shown as it came, and a message without one
  // gets the general text.
  if (isLoyaltySignIn() && reason === ALREADY_REGISTERED) navigate('AlertSignUp');
  else showAlert(reason || translate('SOMETHING_WRONG'));
  // Sent after either way of telling, so the state learns of the failure in both cases.
  send(accountActions.signUpFailure('Sign Up Fail'));
}

function signOut() {
  stopTimeOutFunction('requestLogoutBackground');
  send(accountActions.requestLogout());
}

const readProfile = () => signedInStatus() && send(accountActions.requestUserProfile());

function readNightStays() {
  if (!dezAuthentication()) return;
  // Reached with the right kind of authentication alone; otherwise the timer is left as it is.
  stopTimeOutFunction('requestUserProfileNightStay');
  send(accountActions.requestUserProfileNightStay());
}

function showPayment({ data }: PushRequest) {
  if (!signedInStatus()) return;
  // Anything but the exact text "success", a missing status included, is shown as failed.
  const membershipPaymentStatus = data.status === 'success' ? 'success' : 'failed';
  // Each payment gets a screen of its own.
  navigate('MembershipPayment', { membershipPaymentStatus }, `payment-${Date.now()}-${Math.random()}`);
}

export const accountCommands: Commands = {
  email_verified: letIn,
  sign_up_successful: signIn,
  sign_up_failure: tellFailedSignUp,
  account_deleted: signOut,
  profile_updated: readProfile,
  membership_request_approved: readProfile,
  fetch_profile_successful: readNightStays,
  membership_payment: showPayment,
};
