import { defineWorker } from '#/core/worker';

export const guestRequestWorker = defineWorker();
