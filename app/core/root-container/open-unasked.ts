import { navigate } from '#/navigation/navigation-service';
import { hasScreen } from '#/navigation/routes';

/** Nobody asked for these screens: the notice that one is being prepared would keep people from what they do. */
export function openUnasked(name: string) {
  if (hasScreen(name)) navigate(name);
}
