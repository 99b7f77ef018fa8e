import { defineWorker } from '#/core/worker';

export const staffChatWorker = defineWorker();
