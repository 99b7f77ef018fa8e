/** Whole seconds since the epoch, the unit of every kept time stamp. */
export const getTimestamp = () => Math.floor(Date.now() / 1000);

/** True when `limit` seconds have run out since the time stamp; a missing stamp has always run out. */
export function checkTimeStamp(since = 0, limit = 0, strict = false) {
  const elapsed = getTimestamp() - since;
  return strict ? elapsed > limit : elapsed >= limit;
}
