import { useEffect, useRef } from 'react';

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
