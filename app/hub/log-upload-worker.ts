import { call, delay, race, take } from 'typed-redux-saga';
import { askBackend } from '#/core/backend/ask-backend';
import { tokenForRequest } from '#/core/backend/backend';
import { POST } from '#/core/backend/rest-client';
import { getLogs, resetLog, setHubDebug } from '#/core/debug-log';
import type { Action } from '#/core/state/slice';
import { pairingActions } from '#/hub/pairing/pairing-slice';

const UPLOAD_EVERY = 10_000;
/** Lines that wait while the backend takes none. */
const MOST_LINES = 2000;

function* uploadLines() {
  while (true) {
    yield* delay(UPLOAD_EVERY);
    const lines = [...getLogs()];
    if (!lines.length) continue;
    const access_token = yield* call(tokenForRequest);
    const path = `v4/forward_logs?access_token=${encodeURIComponent(String(access_token))}`;
    const { ok } = yield* call(askBackend, path, POST, JSON.stringify(lines));
    // More may have been written meanwhile.
    const done = ok ? lines.length : Math.max(0, getLogs().length - MOST_LINES);
    getLogs().splice(0, done);
  }
}

/** While a guest is in a room that asks for it, the backend gets to read what the hub link records. */
export function* uploadHubLog({ pairingPayload }: Action<typeof pairingActions.pairToRoomSuccess>) {
  if (!pairingPayload.info?.room?.presets?.hub_debug) return;
  yield* race([call(uploadLines), take(pairingActions.logoutSuccess.type)]);
  setHubDebug(false);
  resetLog();
}
