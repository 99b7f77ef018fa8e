import { config } from '#/core/config';
import { openApp } from '#/core/testing';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { serveInProcess } from '../../sandbox/in-process';
import { openServer } from '../../sandbox/server';

/** For tests: a guest's phone whose link to a room, 101 or another one, is up. End it with `leave`. */
export async function openPhoneInRoom({ code = '4321', id = 345 } = {}) {
  const { backendUrl } = config;
  let server = await openServer();
  const { hotel } = server;
  config.backendUrl = `${server.url}/api/`;
  const app = openApp({}, serveInProcess(hotel));
  await app.started();
  await app.signIn();
  app.dispatch(pairingActions.pairToRoomRequest({ pairingCode: code }));
  await app.until(({ hub }) => hub.windowsState?.['window-2']);

  return {
    ...app,
    hub: hotel.hub,
    room: hotel.hub.room(id),
    closeHotel: () => server.close(),
    /** The same hotel at the same address, as it was left. */
    async reopenHotel() {
      server = await openServer(Number(new URL(server.url).port), hotel);
    },
    async leave() {
      app.close();
      await server.close();
      config.backendUrl = backendUrl;
    },
  };
}
