/*
 * Calls defineWorker once, at import, so importers share one worker.
 */
import { defineWorker } from '#/core/state/worker';

export const lobbyFilterWorker = defineWorker();
