import { useEffect, useEffectEvent } from 'react';

/** Acts once, `delay` milliseconds after `isOn` was set. */
export function useTimeout(isOn: boolean, delay: number, act: () => void) {
  const onTime = useEffectEvent(act);
  useEffect(() => {
    if (!isOn) return;
    const timer = setTimeout(() => onTime(), delay);
    return () => clearTimeout(timer);
  }, [isOn, delay]);
}

/** Acts every `period` milliseconds while `isOn` is set. */
export function useInterval(isOn: boolean, period: number, act: () => void) {
  const onTick = useEffectEvent(act);
  useEffect(() => {
    if (!isOn) return;
    const timer = setInterval(() => onTick(), period);
    return () => clearInterval(timer);
  }, [isOn, period]);
}
