/*
 * Creates the pre-checkin worker, passing nothing to defineWorker.
 */
import { defineWorker } from '#/core/state/worker';

export const preCheckinWorker = defineWorker();
