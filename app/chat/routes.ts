import { guestChatScreens } from './guest/routes';
import { staffChatScreens } from './staff/routes';

/** Route name → screen. */
export const chatRoutes = { ...guestChatScreens, ...staffChatScreens };
