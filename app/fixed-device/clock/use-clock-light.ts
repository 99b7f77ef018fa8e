import { useEffect, useEffectEvent, useState } from 'react';
import { metaInfoActions } from '#/core/meta-info-slice';
import { useScreenFocused } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { checkRangeTimeForDockClock } from '#/core/utils/time-windows';
import { setScreenBrightness } from '#/platform/device/brightness';
import { presentDayBrightness } from './day-brightness';

/**
 * How bright the clock's screen is, from 0 to 1: the hotel's choice by day, dark at night, until somebody chooses
 * otherwise. Whichever way leads out of the clock, the next screen can be seen.
 */
export function useClockLight(isNightForGood: boolean) {
  const dispatch = useAppDispatch();
  const byDay = useAppSelector(presentDayBrightness);
  // One may come at any hour: it must not light up the room of somebody who sleeps.
  const hasMessage = useAppSelector(({ metaInfo }) => Object.keys(metaInfo.popupMessagePayload ?? {}).length > 0);
  const isInFront = useScreenFocused() || hasMessage;
  const [chosen, setChosen] = useState<number>();
  const [isNight, setNight] = useState(() => isNightForGood || checkRangeTimeForDockClock());
  const level = chosen ?? (isNight ? 0 : byDay);

  /** Whether it has become night, or day; of no interest once somebody has chosen. */
  const look = useEffectEvent(() => {
    if (chosen !== undefined) return;
    const isNightNow = isNightForGood || checkRangeTimeForDockClock();
    setNight(isNightNow);
    if (currentState().metaInfo.insideNightTime !== isNightNow) dispatch(metaInfoActions.statusNightTime(isNightNow));
  });
  useEffect(() => look(), []);

  const shown = isInFront ? level : byDay;
  useEffect(() => {
    setScreenBrightness(shown);
  }, [shown]);
  useEffect(
    () => () => {
      setScreenBrightness(presentDayBrightness());
    },
    [],
  );

  return { level, isDark: level === 0, choose: setChosen, look };
}
