import { defineWorker } from '#/core/worker';

export const companyWorker = defineWorker();
