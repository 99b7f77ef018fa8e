/*
 * Dispatches an editor's changes and reports how that one request ended, by waiting for the shared
 * fetching flag to fall while a ref marks the request as its own.
 */
import { useRef } from 'react';
import { accountActions } from '#/account/account-slice';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { dataUpdateProfileRequest } from '#/core/utils/account-routes';

/** Saves what an editor changes. Another update that ends meanwhile is no answer to it. */
export function useSaving(editor: string, { onSaved, onFailed }: { onSaved?: () => void; onFailed?: () => void } = {}) {
  const dispatch = useAppDispatch();
  const { updateProfileFetching, updateProfileError: error, info } = useAppSelector(({ account }) => account);
  const isBusy = Boolean(updateProfileFetching);
  const isMine = useRef(false);

  useChanged(isBusy, (isStillBusy) => {
    // The mark is cleared before the callbacks run, so each save is answered once at most.
    if (isStillBusy || !isMine.current) return;
    isMine.current = false;
    // Without an error or account info, neither callback runs.
    if (error) onFailed?.();
    else if (info) onSaved?.();
  });

  function save(changes: object) {
    isMine.current = true;
    dispatch(accountActions.requestUpdateProfile(dataUpdateProfileRequest(changes, editor)));
  }
  return { isBusy, save };
}
