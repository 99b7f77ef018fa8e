/*
 * Starts the server on PORT, or on 4000 without it, then prints mails and room commands as they
 * come.
 */
import { rooms } from './data/properties';
import { openServer } from './server';

const port = Number(process.env.PORT ?? 4000);

openServer(port).then(
  ({ url, hotel }) => {
    console.log(`The hotel is open: ${url}`);
    hotel.post.events.on('letter', ({ to }) => console.log(`Mail to ${to}: ${url}/mail`));
    hotel.hub.events.on('command', (roomId, text) => {
      console.log(`Room ${rooms.find(({ id }) => id === roomId)?.number}: ${text}`);
    });
  },
  (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE';
    console.error(isTaken ? `Port ${port} is in use. Choose another: PORT=4001 npm start` : error);
    // Setting the code, rather than exiting, lets pending output finish.
    process.exitCode = 1;
  },
);
