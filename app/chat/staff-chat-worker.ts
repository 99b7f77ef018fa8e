/*
 * Exports the staff chat's worker, made by defineWorker without any arguments.
 */
import { defineWorker } from '#/core/state/worker';

export const staffChatWorker = defineWorker();
