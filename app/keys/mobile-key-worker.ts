/*
 * Creates a worker without passing it anything to handle.
 */
import { defineWorker } from '#/core/state/worker';

export const mobileKeyWorker = defineWorker();
