import { defineWorker } from '#/core/worker';

export const deviceManagementWorker = defineWorker();
