/*
 * Defines the pairing worker without handing it any watchers.
 */
import { defineWorker } from '#/core/worker';

export const pairingWorker = defineWorker();
