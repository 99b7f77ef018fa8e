import type { RoomInformation } from '#/core/meta-info-slice';
import { isStaff } from '#/core/roles';
import type { RootState } from './root';

export type SliceName = keyof RootState & string;

/**
 * What lasts until the next start. A slice that isn't named is written down whole; one that holds what is personal or
 * opens something names the fields that last.
 */
const STORED: { readonly [Name in SliceName]?: readonly (keyof RootState[Name])[] } = {
  startup: [],
  account: [
    'info',
    'token',
    'userTokenData',
    'firstLastName',
    'myHistoryPayload',
    'userHistoriesPayload',
    'typeOfMap',
    'countPincode',
    'pincodeError',
  ],
  smooch: [],
  staffMenus: ['defaultChatRoomAction', 'triggerGroupsChatAction'],
  guestRequest: [],
  store: [],
  preCheckin: [],
  mobileKey: [],
  folio: [],
  membership: [],
  pushNotifications: ['lastSubscribeUser'],
};

/**
 * Never written down, wherever it stands: whether a request is under way (an app killed meanwhile must not wake up busy),
 * why the last launch failed, and what opens an account, a room or a chat.
 */
const FORGOTTEN =
  /fetching$|^(mobileLaunchError|(current_|confirm_?)?password(_confirmation)?|pinCode|pairingAction|pairingRoomCode|pairing_code|identityToken|provider_?token|providerCode|phone_verification_code|key_code|(property_)?smooch_user_jwt|smooch_(app_)?token)$/i;

/** Whoever sets up a tablet leaves it in a guest's room: what lets them do so isn't written down there. */
const isInstallers = (name: SliceName, key: string) => name === 'fixDevice' && key.endsWith('_token');

export const isStored = (name: SliceName) => STORED[name]?.length !== 0;

/** Where their own orders would be, staff look at those of the member whose card they have scanned. */
const isOfMember = (slice: object, field: string) =>
  field === 'userHistoriesPayload' && isStaff({ account: slice } as RootState);

/** A slice as it is written down. */
export function toText(slice: object, name: SliceName) {
  const fields: readonly string[] | undefined = STORED[name];
  const lasting = fields
    ? Object.fromEntries(Object.entries(slice).filter(([field]) => fields.includes(field) && !isOfMember(slice, field)))
    : slice;
  return JSON.stringify(lasting, (key, value) => (FORGOTTEN.test(key) || isInstallers(name, key) ? undefined : value));
}

const whole = <Slice>(slice: Slice) => slice;

/** The room that a tablet stands in, without whoever stays there. */
const roomAlone = ({ user_id, paired_user_ids, pairing_status, room_checkin, ...room }: RoomInformation) => room;

/** What stays on the device when somebody signs out: all that isn't theirs. Every other slice starts anew. */
const STAYS: { readonly [Name in SliceName]?: (slice: RootState[Name], state: RootState) => Partial<RootState[Name]> } =
  {
    startup: whole,
    appState: whole,
    // A room's tablet forgets what its guest has chosen for the hotel's pages.
    language: (language, { metaInfo }) =>
      metaInfo.deviceType === 'fixed_device'
        ? { ...language, currentPropertyLanguage: undefined, currentCompanyLanguage: undefined }
        : language,
    // The hotels that somebody has found come with the keys to their chats there.
    brand: ({ properties, ...brand }) => brand,
    // Its lists hold what opens the last guest's chats.
    company: ({
      companyPropertyListPayload,
      comanyPropertyListExplore,
      companyPropertyListFilterChatPayload,
      companyPropertyListLogs,
      ...company
    }) => company,
    // What the device is, and where messages reach it: the last user's channel is named until it has been given up.
    huawei: whole,
    pushNotifications: ({ handlePushNotificationRequestPayload, pushNotificationMessage, ...channels }) => channels,
    soti: whole,
    fixDevice: whole,
    metaInfo: ({
      popupMessageRequestAction,
      popupMessagePayload,
      dataUpdated,
      pushDataNightTime,
      fixedDeviceGuest,
      fixedDeviceInfo,
      ...device
    }) => ({ ...device, fixedDeviceInfo: fixedDeviceInfo && roomAlone(fixedDeviceInfo) }),
    location: ({ gpsPermission }) => ({ gpsPermission }),
    // The link itself tells when it has ended.
    hub: ({ hubState }) => ({ hubState }),
    // Refused PINs count against whoever holds the device.
    account: ({ countPincode, pincodeError }) => ({ countPincode, pincodeError }),
    // A room's tablet belongs to its hotel, a phone to nobody's.
    property: ({ info, guestServices, presets, presetsTimestamp, propertyTimestamp }, { metaInfo }) =>
      metaInfo.deviceType === 'fixed_device'
        ? // The next guest has a key of their own to the hotel's chat.
          {
            info: info && { ...info, smooch_user_jwt: null },
            guestServices,
            presets,
            presetsTimestamp,
            propertyTimestamp,
          }
        : {},
  };

export function afterSignOut(state: RootState, initialState: RootState) {
  const left = Object.entries(STAYS).map(([key, stays]) => {
    const name = key as SliceName;
    return [name, { ...initialState[name], ...stays(state[name] as never, state) }];
  });
  return { ...initialState, ...Object.fromEntries(left) } as RootState;
}
