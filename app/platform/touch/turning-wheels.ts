import { useEffect, useEffectEvent } from 'react';

const wheels = new Set<() => void>();

/** Whoever presses a button while wheels still turn means what they show. */
export function stopWheels() {
  for (const stop of wheels) stop();
}

/** Says how a wheel that is in sight reports the label it shows. */
export function useStop(stop: () => void) {
  const latest = useEffectEvent(stop);
  useEffect(() => {
    const own = () => latest();
    wheels.add(own);
    return () => {
      wheels.delete(own);
    };
  }, []);
}
