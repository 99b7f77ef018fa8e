/*
 * Holds the state of the staff's chats: the lists, messages and members last loaded, what is being
 * sent, and the news of unread messages. Action creators name their fields much as the state does,
 * and shared request cases take care of the usual start, success and failure. Where an outcome
 * touches more than its own fields, the reducer wraps such a case or replaces it, with small
 * helpers that take a state and return the next one. The saga that sends reads some of these
 * fields back, to recognise a message that was sent before.
 */
import type { Id } from '#/core/records';
import { requestCases } from '#/core/state/request-cases';
import { defineActions, defineReducer } from '#/core/state/slice';
import { removeDuplicateId } from '#/core/utils/lists';
import type {
  ChatMessage,
  ContactsPage,
  LatestRoom,
  ListRequest,
  MembersReply,
  MessageNews,
  MessagesPage,
  MessagesRequest,
  OutgoingMessage,
  RoomsPage,
  SentMessage,
  VoiceFile,
  VoiceUpload,
} from './staff-chat-records';

/** What most requests are asked with. */
interface With<Data> {
  /**
   * Read one level down: the sending saga takes sendMessageAction.data.
   */
  data: Data;
}

/**
 * Makes four optional fields from one name: 'getMessage' gives getMessageAction,
 * getMessageFetching, getMessagePayload and getMessageError. Problem is a string unless a request
 * keeps something else as its error.
 */
type Fields<Name extends string, Asked, Reply, Problem = string> = { [Key in `${Name}Action`]?: Asked } & {
  [Key in `${Name}Fetching`]?: boolean;
} & { [Key in `${Name}Payload`]?: Reply | null } & { [Key in `${Name}Error`]?: Problem | null };

interface RoomChoice {
  chatRoomId: Id;
  isDefaultChatRoom: boolean;
}

/**
 * Every field is optional and the state starts out empty, so readers need a fallback.
 * sendMessageError is a list of the unsent messages themselves, not a text.
 */
export interface StaffChatState
  extends Fields<'groupsChat', ListRequest, RoomsPage>,
    Fields<'contactList', ListRequest, ContactsPage>,
    Fields<'getMessage', With<MessagesRequest>, MessagesPage>,
    Fields<'sendMessage', With<OutgoingMessage>, SentMessage, readonly OutgoingMessage[]>,
    Fields<'getStatusMessage', With<{ messageId: Id; counter: number }>, ChatMessage, string | { id: Id }>,
    Fields<'getJwtChat', undefined, { name?: string; jwt?: string }>,
    Fields<'statusRecord', With<{ timestamp: Id; counter: number }>, ChatMessage>,
    Fields<'latestChatGroupContact', With<{ chatRoomId?: Id }>, LatestRoom>,
    Fields<'preSignedUrl', With<VoiceFile>, { presigned_url?: string; expires_at?: unknown }>,
    Fields<'uploadFileToAws', With<VoiceUpload>, string>,
    Fields<'chatRoomMute', With<{ chatRoomId: Id; isMuted: boolean }>, unknown>,
    Fields<'defaultChatRoom', With<RoomChoice>, unknown>,
    Fields<'memberGroupChat', With<{ chatRoomId: Id }>, MembersReply> {
  /**
   * Set by the latest request, true for an image and false for other types; any outcome of a
   * sending lowers it.
   */
  sendMessageImageFetching?: boolean;
  /** What the hotel made of each message that was sent, with the `localId` under which it was. */
  arrayOfStatusMessages?: readonly (ChatMessage & { localId?: Id })[] | null;
  /** The last news of the group chats; it brings the count of unread messages. */
  triggerGroupsChatAction?: { dataNotifications?: MessageNews } | null;
  /** The news have been told when this falls. */
  triggerGroupsChatFetching?: boolean;
  /**
   * An object with a field of the same name, so the title itself is titleGroupChat.titleGroupChat.
   */
  titleGroupChat?: { titleGroupChat?: string };
  /** The recording that is being made. */
  idRecord?: Id;
  /** Voice messages that play by themselves, one after the other. */
  audioUrlAction?: readonly { audioUrl: string }[];
  /** By room, the newest message that has been seen here. */
  newestMessages?: Partial<Record<string, number>>;
  /** What stands again if the hotel refuses the new default room. */
  formerDefaultChatRoom?: With<RoomChoice>;
}

export const INITIAL_STATE: StaffChatState = {};

/**
 * The reducer's keys are these names in upper snake case: requestSendMessage is handled by
 * REQUEST_SEND_MESSAGE, so the two must be renamed together.
 */
export const staffChatActions = defineActions({
  requestGroupsChat: (groupsChatAction: ListRequest) => ({ groupsChatAction }),
  groupsChatSuccess: (groupsChatPayload: RoomsPage) => ({ groupsChatPayload }),
  groupsChatFailure: (groupsChatError: string) => ({ groupsChatError }),

  requestContactList: (contactListAction: ListRequest) => ({ contactListAction }),
  contactListSuccess: (contactListPayload: ContactsPage) => ({ contactListPayload }),
  contactListFailure: (contactListError: string) => ({ contactListError }),

  requestGetMessage: (getMessageAction: With<MessagesRequest>) => ({ getMessageAction }),
  getMessageSuccess: (getMessagePayload: MessagesPage) => ({ getMessagePayload }),
  getMessageFailure: (getMessageError: string) => ({ getMessageError }),

  // Several messages may be on their way: each outcome names its own.
  requestSendMessage: (sendMessageAction: With<OutgoingMessage>) => ({ sendMessageAction }),
  // sent brings the message's own id and its room, neither of which the reply tells. Without it
  // the reply is stored with no localId to find it by.
  sendMessageSuccess: (sendMessagePayload: SentMessage, sent?: OutgoingMessage) => ({ sendMessagePayload, sent }),
  sendMessageFailure: (sendMessageError: string, messageData: OutgoingMessage) => ({ sendMessageError, messageData }),

  // counter starts at 0 when a picture that was just sent is first asked about.
  requestGetStatusMessage: (getStatusMessageAction: With<{ messageId: Id; counter: number }>) => ({
    getStatusMessageAction,
  }),
  getStatusMessageSuccess: (getStatusMessagePayload: ChatMessage) => ({ getStatusMessagePayload }),
  getStatusMessageFailure: (getStatusMessageError: string | { id: Id }) => ({ getStatusMessageError }),

  requestGetJwtChat: () => ({}),
  getJwtChatSuccess: (getJwtChatPayload: { name?: string; jwt?: string }) => ({ getJwtChatPayload }),
  getJwtChatFailure: (getJwtChatError: string) => ({ getJwtChatError }),

  requestStatusRecord: (statusRecordAction: With<{ timestamp: Id; counter: number }>) => ({ statusRecordAction }),
  statusRecordSuccess: (statusRecordPayload: ChatMessage) => ({ statusRecordPayload }),
  statusRecordFailure: (statusRecordError: string) => ({ statusRecordError }),

  getLatestChatGroupContact: (latestChatGroupContactAction: With<{ chatRoomId?: Id }>) => ({
    latestChatGroupContactAction,
  }),
  latestChatGroupContactSuccess: (latestChatGroupContactPayload: LatestRoom) => ({ latestChatGroupContactPayload }),
  latestChatGroupContactFailure: (latestChatGroupContactError: string) => ({ latestChatGroupContactError }),

  requestPreSignedUrl: (preSignedUrlAction: With<VoiceFile>) => ({ preSignedUrlAction }),
  preSignedUrlSuccess: (preSignedUrlPayload: { presigned_url?: string; expires_at?: unknown }) => ({
    preSignedUrlPayload,
  }),
  preSignedUrlFailure: (preSignedUrlError: string, messageData?: OutgoingMessage) => ({
    preSignedUrlError,
    messageData,
  }),

  uploadFileToAws: (uploadFileToAwsAction: With<VoiceUpload>) => ({ uploadFileToAwsAction }),
  uploadFileToAwsSuccess: (uploadFileToAwsPayload: string) => ({ uploadFileToAwsPayload }),
  uploadFileToAwsFailure: (uploadFileToAwsError: string, messageData?: OutgoingMessage) => ({
    uploadFileToAwsError,
    messageData,
  }),

  requestChatRoomMute: (chatRoomMuteAction: With<{ chatRoomId: Id; isMuted: boolean }>) => ({ chatRoomMuteAction }),
  chatRoomMuteSuccess: (chatRoomMutePayload: unknown) => ({ chatRoomMutePayload }),
  chatRoomMuteFailure: (chatRoomMuteError: string) => ({ chatRoomMuteError }),

  setDefaultChatRoom: (defaultChatRoomAction: With<RoomChoice>) => ({ defaultChatRoomAction }),
  setDefaultChatRoomSuccess: (defaultChatRoomPayload: unknown) => ({ defaultChatRoomPayload }),
  setDefaultChatRoomFailure: (defaultChatRoomError: string) => ({ defaultChatRoomError }),

  requestMemberGroupChat: (memberGroupChatAction: With<{ chatRoomId: Id }>) => ({ memberGroupChatAction }),
  memberGroupChatSuccess: (memberGroupChatPayload: MembersReply) => ({ memberGroupChatPayload }),
  memberGroupChatFailure: (memberGroupChatError: string) => ({ memberGroupChatError }),

  resetSendMessageData: () => ({}),
  resetImageMessageUploading: () => ({}),
  triggerGroupsChat: (triggerGroupsChatAction: { dataNotifications?: MessageNews }) => ({ triggerGroupsChatAction }),
  triggeredGroupsChat: () => ({}),
  resetTriggerGroupChat: () => ({}),
  setIdRecord: (idRecord: Id) => ({ idRecord }),
  storeTitleGroupChat: (titleGroupChat: { titleGroupChat?: string }) => ({ titleGroupChat }),
  // Takes one address, although the state's field of this name is the whole queue; the reducer
  // filters by it and doesn't store it.
  removeAutoPlayAudioUrl: (audioUrlAction: string) => ({ audioUrlAction }),
});

/**
 * Takes the request's name, the stem of its outcomes and, where that differs, the stem of the
 * state's fields.
 */
const request = requestCases(staffChatActions);
/**
 * This and the following sets have names because the reducer overrides some of their cases and
 * still calls the originals.
 */
const voiceAddress = request('requestPreSignedUrl', 'preSignedUrl');
const voiceUpload = request('uploadFileToAws', 'uploadFileToAws');
const messages = request('requestGetMessage', 'getMessage');
const messageStatus = request('requestGetStatusMessage', 'getStatusMessage');
const latestRoom = request('getLatestChatGroupContact', 'latestChatGroupContact');
/**
 * The outcomes start with setDefaultChatRoom but the fields with defaultChatRoom, hence the third
 * name.
 */
const defaultRoom = request('setDefaultChatRoom', 'setDefaultChatRoom', 'defaultChatRoom');

/** The chat window marks it, and offers to send it again. */
const withUnsent = (state: StaffChatState, message?: OutgoingMessage): StaffChatState =>
  message ? { ...state, sendMessageError: [...(state.sendMessageError ?? []), message] } : state;

/**
 * Keeps the highest message id seen in a room and doesn't lower it: with 40 stored, a page with 12
 * and 41 makes it 41, and an older page leaves 40. An empty page of a new room records 0, so
 * sinceNow then takes any positive id for a later one.
 */
function withNewest(state: StaffChatState, room: Id | undefined, messages: readonly (ChatMessage | undefined)[] = []) {
  // A missing id gives NaN, and a single NaN would make the whole Math.max NaN; || 0 keeps it out.
  const newest = Math.max(state.newestMessages?.[String(room)] ?? 0, ...messages.map((one) => Number(one?.id) || 0));
  return { ...state, newestMessages: { ...state.newestMessages, [String(room)]: newest } };
}

/** The paging of a page that may not have come yet. */
const pagingOf = (page?: RoomsPage | ContactsPage | null) => ({
  current_page: page?.current_page ?? 1,
  per_page: page?.per_page ?? 10,
  total_pages: page?.total_pages ?? 1,
});

/** The newest message's room comes first. */
function withFirst(state: StaffChatState, { chat_room, user }: LatestRoom): StaffChatState {
  // Either half of the reply may be missing, and its list then stays as it was. A list that hasn't
  // loaded yet becomes one with a single entry and the default paging, page 1 of 1.
  const { groupsChatPayload: rooms, contactListPayload: people } = state;
  return {
    ...state,
    ...(chat_room && {
      groupsChatPayload: {
        chat_rooms: removeDuplicateId([chat_room, ...(rooms?.chat_rooms ?? [])], 'id'),
        ...pagingOf(rooms),
      },
    }),
    ...(user && {
      contactListPayload: {
        contacts: removeDuplicateId([user, ...(people?.contacts ?? [])], 'id'),
        ...pagingOf(people),
      },
    }),
  };
}

/**
 * Queues a recording once its audio address is known; for any other message the same state comes
 * back.
 */
function withVoice(state: StaffChatState, { content }: ChatMessage): StaffChatState {
  if (content?.type !== 'recording' || !content.audio) return state;
  // Without removing duplicates, a second status reply for the same recording would queue it
  // again.
  const queue = [...(state.audioUrlAction ?? []), { audioUrl: content.audio }];
  return { ...state, audioUrlAction: removeDuplicateId(queue, 'audioUrl') };
}

/**
 * In an object literal the later key wins, so an override must stand below the spread it replaces.
 * With ...messages moved below GET_MESSAGE_SUCCESS, neither the newest id nor the unread count
 * would be kept.
 */
export const reducer = defineReducer<StaffChatState, typeof staffChatActions>(INITIAL_STATE, {
  ...request('requestGroupsChat', 'groupsChat'),
  ...request('requestContactList', 'contactList'),
  ...request('requestGetJwtChat', 'getJwtChat'),
  ...request('requestStatusRecord', 'statusRecord'),
  ...request('requestChatRoomMute', 'chatRoomMute'),
  ...request('requestMemberGroupChat', 'memberGroupChat'),

  ...messages,
  // Every badge that shows the count follows the latest page.
  GET_MESSAGE_SUCCESS: (state, action) => {
    // The payload's messages are renamed to page, as messages already names the request cases. A
    // missing count is taken as 0.
    const { chat_room_id, messages: page, resource_chat_unread = 0 } = action.getMessagePayload;
    // The news object is replaced whole, so a room or message id from an earlier push is gone.
    // triggerGroupsChatFetching isn't raised here.
    return {
      ...withNewest(messages.GET_MESSAGE_SUCCESS(state, action), chat_room_id, page),
      triggerGroupsChatAction: { dataNotifications: { resource_chat_unread } },
    };
  },

  // Clears the last reply but leaves sendMessageError alone, so messages that failed earlier stay
  // marked while another one is sent.
  REQUEST_SEND_MESSAGE: (state, { sendMessageAction }) => ({
    ...state,
    sendMessageAction,
    sendMessagePayload: null,
    sendMessageFetching: true,
    sendMessageImageFetching: sendMessageAction.data.type === 'image',
  }),
  // Stores the hotel's id and the phone's localId side by side; findArrived later looks a message
  // up by the localId. A reply without a message leaves the list as it was.
  SEND_MESSAGE_SUCCESS: (state, { sendMessagePayload, sent }) => ({
    ...withNewest(state, sent?.chatRoomId, [sendMessagePayload.message]),
    sendMessageFetching: false,
    sendMessageImageFetching: false,
    sendMessagePayload,
    arrayOfStatusMessages: sendMessagePayload.message
      ? removeDuplicateId(
          [...(state.arrayOfStatusMessages ?? []), { ...sendMessagePayload.message, localId: sent?.id }],
          'id',
        )
      : state.arrayOfStatusMessages,
  }),
  // The error's text isn't kept. The message joins the list instead, after those that failed
  // before it.
  SEND_MESSAGE_FAILURE: (state, { messageData }) => ({
    ...withUnsent(state, messageData),
    sendMessageFetching: false,
    sendMessageImageFetching: false,
  }),
  // Forgets all unsent messages at once. arrayOfStatusMessages stays, so messages sent before are
  // still recognised.
  RESET_SEND_MESSAGE_DATA: (state) => ({
    ...state,
    sendMessageError: null,
    sendMessageImageFetching: false,
    getStatusMessageError: null,
  }),
  // findArrived searches this list, so afterwards it can't find earlier messages by their localId
  // there.
  RESET_IMAGE_MESSAGE_UPLOADING: (state) => ({ ...state, arrayOfStatusMessages: null }),

  ...messageStatus,
  // The payload is stored first, and withVoice works on that result; given the old state, it would
  // lose the payload.
  GET_STATUS_MESSAGE_SUCCESS: (state, action) =>
    withVoice(messageStatus.GET_STATUS_MESSAGE_SUCCESS(state, action), action.getStatusMessagePayload),

  ...latestRoom,
  LATEST_CHAT_GROUP_CONTACT_SUCCESS: (state, action) =>
    withFirst(latestRoom.LATEST_CHAT_GROUP_CONTACT_SUCCESS(state, action), action.latestChatGroupContactPayload),

  ...voiceAddress,
  // A recording can fail before it is sent as a message, here or in the upload below. Both add its
  // message to the list that a failed sending uses.
  PRE_SIGNED_URL_FAILURE: (state, action) =>
    withUnsent(voiceAddress.PRE_SIGNED_URL_FAILURE(state, action), action.messageData),
  ...voiceUpload,
  UPLOAD_FILE_TO_AWS_FAILURE: (state, action) =>
    withUnsent(voiceUpload.UPLOAD_FILE_TO_AWS_FAILURE(state, action), action.messageData),

  ...defaultRoom,
  // Remembers the choice that stood before a run of quick ones. If A stands and C is chosen while
  // B is still being fetched, A stays the former one, since B wasn't confirmed. It reads the state
  // as it was before this request.
  SET_DEFAULT_CHAT_ROOM: (state, action) => ({
    ...defaultRoom.SET_DEFAULT_CHAT_ROOM(state, action),
    formerDefaultChatRoom: state.defaultChatRoomFetching ? state.formerDefaultChatRoom : state.defaultChatRoomAction,
  }),
  // Comes after the spread so that the former choice wins; where there was none, the field becomes
  // undefined.
  SET_DEFAULT_CHAT_ROOM_FAILURE: (state, action) => ({
    ...defaultRoom.SET_DEFAULT_CHAT_ROOM_FAILURE(state, action),
    defaultChatRoomAction: state.formerDefaultChatRoom,
  }),

  // Raises the flag together with the news. TRIGGERED_GROUPS_CHAT lowers it and keeps the news
  // with its count, while RESET_TRIGGER_GROUP_CHAT drops both.
  TRIGGER_GROUPS_CHAT: (state, { triggerGroupsChatAction }) => ({
    ...state,
    triggerGroupsChatFetching: true,
    triggerGroupsChatAction,
  }),
  TRIGGERED_GROUPS_CHAT: (state) => ({ ...state, triggerGroupsChatFetching: false }),
  RESET_TRIGGER_GROUP_CHAT: (state) => ({
    ...state,
    triggerGroupsChatFetching: false,
    triggerGroupsChatAction: null,
  }),
  SET_ID_RECORD: (state, { idRecord }) => ({ ...state, idRecord }),
  STORE_TITLE_GROUP_CHAT: (state, { titleGroupChat }) => ({ ...state, titleGroupChat }),
  // Removes every entry with this address; where nothing was queued yet, an empty list results.
  REMOVE_AUTO_PLAY_AUDIO_URL: (state, { audioUrlAction }) => ({
    ...state,
    audioUrlAction: (state.audioUrlAction ?? []).filter(({ audioUrl }) => audioUrl !== audioUrlAction),
  }),
});
