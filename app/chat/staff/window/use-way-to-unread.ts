/*
 * Leads a message list up to what wasn't read in two steps. The button asks the chat for the
 * unread messages, and once the local messages change with more than one page loaded, a delayed
 * scroll to the oldest follows. Two refs carry this from step to step without another render.
 */
import { type RefObject, useRef, useState } from 'react';
import type { MessageListHandle } from '#/chat/window/MessageList';
import { useChanged } from '#/core/screen-hooks';
import type { useConversation } from './use-conversation';

const SCROLL_DELAY = 1000;

/** The button that leads up to what wasn't read. */
export function useWayToUnread(chat: ReturnType<typeof useConversation>, list: RefObject<MessageListHandle | null>) {
  const [isOpen, setOpen] = useState(true);
  const isWanted = useRef(false);
  /** The window itself scrolls up: nobody asks for earlier messages. */
  const isOnItsWay = useRef(false);
  useChanged(chat.localMessages, () => {
    if (!isWanted.current || chat.page <= 1) return;
    isWanted.current = false;
    isOnItsWay.current = true;
    setTimeout(() => list.current?.showOldest(), SCROLL_DELAY);
  });
  return {
    isOffered: isOpen && chat.unread !== 0,
    close: () => setOpen(false),
    show() {
      isWanted.current = true;
      chat.askUnread();
    },
    onNearOldest() {
      // The window's own scroll ends near the oldest message too: that arrival only clears the
      // mark.
      if (!isOnItsWay.current) chat.askEarlier();
      isOnItsWay.current = false;
    },
  };
}
