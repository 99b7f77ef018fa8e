export interface Clock {
  hour: number;
  minute: number;
}

/** "09:30"; a part that the text lacks is NaN, which no comparison holds for. */
export function clockOf(text = ''): Clock {
  const [hour, minute] = text.split(':');
  return { hour: Number.parseInt(hour ?? '', 10), minute: Number.parseInt(minute ?? '', 10) };
}

const minutesOf = ({ hour, minute }: Clock) => hour * 60 + (minute || 0);

export interface OpenHours {
  /** From the opening hour on, each once; after 23 comes 0. */
  hours: number[];
  /** The same for every hour. */
  minutes: number[];
  end: Clock;
  /** The hour from which on nothing more can be had today: 24 where it goes on until midnight or longer. */
  closingHour: number;
  step: number;
}

/** The hours and minutes to choose from between two times, also across midnight. */
export function openHours(start = '', end = '', everyMinutes: unknown = 1): OpenHours {
  const from = clockOf(start || '00:00');
  const to = clockOf(end || '24:00');
  const step = Number(everyMinutes) > 0 ? Number(everyMinutes) : 1;
  const isOverMidnight = minutesOf(to) < minutesOf(from);
  const length = Math.min(to.hour - from.hour + (isOverMidnight ? 24 : 0) + 1, 24);
  const minutes = [];
  for (let minute = from.minute || 0; minute < 60; minute += step) minutes.push(minute);
  return {
    hours: Array.from({ length }, (_, index) => (from.hour + index) % 24),
    minutes,
    end: to,
    closingHour: isOverMidnight || to.hour === 0 ? 24 : to.hour,
    step,
  };
}

export const twoDigits = (value: number) => String(value).padStart(2, '0');
