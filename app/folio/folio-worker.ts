/*
 * Defines a worker that is given no sagas to run.
 */
import { defineWorker } from '#/core/state/worker';

export const folioWorker = defineWorker();
