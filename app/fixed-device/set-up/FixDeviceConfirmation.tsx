/*
 * Shows what is about to happen to the tablet and its room, sends the matching request and follows
 * it through the store. The status, worked out from the route's parameters and the set-up state,
 * picks the request, the error to look at and the texts. A dispatch gives no result back here, so
 * two refs remember what was sent and whether it was accepted, and two change handlers act once
 * the fetching flags fall. An accepted request leads to a reading of the hotel's data, then to the
 * finish screen.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { useChanged } from '#/core/screen-hooks';
import { featureActions } from '#/core/state/feature-actions';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { AppText } from '#/widgets/AppText';
import { roomTextFixedDeviceSetup } from '../room-text';
import { currentStatus, locations, nextLabel, type SetUpPlan, type SetUpStatus } from './registration';
import { Facts, SetUpPage } from './SetUpPage';
import { styles } from './SetUpPage.styles';
import { showFailure } from './set-up-failure';
import { type SetUpState, setUpActions } from './set-up-slice';
import { useDeviceId } from './set-up-state';

const device_type = 'fixed_device';

/** What the button asks the backend for. */
function requestFor(
  { status, device_uid = '' }: SetUpPlan,
  uid: string,
  { roomSelected, mobileSyncPayload }: SetUpState,
) {
  const room_id = roomSelected?.id ?? '';
  switch (status) {
    // A move names both rooms: the old one comes from what the backend last told of this tablet,
    // the new one is the room chosen in the wizard.
    case 'MOVE': {
      const old_room_id = mobileSyncPayload?.room_information?.room_id;
      return setUpActions.mobileMoveRequest({ uid, new_room_id: room_id, old_room_id, device_type });
    }
    // Both put this tablet in the place of another: old_uid is the device from the plan, new_uid
    // is this one.
    case 'REPLACE':
    case 'SELECT':
      return setUpActions.mobileReplaceRequest({ old_uid: device_uid, new_uid: uid, device_type, room_id });
    default:
      return setUpActions.mobileRegisterRequest({ uid, room_id });
  }
}

/** Its room, what it will be called there, and its id. */
const NewDevice = ({ lines: [type, ...lines] }: { lines: (string | undefined)[] }) => (
  <View style={styles.facts}>
    <AppText noTranslate numberLines={1} style={styles.name}>
      {type}
    </AppText>
    {lines.map((line) => (
      <AppText key={line} noTranslate numberLines={1} style={styles.strong}>
        {line}
      </AppText>
    ))}
  </View>
);

/**
 * Each value is the prefix of a state field: "mobileMove" leads to mobileMoveError. REPLACE and
 * SELECT share a prefix because they send the same request.
 */
const STEPS = { ADD: 'mobileRegister', MOVE: 'mobileMove', REPLACE: 'mobileReplace', SELECT: 'mobileReplace' } as const;

/** The last look before the tablet belongs to the room. */
export function FixDeviceConfirmation({ navigation, route }: ScreenProps<'FixDeviceConfirmation'>) {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ fixDevice }) => fixDevice);
  const isLoadingHotel = useAppSelector(({ property }) => Boolean(property.fetching));
  const uid = useDeviceId();
  const sent = useRef<(typeof STEPS)[SetUpStatus]>(undefined);
  const isAccepted = useRef(false);

  const plan = { ...route.params, status: currentStatus(route.params ?? {}, state) };
  const { mobileSyncPayload: tablet, roomSelected: room } = state;
  // A name given by the plan wins; otherwise the label is worked out from the devices already in
  // the room. The finish screen gets the same label.
  const label = plan.device_name || nextLabel(state.roomDevicesPayload);
  const isSending = state.mobileRegisterFetching || state.mobileMoveFetching || state.mobileReplaceFetching;

  async function confirm() {
    const request = requestFor(plan, await getDeviceUIDForCore(), state);
    // Set before the dispatch, so that the handler below already knows which error to read when
    // the request ends.
    sent.current = STEPS[plan.status];
    dispatch(request);
  }

  const finish = () => navigation.replace('FixDeviceFinish', { device_name: label });

  useChanged(isSending, () => {
    // The start of a request is of no interest, nor is the end of one that this screen hasn't
    // sent.
    if (isSending || !sent.current) return;
    const error = state[`${sent.current}Error`];
    if (error) return showFailure(error);
    const id = state.mobileSignInPayload?.property_id;
    // Without a hotel id there is nothing to read, so the wizard goes straight on.
    if (!id) return finish();
    // Marks the coming hotel read as this screen's own; other reads neither finish the wizard nor
    // keep the button busy.
    isAccepted.current = true;
    dispatch(featureActions.propertyGetAllDataRequest({ id }));
  });

  // The tablet is registered, whether or not its hotel could be read just now.
  useChanged(isLoadingHotel, () => {
    if (!isLoadingHotel && isAccepted.current) finish();
  });

  const { from, to } = locations(plan, uid, state);
  // The title names the room being changed: a tablet moving from 101 to 205 is announced with 101,
  // while the other statuses name the chosen room.
  const numberOfRoom = plan.status === 'MOVE' ? tablet?.room_information?.room_number : room?.number;
  const change = [roomTextFixedDeviceSetup(), numberOfRoom, translate('AT')].join(' ');

  return (
    <SetUpPage label="CONFIRM" isBusy={isSending || (isAccepted.current && isLoadingHotel)} onPress={confirm}>
      <AppText noTranslate numberLines={2} style={styles.title}>
        {plan.status === 'ADD' ? translate('YOU_ARE_ABOUT_TO_ADD') : translate('YOU_ARE_ABOUT_TO_MODIFY') + change}
      </AppText>
      <AppText noTranslate role="heading" numberLines={1} style={styles.name}>
        {tablet?.property_information?.property_name ?? ''}
      </AppText>
      <AppText numberLines={2} style={styles.title}>
        PLEASE_CONFIRM_THE_DETAIL
      </AppText>
      {plan.status === 'ADD' ? (
        <NewDevice lines={[room?.type, room?.number, label, uid]} />
      ) : (
        <>
          <AppText upperCase role="heading" style={styles.name}>
            CURRENT_LOCATION
          </AppText>
          <Facts facts={from} />
          <AppText upperCase role="heading" style={styles.name}>
            NEW_LOCATION
          </AppText>
          <Facts facts={to} />
        </>
      )}
    </SetUpPage>
  );
}
