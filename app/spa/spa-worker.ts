/*
 * Creates the spa's worker with the shared `defineWorker`, passing it nothing.
 */
import { defineWorker } from '#/core/state/worker';

export const spaWorker = defineWorker();
