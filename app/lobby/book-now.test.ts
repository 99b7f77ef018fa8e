/*
 * Checks where the booking button leads: to a web page, or to a request for a session with the
 * booking engine. The real handler runs against a fake store and a fake navigator, which both note
 * what they were given. A table covers the choice by sign-in type, and a last test the parameters
 * added to the address.
 */
import dayjs from 'dayjs';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import { NavigatorReference } from '#/navigation/navigation-service';
import { handleBookNow } from './book-now';

type Changes = Parameters<typeof stateWith>[0];

/** Presses the button and tells which page opened, or what the backend is asked for a session. */
function book(address: string | undefined, changes: Changes) {
  // Both fakes write to this list, so a string in it means an opened page and an object means a
  // session request.
  const opened: unknown[] = [];
  const release = NavigatorReference({
    isReady: () => true,
    dispatch: ({ payload }: { payload: { params: { url: string } } }) => opened.push(payload.params.url),
  } as never);
  const state = stateWith(changes);
  setMockStore({
    getState: () => state,
    dispatch: ({ requestTokenSynxisAction: asked }: { requestTokenSynxisAction: object }) => opened.push(asked),
  } as never);
  // The handler does its work synchronously, so the fakes can be removed right after it.
  handleBookNow(address);
  release();
  setMockStore(undefined);
  return opened[0];
}

const guest = (provider_data: Record<string, unknown>) => ({
  account: { info: { id: 1, language: 'fr', provider_data } },
});
const signIn = (kind: string) => ({ brand: { presets: { app_authentication_type: kind } } });
const engine = 'https://be.synxis.com/?chain=77';

// The second row shows that the engine's name in the query is not enough. In the last, 'Chain'
// wins over 'chain', giving '9', and a guest without an id gives an empty memberId.
it.each<[string, string | undefined, Changes, unknown]>([
  ['no address', undefined, {}, ''],
  [
    'a page that only names the engine',
    'https://a.example/?to=synxis.com',
    signIn('Cendyn'),
    'https://a.example/?to=synxis.com',
  ],
  ['Cendyn', engine, { ...signIn('Cendyn'), ...guest({ member_id: 5 }) }, { chainId: '77', memberId: '5' }],
  ['SynXis', 'https://a.example/?Chain=9&chain=8', signIn('SynXis'), { chainId: '9', memberId: '' }],
])('%s', (_, address, changes, opened) => {
  const page = book(address, changes);
  // Addresses must match exactly, while a session request may carry more fields than the row
  // names.
  if (typeof opened === 'string') expect(page).toBe(opened);
  else expect(page).toMatchObject(opened as object);
});

it('tells the booking page the dates and the guest', () => {
  // The address holds idate and odate as placeholders, expected to become today and two days
  // later. The hotel code is what makes the handler add the guest's details.
  const page = String(
    book('https://a.example/?from=idate&to=odate', {
      ...guest({}),
      property: { presets: { sitecore_hotel_code: 'X' } },
    }),
  );
  const query = Object.fromEntries(new URL(page).searchParams);
  const day = (days: number) => dayjs().add(days, 'day').format('DD/MM/YYYY');
  expect(query).toMatchObject({ from: day(0), to: day(2), checkin: day(0), language: 'fr', __profileid__: '' });
});
