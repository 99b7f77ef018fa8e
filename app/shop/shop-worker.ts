import { defineWorker } from '#/core/worker';

export const shopWorker = defineWorker();
