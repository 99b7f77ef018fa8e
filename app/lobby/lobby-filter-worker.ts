import { defineWorker } from '#/core/worker';

export const lobbyFilterWorker = defineWorker();
