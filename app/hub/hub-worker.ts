import { defineWorker } from '#/core/worker';

export const hubWorker = defineWorker();
