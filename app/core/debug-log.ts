import { getUniqueId } from '#/platform/device/device';

export const WARN = 'WARN';
export const DEBUG = 'DEBUG';
export const ERROR = 'ERROR';

export interface LogLine {
  /** Milliseconds since the epoch. */
  time_stamp: number;
  device_uid: string;
  log_level: string;
  message: string;
}

/** Fields that open a door, a room or an account: they never leave the device in a log. */
const SECRET = /token|password|secret|signature|credential|cognito|code$/i;

let doHubDebug = false;
let deviceUid = '';
let lines: LogLine[] = [];

/** The paired room's presets decide whether its hub events are recorded. */
export function setHubDebug(on: boolean) {
  doHubDebug = on;
  if (on)
    getUniqueId().then(
      (id) => (deviceUid = id),
      () => {},
    );
}

/** Leaves out a reference back to an object that contains it, and the value of every secret. */
function toText(detail: unknown) {
  const path: unknown[] = [];
  return JSON.stringify(detail, function replace(key, value) {
    if (SECRET.test(key) && typeof value !== 'object') return '…';
    if (!value || typeof value !== 'object') return value;
    while (path.length && path.at(-1) !== this) path.pop();
    if (path.includes(value)) return undefined;
    path.push(value);
    return value;
  });
}

export function addLogLine(level: string, message: string, ...details: unknown[]) {
  if (!doHubDebug) return;
  const firstEmpty = details.findIndex((detail) => !detail);
  const given = (firstEmpty < 0 ? details : details.slice(0, firstEmpty)).map(toText);
  lines.push({
    time_stamp: Date.now(),
    device_uid: deviceUid,
    log_level: level,
    message: given.length ? `${message} args : ${JSON.stringify(given)}` : message,
  });
}

export const getLogs = () => lines;

export function resetLog() {
  lines = [];
  return 0;
}
