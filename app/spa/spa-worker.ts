import { defineWorker } from '#/core/worker';

export const spaWorker = defineWorker();
