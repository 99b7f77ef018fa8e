import { useEffect, useEffectEvent, useState } from 'react';
import { useInterval } from '#/core/root-container/timers';

const TURN = 10_000;
const ROUND = 36_000;
const MINUTE = 60_000;

/** The clock's picture changes at each turn; each round begins the turns anew. */
export function useTurns(onTurn: () => void, onRound: () => void) {
  const [round, setRound] = useState(0);
  const turn = useEffectEvent(onTurn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    const timer = setInterval(() => turn(), TURN);
    return () => clearInterval(timer);
  }, [round]);
  useInterval(true, ROUND, () => {
    setRound((rounds) => rounds + 1);
    onRound();
  });
}

/** The time now, right from the first moment and at each new minute. */
export function useMinute() {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const timer = setTimeout(() => setNow(new Date()), MINUTE - (now.getTime() % MINUTE));
    return () => clearTimeout(timer);
  }, [now]);
  return now;
}
