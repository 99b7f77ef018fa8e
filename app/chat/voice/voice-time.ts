/** 65 seconds → "1:05" */
export function millisToMinutesAndSeconds(milliseconds: number) {
  // Rounds down: 59,999 ms is 59 seconds, written 0:59.
  const seconds = Math.floor(milliseconds / 1000);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
