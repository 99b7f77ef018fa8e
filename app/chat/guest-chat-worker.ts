import { defineWorker } from '#/core/worker';

export const guestChatWorker = defineWorker();
