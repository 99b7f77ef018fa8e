import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { accountActions } from '#/account/account-slice';
import type { RootState } from '#/core/state/root';
import { tell } from '#/core/tell';
import { translate } from '#/i18n/translate';
import { missingToken, withToken } from './page-address';

const tellFailure = () => tell(translate('ERROR'), `${translate('SOMETHING_WRONG')}\n Can not login into the web`);

/**
 * The address once it is known who opens it. Where the page needs a token, one is asked for, once: a later one would
 * load the page anew, and what the guest has filled in would be lost.
 */
export function useSignedInPage(address: string, partners?: string, onFailure = tellFailure) {
  const store = useStore<RootState>();
  const [page, setPage] = useState<string>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page is opened once
  useEffect(() => {
    const open = () => setPage(withToken(address, partners, store.getState()));
    const request = missingToken(address, partners, store.getState());
    if (!request) return open();

    const look = () => {
      const { webTokenFetching, webTokenError } = store.getState().account;
      if (webTokenFetching) return;
      stop();
      if (webTokenError) onFailure();
      open();
    };
    if (!store.getState().account.webTokenFetching) store.dispatch(accountActions.requestWebToken(request));
    const stop = store.subscribe(look);
    look();
    return () => {
      stop();
      store.dispatch(accountActions.resetWebTokenFetching());
    };
  }, []);

  return page;
}
