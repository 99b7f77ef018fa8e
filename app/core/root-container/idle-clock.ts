import { useEffect, useState } from 'react';
import type { ViewProps } from 'react-native';
import { StartupComplete } from '#/core/launch/startup-slice';
import { isFixedDevice } from '#/core/meta-info-slice';
import { currentState } from '#/core/state/store';
import { openUnasked } from './open-unasked';
import type { WatchedState } from './watched-state';

const MINUTE = 60_000;
/** A timer set for longer than this would go off at once. */
const LONGEST = 2 ** 31 - 1;

const START_CHECK = 10_000;
const LAST_CHECK = 10;
const OPENING = 300;

/** Milliseconds without a touch after which an in-room tablet turns into a clock: whole minutes in the presets. */
export function idleTime({ brand, property, startup } = currentState()) {
  const preset = startup.startupComplete && (property.presets ?? brand.presets)?.app_dockclock_timeout;
  const minutes = String(preset).match(/^\d+/)?.[0] ?? 1;
  return Math.min(Number(minutes) * MINUTE, LONGEST);
}

type Timer = ReturnType<typeof setTimeout>;

export function createIdleClock() {
  let idle: Timer | undefined;
  let startCheck: Timer | undefined;

  function open() {
    // Its hotel may have released the tablet meanwhile.
    if (!isFixedDevice()) return;
    const { disableDockClock, lockDevice } = currentState().metaInfo;
    if (disableDockClock || lockDevice) {
      // Nobody may touch the tablet when that is over.
      idle = setTimeout(open, Math.max(idleTime(), MINUTE));
      return;
    }
    clearInterval(startCheck);
    idle = setTimeout(() => openUnasked('DockClock'), OPENING);
  }

  /** Every touch of the tablet begins the wait anew. */
  function restart() {
    if (!isFixedDevice()) return;
    clearTimeout(idle);
    idle = setTimeout(open, idleTime());
  }

  /** Begins the wait once the app runs, also when nobody ever touches it; gives up after a while. */
  function awaitStart() {
    let checks = 0;
    clearInterval(startCheck);
    startCheck = setInterval(() => {
      checks += 1;
      const isLast = checks === LAST_CHECK;
      const isRunning = StartupComplete() && isFixedDevice();
      if (isLast || isRunning) clearInterval(startCheck);
      if (isRunning && !isLast) restart();
    }, START_CHECK);
  }

  function stop() {
    clearTimeout(idle);
    clearInterval(startCheck);
  }

  return { restart, awaitStart, stop };
}

/** An in-room tablet that nobody touches shows the clock. The answer goes to the view around everything touchable. */
export function useIdleClock({ isStarted, isInRoom, restartAppFetching }: WatchedState): ViewProps {
  const [clock] = useState(createIdleClock);
  useEffect(() => clock.stop, [clock]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the beginning and the end of a restart count as a start
  useEffect(clock.awaitStart, [clock, restartAppFetching]);

  useEffect(() => {
    if (isStarted && isInRoom) clock.restart();
  }, [clock, isStarted, isInRoom]);

  if (!isInRoom) return {};
  // Declines each touch, so that it also reaches what is under the finger.
  const noteTouch = () => {
    clock.restart();
    return false;
  };
  return { onStartShouldSetResponderCapture: noteTouch, onMoveShouldSetResponderCapture: noteTouch };
}
