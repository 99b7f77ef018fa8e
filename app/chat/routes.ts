import { staffChatScreens } from './staff/routes';

/** Route name → screen. */
export const chatRoutes = { ...staffChatScreens };
