import type { Id } from '#/core/records';

export type MessageType = 'text' | 'image' | 'recording';

interface LastMessage {
  /** Of the last message, in Unix seconds. */
  last_message_at?: number;
  message_body?: string;
  message_type?: MessageType;
}

export interface ChatRoom extends LastMessage {
  id: Id;
  name?: string;
  avatar?: string;
  member_count?: number;
  unread?: number;
  mute?: boolean;
  default_chat_room?: boolean;
}

export interface ChatContact extends LastMessage {
  id: Id;
  /** Empty until the two have written to one another. */
  chat_room_id?: Id;
  name?: string;
  avatar?: string;
  role_name?: string;
  online_status?: boolean;
  unread?: number;
  mute?: boolean;
}

export interface ChatRoomMember {
  id: Id;
  name?: string;
  avatar?: string;
  role_name?: string;
  online_status?: boolean;
  /** When they were last seen, in Unix seconds. */
  last_request?: number;
}

export interface ChatMessage {
  id: Id;
  /** In Unix seconds. */
  received_at?: number;
  content?: {
    type?: MessageType;
    text?: string;
    image?: string;
    audio?: string;
    /** In milliseconds. */
    audio_duration?: number;
  };
  sender?: { id?: Id; name?: string; avatar?: string };
  /** The first one that this user hasn't read. */
  first_unread_message?: boolean;
  /** Whether the hotel has seen to the message's file; only where one message is asked for. */
  status?: 'uploading' | 'recording' | 'finished';
}

interface Paging {
  current_page?: number;
  per_page?: number;
  total_pages?: number;
}

export interface RoomsPage extends Paging {
  chat_rooms?: ChatRoom[];
}

export interface ContactsPage extends Paging {
  contacts?: ChatContact[];
}

export interface MessagesPage extends Paging {
  messages?: ChatMessage[];
  chat_room_id?: Id;
  mute?: boolean;
  chat_room_unread?: number;
  /** In all rooms of the hotel. */
  resource_chat_unread?: number;
}

export interface SentMessage {
  message?: ChatMessage;
}

export interface LatestRoom {
  chat_room?: ChatRoom;
  user?: ChatContact;
}

export interface MembersReply {
  users?: ChatRoomMember[];
}

/** What a push says of a new message. */
export interface MessageNews {
  chat_room_id?: Id;
  chat_room_unread?: number;
  resource_chat_unread?: number;
  message_body_type?: MessageType;
  message_id?: Id;
}

export interface ListRequest {
  page?: number;
  search?: string;
}

export interface MessagesRequest {
  chatRoomId?: Id;
  contactId?: Id;
  page?: number;
  getUnreadMessages?: boolean;
  accessFrom?: 'chat-window' | 'push-notifications';
}

/** A message on its way to the hotel. */
export interface OutgoingMessage {
  /** By this the chat window knows it; a message that is sent again keeps it. */
  id: Id;
  userId?: Id;
  chatRoomId?: Id;
  /** Whom it is for, where their room isn't known yet. */
  contactId?: Id;
  type?: MessageType;
  text?: string;
  image?: { path: string; mime: string };
  /** Where the hotel keeps the recording. */
  audio?: string;
  audioDuration?: number;
}

/** A recording that needs an address to be brought to. */
export interface VoiceFile {
  chatRoomId: Id;
  /** The file's name. */
  path: string;
  filePath: string;
  messageData: OutgoingMessage;
}

export interface VoiceUpload {
  preSignedUrl: string;
  expireAt?: unknown;
  /** The file's name. */
  pathFile: string;
  longPathFile: string;
  messageData: OutgoingMessage;
}
