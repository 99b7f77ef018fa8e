/*
 * Gathers the pages of one list into local state and returns it with the props that a ChatList
 * needs. The source holds just the last answer, so each new page is merged here by its number.
 * Through change the screen alters the same list without a request.
 */
import { useState } from 'react';
import { useChanged } from '#/core/screen-hooks';
import { type TranslationKey, translate } from '#/i18n/translate';
import type { ChatContact, ChatRoom, ListRequest } from '../staff-chat-records';
import { withLatest, withPage } from './room-lists';

interface Source<Item> {
  /** The page that came last. */
  page?: { current_page?: number; total_pages?: number } | null;
  items?: Item[];
  latest?: Item;
  error?: string | null;
  isFetching?: boolean;
  /** What was last asked for. */
  asked?: ListRequest;
  request: (asked: ListRequest) => void;
}

/** All pages that have come, one after the other. */
export function usePages<Item extends ChatRoom | ChatContact>(source: Source<Item>, emptyKey: TranslationKey) {
  const { page, items, latest, error, isFetching, asked, request } = source;
  const [shown, setShown] = useState<Item[]>([]);
  // Unset until a page or an error has come; until then the text is only the invitation to pull.
  const [message, setMessage] = useState<TranslationKey>();

  useChanged(page, () => {
    if (!page) return;
    setShown((before) => withPage(before, items, page.current_page));
    setMessage(emptyKey);
  });
  useChanged(latest, () => setShown((before) => withLatest(before, latest)));
  useChanged(error, () => error && setMessage('WE_ARE_SORRY_BUT_SOMETHING'));

  // Pulling down and going on both repeat the last search.
  const search = asked?.search;
  return {
    shown,
    change: setShown,
    list: {
      items: shown,
      isFetching,
      emptyText: (message ? translate(message) : '') + translate('OR_PULL_REFRESH'),
      onRefresh: () => request({ page: 1, search }),
      onEnd() {
        const { current_page = 0, total_pages = 0 } = page ?? {};
        // On page 2 of 3 this asks for page 3, on 3 of 3 for nothing; before the first page both
        // numbers are 0 and nothing is asked, either.
        if (!isFetching && current_page !== total_pages) request({ page: current_page + 1, search });
      },
    },
  };
}
