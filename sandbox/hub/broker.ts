/*
 * Connects phones to rooms over MQTT on WebSocket. A connecting client shows its pass to the hub,
 * and the pairing it gets back is kept in `pairings`, which the later checks on publishing and
 * subscribing read. A published command goes to the hub's listeners and then to the room; what the
 * room says comes back through the hub's `text` event and is published on the same topic.
 */
import type { Server } from 'node:http';
import { Aedes, type Client } from 'aedes';
import { createWebSocketStream, WebSocketServer } from 'ws';
import type { Hub, Pairing } from './hub';

const topicOf = (roomId: number) => `b/6/p/12/r/${roomId}/`;

/** The command text in a message; nothing when it isn't one. */
function commandIn(payload: string | Buffer) {
  try {
    // A payload of `null` parses but can't be destructured; that throws too and ends in the catch.
    const { d } = JSON.parse(String(payload));
    return typeof d === 'string' ? d : undefined;
  } catch {
    return undefined;
  }
}

/** The MQTT broker at `/mqtt`: a phone reaches the topic of the room that its pass names, and nothing else. */
export async function openBroker(http: Server, hub: Hub) {
  const pairings = new WeakMap<Client, Pairing>();
  const topicFor = (client: Client | null) => {
    const pairing = client && pairings.get(client);
    return pairing ? topicOf(pairing.roomId) : undefined;
  };

  const broker = await Aedes.createBroker({
    authenticate(client, identity, token, done) {
      const pairing = hub.check(identity, token?.toString());
      if (pairing) {
        pairings.set(client, pairing);
        // `unpair` closes the phones in this set, so a connected client has to be in it.
        pairing.phones.add(client);
      }
      done(null, Boolean(pairing));
    },
    authorizePublish: (client, { topic }, done) =>
      done(topic === topicFor(client) ? null : new Error('Not the topic of this room')),
    authorizeSubscribe: (client, subscription, done) =>
      done(null, subscription.topic === `${topicFor(client)}#` ? subscription : null),
  });

  broker.on('clientDisconnect', (client) => pairings.get(client)?.phones.delete(client));

  broker.on('publish', ({ payload }, client) => {
    const roomId = client && pairings.get(client)?.roomId;
    const command = commandIn(payload);
    // What the broker publishes itself has no client. Without this check a room's answer would
    // come back to it as a command.
    if (!roomId || command === undefined) return;
    // Sent before the room receives it, so listeners also hear of a command that the room then
    // loses.
    hub.events.emit('command', roomId, command);
    hub.room(roomId).receive(command);
  });

  function announce(roomId: number, text: string) {
    const payload = JSON.stringify({ id: `room-${roomId}`, d: text });
    broker.publish({ cmd: 'publish', topic: topicOf(roomId), payload, qos: 0, dup: false, retain: false }, () => {});
  }
  hub.events.on('text', announce);

  const sockets = new WebSocketServer({ server: http, path: '/mqtt', handleProtocols: () => 'mqtt' });
  sockets.on('connection', (socket, request) => broker.handle(createWebSocketStream(socket), request));

  return {
    close() {
      // Needs the same function that was given to `on`.
      hub.events.off('text', announce);
      for (const socket of sockets.clients) socket.terminate();
      broker.close();
    },
  };
}
