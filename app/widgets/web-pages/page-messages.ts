import { accountActions } from '#/account/account-slice';
import { config } from '#/core/config';
import { getStore } from '#/core/state/store';
import { isTrustedAt, isWebStore } from '#/core/utils/web-addresses';
import { navigate, openMyRequest } from '#/navigation/navigation-service';
import type { Navigation } from '#/navigation/screen-props';

/** Where a message comes from, and the way back from there. */
interface Page {
  sender: string;
  navigation: Navigation;
  back: () => void;
}

const LEAVING = 500;

function openRequests({ navigation }: Page) {
  getStore()?.dispatch(accountActions.requestMyHistory());
  setTimeout(() => openMyRequest(navigation), LEAVING);
}

const answers = {
  navigation_back: ({ back }: Page) => back(),
  navigation_back_my_request: (page: Page) => {
    openRequests(page);
    page.back();
  },
  navigation_my_request: openRequests,
  navigation_pair_room: () => navigate('PairToRoomModal'),
  navigation_login_options: () => navigate('LoginOptions'),
  navigation_logout: () => getStore()?.dispatch(accountActions.requestLogoutBackground()),
};

export type PageMessage = keyof typeof answers;

/** The backend's pages and the web store ask for anything; a payment page only leads back. */
const mayAsk = (sender: string, message: string) =>
  isWebStore(sender) || (message === 'navigation_back' && isTrustedAt(config.pageHosts.reddot, sender));

/** Does what a page asks the app for, where the page may. */
export function obeyPage(message: string, page: Page) {
  if (Object.hasOwn(answers, message) && mayAsk(page.sender, message)) answers[message as PageMessage](page);
}
