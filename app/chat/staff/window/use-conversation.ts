/*
 * Holds one room's messages for a window and returns them with the functions that ask for more and
 * send. Questions go to the store as actions; a subscription compares the staff state before and
 * after each change and lets follow work out what to show. The store keeps one question at a time
 * for all rooms, so the hook remembers its own and repeats it when another took its place. Closing
 * ends the subscription and the timer.
 */
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Id } from '#/core/records';
import { isStaff } from '#/core/roles';
import { useChanged, useScreenFocused } from '#/core/screen-hooks';
import type { RootState } from '#/core/state/root';
import { useAppDispatch } from '#/core/state/store';
import { randomUUID } from '#/platform/random';
import type { MessagesRequest } from '../staff-chat-records';
import { staffChatActions } from '../staff-chat-slice';
import type { ChatWindowParams } from './chat-window-params';
import { emptyRoom, follow, type LocalMessage, outgoing, sendingAgain, withOwn } from './conversation';

type NewMessage = Pick<LocalMessage, 'text' | 'image' | 'mime' | 'audio' | 'filePath' | 'audioDuration' | 'status'>;

/** After how many milliseconds news that didn't come are asked for again. */
const ASK_AGAIN = 2000;

/** One room's messages for as long as its window is open. */
export function useConversation({ itemId, contactId, fromScreen, onGoBack, updateTimeStamp }: ChatWindowParams) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [conversation, setConversation] = useState(() => emptyRoom(itemId));
  /** Several things may happen between two drawings. */
  const held = useRef(conversation);

  // The ref changes at once, the state with the next drawing. Two messages sent in between would
  // otherwise both build on the old list, and the first would be lost.
  function show(next: typeof conversation) {
    held.current = next;
    setConversation(next);
  }

  /** Asked for here, and not answered yet: news of any room take its place. */
  const wanted = useRef<MessagesRequest>(undefined);
  function ask(data: MessagesRequest) {
    // Set before the dispatch, which runs the subscriber at once. The very same object goes into
    // the action, as the answer is later matched by identity.
    wanted.current = data;
    dispatch(staffChatActions.requestGetMessage({ data }));
  }
  const askFirst = () => ask({ ...inRoom(), page: 1, ...(!held.current.room && { contactId: contactId ?? 0 }) });
  const inRoom = () => ({ chatRoomId: held.current.room, accessFrom: 'chat-window' }) as const;

  function askEarlier() {
    const { page, pages } = held.current;
    // Before the first answer both are 0, so nothing is asked. At page 1 of 3 this asks for page
    // 2, at 3 of 3 for nothing.
    if (page !== pages && !store.getState().staffMenus.getMessageFetching) ask({ ...inRoom(), page: page + 1 });
  }

  function askNews() {
    const { room, page } = held.current;
    const data = { chatRoomId: room, page: 1, accessFrom: 'push-notifications' } as const;
    // Without a first page there is nothing to join news to, and that page will bring the newest
    // anyway.
    if (page) dispatch(staffChatActions.requestGetMessage({ data }));
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a window shows one room for its whole life
  useEffect(() => {
    let before = store.getState().staffMenus;
    let nextTry: ReturnType<typeof setTimeout> | undefined;
    const stop = store.subscribe(() => {
      const now = store.getState().staffMenus;
      if (now === before) return;
      const shown = held.current;
      const next = follow(shown, before, now);
      const isAnswered = before.getMessageFetching && now.getMessageFetching === false;
      const isMuteDone = now.chatRoomMutePayload !== before.chatRoomMutePayload;
      // Moved on before anything below can dispatch: a nested run would otherwise compare with the
      // old state and handle the same change twice.
      before = now;
      if (next !== shown) show(next);
      if (isMuteDone && next.isChatRoomMuted !== shown.isChatRoomMuted)
        onGoBack?.({ mute: next.isChatRoomMuted ? 'true' : 'false', chatRoomId: next.room ?? 0 });
      // Nobody tells of them a second time.
      if (isAnswered && now.getMessageError && now.getMessageAction?.data.accessFrom === 'push-notifications')
        nextTry = setTimeout(askNews, ASK_AGAIN);
      if (!isAnswered || !wanted.current) return;
      // The answer belongs to another question, so this window's own is put once more.
      if (now.getMessageAction?.data !== wanted.current) return ask(wanted.current);
      wanted.current = undefined;
      // News have pushed what was known already on to that page.
      const isKnown = next.localMessages.length === shown.localMessages.length;
      // If page 2 brought only known messages, the window would look unchanged, so page 3 is asked
      // for at once. The first page doesn't count, as shown.page is still 0 then.
      if (isKnown && shown.page && next.page > shown.page) askEarlier();
    });

    // The subscription already stands, so no change that this question causes is missed.
    askFirst();
    dispatch(staffChatActions.resetSendMessageData());
    dispatch(staffChatActions.resetImageMessageUploading());
    return () => {
      stop();
      clearTimeout(nextTry);
      // Somebody who signs out leaves no question behind.
      if (!isStaff(store.getState())) return;
      const { groupsChatAction, contactListAction } = store.getState().staffMenus;
      if (fromScreen === 'Group') dispatch(staffChatActions.requestGroupsChat({ ...groupsChatAction, page: 1 }));
      if (fromScreen === 'Contact') dispatch(staffChatActions.requestContactList({ ...contactListAction, page: 1 }));
      dispatch(staffChatActions.resetSendMessageData());
    };
  }, []);

  // Nobody asks for news of a room that lies under another page.
  useChanged(useScreenFocused(), (isFocused) => isFocused && askNews());

  function deliver(message: LocalMessage) {
    // A room of 0 means that none is known yet; the contact then goes along to say whom the
    // message is for.
    const { room = 0, page } = held.current;
    // The first answer never came.
    if (!page && !wanted.current) askFirst();
    const data = { ...outgoing(message, room), ...(!room && { contactId }) };
    const { audio: path = '', filePath } = message;
    // A recording first needs an address to upload to and takes its message data with it; text and
    // pictures are sent directly.
    dispatch(
      filePath
        ? staffChatActions.requestPreSignedUrl({ data: { chatRoomId: room, path, filePath, messageData: data } })
        : staffChatActions.requestSendMessage({ data }),
    );
  }

  return {
    ...conversation,
    askEarlier,
    askUnread: () => ask({ ...inRoom(), getUnreadMessages: true }),
    send(content: NewMessage) {
      // Stands in until the hotel's number comes, and is what a reply or failure is matched by.
      const _id: Id = randomUUID();
      const user = { _id: store.getState().account.info?.id ?? 1 };
      const message = { ...content, _id, createdAt: Date.now(), user, isOnlyHere: true };
      // Shown before it is delivered, so that a failure finds the message to mark.
      show(withOwn(held.current, message));
      // The message's own time is in milliseconds, but the list gets seconds: 1,500 becomes 2.
      updateTimeStamp?.({ timestamp: Math.round(Date.now() / 1000), chatRoomId: held.current.room ?? 0 });
      deliver(message);
    },
    sendAgain(message: LocalMessage) {
      // The old error goes first; cleared after the delivery, it could wipe out a new one.
      show(sendingAgain(held.current, message));
      deliver(message);
    },
  };
}
