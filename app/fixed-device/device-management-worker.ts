/*
 * Defines a worker that is given no handlers here.
 */
import { defineWorker } from '#/core/state/worker';

export const deviceManagementWorker = defineWorker();
