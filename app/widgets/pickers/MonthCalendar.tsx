/*
 * Draws one month and lets a day be chosen by touch or keyboard. A single date in state decides
 * which month is shown, which cell is in the tab order and where the next key starts from. Arrows
 * and swipes move it to the first of a neighbouring month, and keys move it by days within the
 * open range. Choosing a day leaves it as it is and only calls the callback.
 */
import type { Dayjs } from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { PanResponder, Pressable, View } from 'react-native';
import { translate, useLanguage } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './MonthCalendar.styles';
import { monthsAround, openDay, weeksOf } from './stay-calendar';

interface Props {
  /** The days that can be chosen, both included. */
  first: Dayjs;
  last: Dayjs;
  /** Chosen already: these can't be chosen again. */
  marked: readonly Dayjs[];
  /** A day of the month that it opens at. */
  start: Dayjs;
  /**
   * Called only with a day from first to last that is not marked.
   */
  onChoose: (day: Dayjs) => void;
}

/** A finger that has gone so far turns the month. */
const SWIPE = 40;

/**
 * Asked at each use: +1 when reading left to right, -1 otherwise. ArrowRight therefore means the
 * next day in the first case and the previous day in the second.
 */
const forward = () => (isRTL() ? -1 : 1);

/** How many days a key of the keyboard leads on. */
const stepOf = (key: string) =>
  ({ ArrowLeft: -forward(), ArrowRight: forward(), ArrowUp: -7, ArrowDown: 7 })[key as 'ArrowUp'];

/**
 * One formatter for each kind of name is built per render and shared by all the cells.
 */
function useNames() {
  const language = useLanguage();
  const names = (options: Intl.DateTimeFormatOptions) => {
    // Can be taken off its object because Intl defines format as a getter that returns a bound
    // function.
    const { format } = new Intl.DateTimeFormat(language, options);
    return (day: Dayjs) => format(day.toDate());
  };
  return {
    month: names({ month: 'long', year: 'numeric' }),
    weekday: names({ weekday: 'short' }),
    day: names({ weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' }),
  };
}

/** A month with a button for each of its days. */
export function MonthCalendar({ first, last, marked, start, onChoose }: Props) {
  const names = useNames();
  // start is read at the first render only; a later change of the prop doesn't move the calendar.
  const [day, setDay] = useState(start);
  // Tells a move by key from a turn of the month, so that an arrow button or a swipe doesn't pull
  // focus into the grid.
  const isMoving = useRef(false);
  const cell = useRef<View>(null);
  const around = monthsAround(day);

  // The keyboard has gone on to another day.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the cell is that day's
  useEffect(() => {
    // Runs after the render, when the ref already points to the new day's cell. At the first
    // render the flag is down, so opening the calendar takes no focus.
    if (isMoving.current) cell.current?.focus();
    isMoving.current = false;
  }, [day]);

  function turn(months: number) {
    // Swipes come here without passing the disabled arrows, so the limit has to be tested here
    // too. Going to the month's start first makes 31 January lead to 1 February.
    if (months < 0 ? around.before : around.after) setDay(day.startOf('month').add(months, 'month'));
  }

  // Made anew at each render, so its handlers see the current day. A mostly sideways move of more
  // than 10 claims the touch, but only more than 40 at release turns the month: -60 goes to the
  // next one when reading left to right, 25 does nothing.
  const swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > SWIPE / 4 && Math.abs(dx) > Math.abs(dy),
    onPanResponderRelease: (_, { dx }) => Math.abs(dx) > SWIPE && turn(dx < 0 ? forward() : -forward()),
  });

  const keyboard = {
    onKeyDown(event: { key: string; preventDefault(): void }) {
      const step = stepOf(event.key);
      // Other keys, such as Tab, keep their usual effect; for arrows, preventDefault stops the
      // page from scrolling.
      if (!step) return;
      event.preventDefault();
      // The step may cross into another month, which is then shown. Marked days are not passed to
      // openDay, so a key can stop on one.
      const next = openDay(day.add(step, 'day'), first, last);
      // At the edge of the range nothing moves, and the flag must stay down or a later turn of the
      // month would take focus.
      if (next.isSame(day, 'day')) return;
      isMoving.current = true;
      setDay(next);
    },
  };

  // months is a direction in time, the icon one on the screen: reading right to left, the previous
  // month gets the arrow that points right.
  const arrow = (months: -1 | 1) => {
    const isOpen = months < 0 ? around.before : around.after;
    return (
      <Pressable
        role="button"
        aria-label={translate(months < 0 ? 'PREVIOUS' : 'NEXT')}
        disabled={!isOpen}
        style={[styles.arrow, !isOpen && styles.faded]}
        onPress={() => turn(months)}
      >
        <Icon name={months === forward() ? 'angle-right' : 'angle-left'} size={26} color={color.darkGrayColor} />
      </Pressable>
    );
  };

  // The weekday names are taken from the second week, which is always full, while the first may
  // have gaps for a neighbouring month's days.
  const weeks = weeksOf(day);
  return (
    <View style={styles.calendar} {...swipe.panHandlers}>
      <View style={styles.header}>
        {arrow(-1)}
        <AppText noTranslate aria-live="polite" style={styles.month}>
          {names.month(day)}
        </AppText>
        {arrow(1)}
      </View>
      <View aria-hidden style={styles.names}>
        {weeks[1]?.map((weekday) => (
          <AppText noTranslate key={weekday?.day()} numberLines={1} style={styles.name}>
            {weekday && names.weekday(weekday)}
          </AppText>
        ))}
      </View>
      <View style={{ flex: 1 }} {...keyboard}>
        {weeks.map((week, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: weeks have no other name
          <View key={row} style={styles.week}>
            {week.map((date, column) => {
              // biome-ignore lint/suspicious/noArrayIndexKey: the same for a neighbour's days
              if (!date) return <View key={column} style={styles.cell} />;
              const isMarked = marked.some((other) => other.isSame(date, 'day'));
              // Compared by day, so the hour doesn't matter and first and last are themselves
              // open.
              const isClosed = date.isBefore(first, 'day') || date.isAfter(last, 'day');
              const isHere = date.isSame(day, 'day');
              // A day that can't be chosen is only aria-disabled and ignores the press, so it can
              // still hold the keyboard's focus. Just the current day has tabIndex 0, which makes
              // the grid a single tab stop.
              return (
                <Pressable
                  // biome-ignore lint/suspicious/noArrayIndexKey: a weekday
                  key={column}
                  ref={isHere ? cell : undefined}
                  role="button"
                  aria-label={names.day(date)}
                  aria-selected={isMarked}
                  aria-disabled={isMarked || isClosed}
                  tabIndex={isHere ? 0 : -1}
                  style={styles.cell}
                  onPress={() => !isMarked && !isClosed && onChoose(date)}
                >
                  <View style={[styles.day, isMarked && styles.marked]}>
                    <AppText
                      noTranslate
                      style={[styles.date, isClosed && styles.closed, isMarked && styles.markedDate]}
                    >
                      {String(date.date())}
                    </AppText>
                  </View>
                </Pressable>
              );
            })}
          </View>
        ))}
      </View>
    </View>
  );
}
