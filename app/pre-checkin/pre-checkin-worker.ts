import { defineWorker } from '#/core/worker';

export const preCheckinWorker = defineWorker();
