import { defineWorker } from '#/core/worker';

export const setUpWorker = defineWorker();
