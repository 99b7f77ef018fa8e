import { defineWorker } from '#/core/worker';

export const folioWorker = defineWorker();
