import { defineWorker } from '#/core/worker';

export const mobileKeyWorker = defineWorker();
