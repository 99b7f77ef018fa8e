import { openServer } from './server';

const port = Number(process.env.PORT ?? 4000);

openServer(port).then(
  ({ url }) => console.log(`The hotel is open: ${url}`),
  (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE';
    console.error(isTaken ? `Port ${port} is in use. Choose another: PORT=4001 npm start` : error);
    process.exitCode = 1;
  },
);
