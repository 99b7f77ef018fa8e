/*
 * Grows a list out of the single page in the store. askNext and pull only dispatch; the answer
 * comes back as a changed page, and the number of the request decides whether it replaces the list
 * or is appended.
 */
import { useState } from 'react';
import { accountActions } from '#/account/account-slice';
import { switchLevelPresets } from '#/core/levels';
import { useChanged } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import type { RequestRecord } from '#/requests/request-records';
import { entriesOf } from './history-entry';

type Page = readonly RequestRecord[] | null | undefined;

/**
 * Compares ids in order, so that the same page in a new array isn't appended again. A missing page
 * equals nothing.
 */
const isSamePage = (one: Page, other: Page) =>
  one && other ? one.map(({ id }) => id).join() === other.map(({ id }) => id).join() : false;

const entriesIn = (page: Page) => entriesOf(page ?? [], switchLevelPresets());

/** All pages of the guest's history that have come so far. The store keeps only the last one. */
export function useHistory() {
  const dispatch = useAppDispatch();
  const {
    userHistoriesPayload: page,
    userHistoriesFetching,
    userHistoriesError,
  } = useAppSelector(({ account }) => account);
  const isFetching = Boolean(userHistoriesFetching);
  // The number moves only when a page arrives. If page 2 fails after page 1, askNext asks for 2
  // again.
  const [last, setLast] = useState<{ page: Page; number: number }>({ page, number: 1 });
  const [entries, setEntries] = useState(() => entriesIn(page));
  const [isPulled, setPulled] = useState(false);

  useChanged(page, () => {
    const number = currentState().account.userHistoriesAction ?? 1;
    const isFirst = number === 1 || !page;
    setLast({ page, number: isFirst ? 1 : number });
    if (isFirst) setEntries(entriesIn(page));
    else if (!isSamePage(page, last.page)) setEntries([...entries, ...entriesIn(page)]);
  });
  useChanged(isFetching, (isStillFetching) => isStillFetching || setPulled(false));

  const ask = (number: number) => dispatch(accountActions.requestUserHistories(number));
  return {
    entries,
    isFetching,
    isPulled,
    error: userHistoriesError,
    /** An empty page was the last one. */
    askNext: () => !isFetching && last.page?.length !== 0 && ask(last.number + 1),
    // Entries stay until the first page arrives.
    pull() {
      setPulled(true);
      ask(1);
    },
  };
}
