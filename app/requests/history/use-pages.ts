import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { currentState, useAppDispatch } from '#/core/state/store';
import { isMyRequestInFront } from '#/navigation/navigation-service';

const PER_PAGE = 10;
/** Whoever reaches the end may want to rest there: the chat's button stands at it. */
const PAUSE = 2000;
const CLOSE = 20;

const isAtEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  contentOffset.y > 0 && layoutMeasurement.height + contentOffset.y >= contentSize.height - CLOSE;

/** Older requests come a page at a time, each in the place of the one before. */
export function usePages() {
  const dispatch = useAppDispatch();
  const list = useRef<ScrollView>(null);
  const place = useRef<NativeScrollEvent>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function look() {
    timer.current = undefined;
    const { myHistoryPayload, myHistoryFetching } = currentState().account;
    const { orderHistoriesPayload = [], currentPage = 1 } = myHistoryPayload ?? {};
    if (myHistoryFetching || !place.current || !isAtEnd(place.current) || !isMyRequestInFront()) return;
    if (orderHistoriesPayload.length !== PER_PAGE) return;
    list.current?.scrollTo({ y: 0, animated: false });
    dispatch(accountActions.requestMyHistory({ page: currentPage + 1 }));
  }

  return {
    list,
    /** For a guest who opens something near the end, and comes back to the same page. */
    stay() {
      clearTimeout(timer.current);
      timer.current = undefined;
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      place.current = nativeEvent;
      timer.current ??= setTimeout(look, PAUSE);
    },
    turnBack() {
      const page = currentState().account.myHistoryPayload?.currentPage ?? 1;
      if (page > 1) dispatch(accountActions.requestMyHistory({ page: page - 1 }));
    },
  };
}
