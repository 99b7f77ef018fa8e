/*
 * Draws the form of one service node, or in its place a notice with a button when the user first
 * has to sign in or pair to a room. The main button hands the fields to `handOffOf`, which answers
 * with a refusal or a hand-off. A refusal raises an alert and brings the field in question into
 * view; a hand-off becomes the params of `GuestRequestModal`. The sending itself is left to that
 * modal.
 */
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { isCurrentlyPaired } from '#/core/pairing-state';
import type { Id } from '#/core/records';
import { isStaff } from '#/core/roles';
import { useChanged } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { type PageHandle, ServicePage } from '#/lobby/pages/ServicePage';
import { navigate, pop } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { buttonStylePreset, hotelColor } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { Selector } from '#/widgets/form/Selector';
import { goBackFrom } from '#/widgets/top-bar/top-bar-back';
import { guestRequestActions } from '../guest-request-slice';
import { styles } from './GuestRequestList.styles';
import { handOffOf, type Refusal } from './hand-off';
import { applicationOf } from './membership-application';
import { getPropertyRoomsData } from './room-labels';
import { useRequestForm, useSignatures } from './use-request-form';

/** What keeps a guest from sending a request, and the way there. */
const gates = {
  signIn: {
    text: 'PLEASE_SIGN_IN_BEFORE_MAKE_A_REQUEST',
    button: 'SIGN_IN_NOW',
    open: () => navigate('LoginOptions'),
  },
  pair: {
    text: 'PLEASE_PAIR_TO_THE_ROOM_TO_SEND_REQUEST',
    button: 'PLEASE_PAIR',
    open: () => navigate('PairToRoomModal', { isBrandLobby: false }),
  },
};

/**
 * Functions, so that `translate` runs when the alert is raised and not when the module loads.
 * `satisfies` makes the compiler complain when a reason of `Refusal` has no text here, and keeps
 * each entry a pair that `send` can spread into title and message.
 */
const refusals = {
  time: () => ['Error', 'The time you have selected is not available. Please choose an available time.'],
  required: () => ['Error', 'Please fill the required field'],
  place: () => [translate('WARNING'), translate('PLEASE_SELECT_ONLY_ROOM_OR_LOCATION')],
} satisfies Record<Refusal['reason'], () => [title: string, message: string]>;

/**
 * Typed after `pair`, but `signIn` has the same shape. A further gate needs the same three keys,
 * since the form spreads the whole entry into these props.
 */
function Gate({ text, button, open }: (typeof gates)['pair']) {
  const presets = useAppSelector(({ property }) => property.presets);
  return (
    <View style={styles.gate}>
      <AppText preset="INSTRUCTION" style={styles.centred}>
        {text}
      </AppText>
      <AppButton
        noTranslateText
        preset={buttonStylePreset()}
        label={translate(button) ?? ''}
        uppercase={typography.style.buttonUppercase}
        size="60%"
        bgColor={hotelColor(presets, 'app_home_color_primary', color.primary)}
        textButtonColor={color.white}
        onPress={open}
      />
    </View>
  );
}

type Props = Pick<ScreenProps<'GuestRequestList'>, 'route'>;

/** The form of a service: a guest says here what they would like. Another service gets a form of its own. */
export const GuestRequestList = ({ route }: Props) => <RequestForm key={route.params?.node?.id} route={route} />;

/**
 * All state of the form lives here, below the key set above. Going from node 1 to node 2 therefore
 * drops the staff choice, the refusal and the marks on the fields together; state moved up into
 * the exported component would survive the change.
 */
function RequestForm({ route }: Props) {
  const { node } = route.params ?? {};
  const dispatch = useAppDispatch();
  const fields = useRequestForm(node);
  // Turned on by the first press of the main button and left on, so the fields go on showing what
  // is missing while the guest fills them in. A new window width turns it off.
  const [checkValidation, setCheckValidation] = useState(false);
  // 0 means that nobody is chosen: an empty answer from the selector is stored as 0 too.
  const [staffId, setStaffId] = useState<Id>(0);
  const [defaultStaff, setDefaultStaff] = useState('');
  const [refusal, setRefusal] = useState<Refusal>();
  const page = useRef<PageHandle>(null);
  // Indexed by a field's position in `fields`, the number that a refusal carries and that
  // `signatures` is read with. These orders must agree, or the page scrolls to the wrong field.
  const places = useRef<(View | null)[]>([]);
  const signatures = useSignatures(route.params?.updateSignature);
  // A turn of the device; a keyboard only changes the height.
  useChanged(useWindowDimensions().width, () => setCheckValidation(false));

  // What is left in `property` serves below for the two fetching flags. As the whole slice is
  // selected, a change anywhere in it draws the form again.
  const { presets, roomNumbersPayload, locationsPayload, requestStaffsPayload, ...property } = useAppSelector(
    (state) => state.property,
  );
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  // Signing in comes first; pairing matters only once there is an account. After that a paired
  // room, a node with `unpaired_available` or a staff role is enough for the form. The gates are
  // constants of the module, so the selector returns the same object each time and causes no extra
  // drawing.
  const gate = useAppSelector((state) => {
    if (!state.account.info) return gates.signIn;
    const mayAsk = isCurrentlyPaired(state) || node?.data?.unpaired_available || isStaff(state);
    return mayAsk ? undefined : gates.pair;
  });

  // Who stays where is nothing for other guests.
  const rooms = useAppSelector(isStaff)
    ? getPropertyRoomsData(roomNumbersPayload)
    : roomNumbersPayload?.map(({ number }) => number);

  // By then each field says what is wrong with it, which moves those below.
  useEffect(() => {
    if (refusal) page.current?.show(places.current[refusal.position]);
  }, [refusal]);

  function send() {
    setCheckValidation(true);
    // `rooms` gets the list as it came from the store, not the local `rooms`, which is shaped for
    // the selector and holds bare numbers for guests.
    const facts = { node, signatures, staffId, defaultStaff, rooms: roomNumbersPayload, locations: locationsPayload };
    const answer = handOffOf(fields, facts);
    // Set on success too: the answer then has no refusal, which clears the one from an earlier
    // press and with it `canClearPlace`.
    setRefusal(answer.refusal);
    if (answer.refusal) {
      showAlert(...refusals[answer.refusal.reason]());
      return;
    }
    // Stored before the modal opens, so that it is in place by then. The account is read at the
    // press, as this component doesn't subscribe to it.
    dispatch(guestRequestActions.keepMembershipObject(applicationOf(fields, currentState().account.info)));
    navigate('GuestRequestModal', answer.handOff);
  }

  /** Pictures are added without this screen being drawn anew. */
  const hasPictures = () => fields.some(({ selection_type, values }) => selection_type === 'add_photo' && values);
  return (
    <ServicePage
      ref={page}
      node={node}
      bar={{
        title: translate('GUEST_REQUEST') ?? '',
        resourceType: 'Property',
        // Looked up when the guest goes back, since a value worked out during the last drawing
        // could miss a picture added after it.
        checkFunctionBeforeBack: () => goBackFrom({ backAlert: hasPictures() }),
      }}
      button={{
        testID: 'button_request',
        label: gate ? 'PREVIOUS MENU' : node?.data?.button_text || 'REQUEST',
        onPress: gate ? () => pop() : send,
      }}
      isBusy={property.roomNumbersFetching || property.locationsFetching}
    >
      {gate ? (
        <Gate {...gate} />
      ) : (
        fields.map((field, position) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a field is known by its place in the form
            key={position}
            ref={(view) => {
              // React passes null when the field is taken away, so no removed view stays behind as
              // a target for scrolling.
              places.current[position] = view;
            }}
            collapsable={false}
          >
            <Selector
              id={position}
              data={field}
              preset={field.selection_type}
              checkValidation={checkValidation}
              isGuestRequest
              isLandscape={isLandscape}
              presets={presets}
              node={node}
              roomsData={field.selection_type === 'text_input_room' ? rooms : null}
              locationsData={locationsPayload}
              canClearPlace={refusal?.reason === 'place'}
              screenName="GuestRequestList"
              signature={signatures[position] ?? ''}
              staffId={(id) => setStaffId(id ?? 0)}
              validDefault={setDefaultStaff}
              staffsData={requestStaffsPayload?.staffs}
              defaultusers={requestStaffsPayload?.default_users}
            />
          </View>
        ))
      )}
    </ServicePage>
  );
}
