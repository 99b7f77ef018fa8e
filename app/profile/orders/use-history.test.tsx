/*
 * Runs the hook against a real store and a test backend through a first page, a second one, a
 * failed pull and a successful one.
 */
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { accountActions } from '#/account/account-slice';
import { openApp } from '#/core/testing';
import { useHistory } from './use-history';

it('adds page after page, keeps them when one can’t be had, and begins anew when pulled', async () => {
  // Store updates arrive outside act, and React would warn about them otherwise.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  const app = openApp();
  await app.started();
  await app.signIn();
  const { result, unmount } = renderHook(useHistory, {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  const ids = () => result.current.entries.map(({ item }) => item?.id);
  const settled = (count: number) =>
    vi.waitFor(() => expect([ids().length, result.current.isFetching]).toEqual([count, false]));

  act(() => app.dispatch(accountActions.requestUserHistories(1)));
  await settled(10);
  act(() => void result.current.askNext());
  await settled(14);
  // Distinct ids show that no page was added twice.
  expect(new Set(ids()).size).toBe(14);

  app.backend.isOpen = false;
  act(() => result.current.pull());
  await vi.waitFor(() => expect(result.current.error).toBeTruthy());
  // The failed pull leaves all 14 in place.
  await settled(14);

  app.backend.isOpen = true;
  act(() => result.current.pull());
  // Back to 10: the first page replaces the list.
  await settled(10);
  unmount();
  app.close();
});
