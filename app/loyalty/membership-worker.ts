import { defineWorker } from '#/core/worker';

export const membershipWorker = defineWorker();
