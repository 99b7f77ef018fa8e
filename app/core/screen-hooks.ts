import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { metaInfoActions } from './meta-info-slice';
import { useAppDispatch } from './store';

/** The first screen is there: the splash picture can go. */
export function useReportMounted() {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(metaInfoActions.initialScreenMounted(true));
    }, [dispatch]),
  );
}

/** Answers a change, not the value that the screen opened with; nothing and null are the same value. */
export function useChanged<Value>(value: Value, answer: (value: Value) => void) {
  const answered = useRef(value);
  useEffect(() => {
    if ((answered.current ?? null) === (value ?? null)) return;
    answered.current = value;
    answer(value);
  });
}
