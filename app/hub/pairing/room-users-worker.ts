/*
 * Connects what guests do about a room's people, cars and residences with backend calls. Most
 * watchers pass their action to `exchange`, which sends one request and puts its success or
 * failure action. Two chains go further: a stored licence plate starts a polling loop that runs
 * through the store and a named timer, and a paired residence starts the usual search for the
 * guest's room.
 */
import { call, put } from 'typed-redux-saga';
import { askBackend } from '#/core/backend/ask-backend';
import { record } from '#/core/backend/expected';
import { adviceFor } from '#/core/backend/failure-reason';
import { DELETE, GET, POST } from '#/core/backend/rest-client';
import { fieldOf } from '#/core/presets';
import { startTimeOutFunction, stopTimeOutFunction } from '#/core/retry-timers';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { onLatest } from '#/core/state/worker';
import { translate } from '#/i18n/translate';
import { type OwnerRooms, pairingActions, type RoomGuest, type RoomGuestList } from './pairing-slice';
import { exchange, userToken } from './room-calls';

/**
 * The timer is started and stopped under this one name, so a single check can be waiting at a
 * time.
 */
const POLL = 'getUpdateLicensePlateRoomUserStatus';
const POLL_EVERY = 3000;
/**
 * Counts looks, not seconds: 30 looks have 29 pauses of 3 seconds between them, about 87 seconds
 * plus the time of the requests.
 */
const POLL_LIMIT = 30;

/**
 * Starts without a counter, so each new plate gets the full number of looks.
 */
function* followPlateJob() {
  yield* put(pairingActions.getUpdateLicensePlateRoomUserStatus());
}

/** A new plate has to reach the car park's own system: the backend is asked until that has an outcome. */
function* checkPlateJob({
  updateLicensePlateRoomUserStatusAction: action,
}: Action<typeof pairingActions.getUpdateLicensePlateRoomUserStatus>) {
  // The number of this look: the first action has no counter and gives 1, and a counter of 1 gives
  // 2.
  const next = (action?.counter ?? 0) + 1;
  // A look may begin while an earlier one is still scheduled, for instance after a second plate.
  // Without this, both would go on asking.
  stopTimeOutFunction(POLL);
  // Apart from the return for a job under way, each path from here ends in a success or failure
  // action, so the screen isn't left waiting. A missing token throws inside the block for that
  // reason.
  try {
    const access_token = yield* call(userToken);
    // Read from the store at each look, where the reply to the update left it; the action itself
    // carries just the counter.
    const job_id = currentState().pairingRoom.updateLicensePlateRoomUserPayload?.job_id ?? '';
    const path = 'v5/rooms_users/update_license_plate_status';
    const { status, data } = yield* call(askBackend, path, GET, { job_id, access_token });
    const error = fieldOf(data, 'error');
    const outcome = fieldOf(data, 'status');

    // A failure can show in three places: the HTTP status, an `error` field, or the word 'error'
    // as the outcome of a reply with status 200. An error that isn't text is replaced by the
    // general message.
    if (status !== 200 || error || outcome === 'error') {
      throw new Error(typeof error === 'string' ? error : translate('SOMETHING_WRONG'));
    }
    if (outcome === 'fetching' || outcome === 'processing') {
      // Look 29 still schedules another one; look 30 gives up if the job is running even then. An
      // outcome that arrives with look 30 counts, because the limit is tested in this branch
      // alone.
      if (next >= POLL_LIMIT) throw new Error('Timeout error reached');
      // The count travels with the timer, since nothing in this worker keeps it between looks.
      startTimeOutFunction(POLL, POLL_EVERY, next);
      return;
    }
    // An unknown or missing outcome fails at once: 'queued' with status 200 would end the polling
    // here and not wait for the limit. A new word for a running job therefore belongs in the
    // condition above.
    if (outcome !== 'finish' && outcome !== 'success') throw new Error(translate('SOMETHING_WRONG'));
    yield* put(pairingActions.updateLicensePlateRoomUserStatusSuccess({ status: outcome }));
  } catch (error) {
    // No timer is started on this path, so one failed look, even for want of a network, ends the
    // polling.
    yield* put(pairingActions.updateLicensePlateRoomUserStatusFailure(adviceFor(error)));
  }
}

/**
 * The reply to the pairing isn't used. The search fetches the room in the same way as for other
 * guests, so there is one path by which it enters the state.
 */
function* enterOwnRoom() {
  yield* put(pairingActions.autoPairRequest());
}

/** Who else lives in or visits the room, whose car stands in its place, and which rooms are the guest's own. */
export const roomUserWatchers = [
  onLatest(
    pairingActions.requestUpdateLicensePlateRoomUser,
    exchange(
      ({ updateLicensePlateRoomUserAction: { plateNumber = '', description = '' } }) => [
        'v5/rooms_users/update_license_plate',
        POST,
        { license_plate: plateNumber, description },
        record<{ job_id: string }>('job_id'),
      ],
      pairingActions.updateLicensePlateRoomUserSuccess,
      pairingActions.updateLicensePlateRoomUserFailure,
    ),
  ),
  onLatest(pairingActions.updateLicensePlateRoomUserSuccess, followPlateJob),
  onLatest(pairingActions.getUpdateLicensePlateRoomUserStatus, checkPlateJob),
  onLatest(
    pairingActions.getAllGuestInRoom,
    exchange(
      () => ['v5/rooms_users/all_guests', GET, {}, record<RoomGuestList>()],
      pairingActions.allGuestInRoomSuccess,
      pairingActions.allGuestInRoomFailure,
    ),
  ),
  onLatest(
    pairingActions.requestAddGuestRoom,
    exchange(
      ({ addGuestRoomAction: guest }) => [
        'v5/rooms_users/add_guest',
        POST,
        { email: '', first_name: '', last_name: '', start_date: '', end_date: '', user_type: '', ...guest },
        record<RoomGuest>(),
      ],
      pairingActions.addGuestRoomSuccess,
      pairingActions.addGuestRoomFailure,
    ),
  ),
  onLatest(
    pairingActions.requestRemoveGuestRoom,
    exchange(
      ({ removeGuestRoomAction: { userId = '' } }) => ['v5/rooms_users/remove_guest', DELETE, { id: userId }],
      pairingActions.removeGuestRoomSuccess,
      pairingActions.removeGuestRoomFailure,
    ),
  ),
  onLatest(
    pairingActions.respondInvitationGuestRoom,
    exchange(
      ({ invitationGuestRoomAction: { userId = '', respondStatus = 'accept' } }) => [
        'v5/rooms_users/accept_invite',
        GET,
        { id: userId, status: respondStatus },
      ],
      pairingActions.respondInvitationGuestRoomSuccess,
      pairingActions.respondInvitationGuestRoomFailure,
    ),
  ),
  onLatest(
    pairingActions.getListOwnerRoom,
    exchange(
      () => ['v5/rooms/owner_rooms', GET, {}, record<OwnerRooms>('rooms')],
      pairingActions.listOwnerRoomSuccess,
      pairingActions.listOwnerRoomFailure,
    ),
  ),
  onLatest(
    pairingActions.requestPairSpecificRoom,
    exchange(
      ({ pairSpecificRoomAction: { roomId } }) => ['v5/rooms/pair_owner_room', POST, { room_id: roomId }],
      pairingActions.pairSpecificRoomSuccess,
      pairingActions.pairSpecificRoomFailure,
    ),
  ),
  onLatest(pairingActions.pairSpecificRoomSuccess, enterOwnRoom),
];
