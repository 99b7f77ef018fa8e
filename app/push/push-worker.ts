import { defineWorker } from '#/core/worker';

export const pushWorker = defineWorker();
