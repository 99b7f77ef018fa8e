import { call, delay } from 'typed-redux-saga';
import { execute, POST } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';

const AGAIN_AFTER = 60_000;
const MOST_ATTEMPTS = 60;

/** Ends the session at the backend. Without a network it is tried again, as long as the app runs: the token isn't kept. */
export function* revokeToken(token: string) {
  const body = {
    client_id: config.clientId,
    client_secret: config.clientSecret,
    token,
    device_uid: yield* call(getDeviceUIDForCore),
  };
  for (let attempt = 0; attempt < MOST_ATTEMPTS; attempt++) {
    const { status } = yield* call(execute, 'oauth/revoke', POST, body);
    if (status && status < 500) return;
    yield* delay(AGAIN_AFTER);
  }
}
