import { accountActions } from '#/account/account-slice';
import { config } from '#/core/config';
import { guest, openApp } from '#/core/testing';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { serveInProcess } from '../../sandbox/in-process';
import { openServer } from '../../sandbox/server';

/** For tests: a guest's phone whose link to room 101 is up. End it with `leave`. */
export async function openPhoneInRoom() {
  const { backendUrl } = config;
  let server = await openServer();
  const { hotel } = server;
  config.backendUrl = `${server.url}/api/`;
  const app = openApp({}, serveInProcess(hotel));
  await app.started();
  app.dispatch(accountActions.requestLogin(guest));
  await app.until(({ account, pairingRoom }) => account.info && !pairingRoom.pairingFetching);
  app.dispatch(pairingActions.pairToRoomRequest({ pairingCode: '4321' }));
  await app.until(({ hub }) => hub.windowsState?.['window-2']);

  return {
    ...app,
    hub: hotel.hub,
    room: hotel.hub.room(345),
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
