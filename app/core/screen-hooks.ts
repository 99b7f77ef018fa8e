import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { useAppDispatch } from '#/core/state/store';
import { metaInfoActions } from './meta-info-slice';
import { lastOfBurst } from './utils/press-gates';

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

/** Something made once for the screen's whole life, which still finds the newest options whenever it asks for them. */
export function useMadeOnce<Options, Made>(options: Options, make: (latest: () => Options) => Made) {
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });
  const [made] = useState(() => make(() => latest.current));
  return made;
}

/**
 * Answers a burst of presses once, a pause after the last one, also when the screen has closed meanwhile. What was
 * pressed is `pressed` until then: it stays lit, or the press would look lost.
 */
export function useLastPress<Pressed>(pause: number, answer: (pressed: Pressed) => void) {
  const [pressed, setPressed] = useState<Pressed>();
  const latest = useRef(answer);
  latest.current = answer;
  const [answerLater] = useState(() =>
    lastOfBurst(pause, (last: Pressed) => {
      setPressed(undefined);
      latest.current(last);
    }),
  );
  function press(next: Pressed) {
    setPressed(() => next);
    answerLater(next);
  }
  return { pressed, press };
}

/** True while the phone's own keyboard covers the lower part of the screen. */
export function useKeyboardShown() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isShown;
}

/** True also where no navigator is around. */
export function useScreenFocused() {
  const navigation = useContext(NavigationContext);
  const subscribe = (listener: () => void) => {
    const stops = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, listener));
    return () => {
      for (const stop of stops) stop?.();
    };
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

const TAPS = 10;
const PAUSE = 1000;

/** For installers: ten quick taps on a place where guests find nothing. */
export function useTenTaps(open: () => void) {
  const taps = useRef(0);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  return () => {
    clearTimeout(pause.current);
    taps.current = (taps.current + 1) % TAPS;
    if (taps.current === 0) open();
    pause.current = setTimeout(() => {
      taps.current = 0;
    }, PAUSE);
  };
}
