import { accountActions } from '#/account/account-slice';
import { isFixedDevice } from '#/core/meta-info-slice';
import type { PushRequest } from '#/core/push/push-handlers';
import { featureActions } from '#/core/state/feature-actions';
import { currentState } from '#/core/state/store';
import { openMyRequest } from '#/navigation/navigation-service';
import { neighbourActions } from './neighbour-actions';
import { send } from './send';
import { takeStaffMessage } from './staff-message';

/** Steps that take no time are done when it returns; a generator is for those that wait. */
export type Command = (push: PushRequest) => unknown;

function refreshConversations() {
  if (isFixedDevice()) send(neighbourActions.requestFixedDeviceConversations());
  else if (!currentState().smooch.fetching) send(featureActions.requestConversations());
}

function showNewRequest() {
  send(accountActions.requestMyHistory());
  openMyRequest(undefined);
}

/** What each command does with the app. */
export const commands = new Map<unknown, Command>(
  Object.entries({
    update_badge: refreshConversations,
    new_fulfillment: showNewRequest,
    new_message: takeStaffMessage,
  }),
);
