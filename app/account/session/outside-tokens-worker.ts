/*
 * Fetches tokens for pages outside the app. For a booking page it picks the endpoint by how the
 * hotel or its brand signs in, then opens the page with the session in a posted form; if that
 * fails, the same page opens without it. For a partner's pages it just stores the token and opens
 * nothing.
 */
import { put } from 'typed-redux-saga';
import type { WebToken } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { callBackend } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { authenticationType } from '#/core/presets';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';

/** The session as a booking page takes it: in front of what its address asks for. None is sent in the clear. */
export function bookingForm(address: string, session: string, chainId: string) {
  // The caller takes undefined as a sign to open the page plainly.
  if (!address.startsWith('https:')) return undefined;
  const [, query] = address.split('?');
  // Undefined means that the address has no question mark at all. The chain is named just in this
  // case; otherwise the address's own query stands.
  if (query === undefined) return `session=${session}&chain=${chainId}`;
  // '?&hotel=12' brings its own '&', so both it and '?hotel=12' end as 'session=s&hotel=12'.
  return `session=${session}${query.startsWith('&') ? '' : '&'}${query}`;
}

interface BookingSession {
  access_token: string;
}

/** Opens a hotel's booking page, with a session of the booking engine when one can be had. */
export function* requestTokenSynxis({ requestTokenSynxisAction }: Action<typeof accountActions.requestTokenSynxis>) {
  const { presets, chainId = '', memberId = '', propertyId = 0 } = requestTokenSynxisAction;
  const url = requestTokenSynxisAction.bookNowUrl ?? `https://${config.synxisBookingHost}`;
  // Shared by both ways of opening, so the fallback shows the same address and title.
  const page = { url, presets, title: translate('BOOK_NOW').toUpperCase() };
  try {
    // A hotel need not repeat how its brand signs in.
    const kind = presets?.app_authentication_type || authenticationType();
    // Any kind other than 'SynXis' takes the second path, which asks for the member and the hotel
    // instead of the brand.
    const [path, query] =
      kind === 'SynXis'
        ? ['v5/users/synxis_token', { chain_id: chainId, brand_id: config.brandId }]
        : ['v5/bookings/syn_xis_token', { chain_id: chainId, member_id: memberId, property_id: propertyId }];
    const { access_token: session } = yield* callBackend(path, GET, query, record<BookingSession>('access_token'));
    const body = bookingForm(url, session, chainId);
    // Thrown to reach the catch below, which opens the page plainly. The text is not shown, as the
    // catch doesn't take the error.
    if (!body) throw new Error('the page must do without the session');
    navigate('OpenWebView', {
      ...page,
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body,
      method: 'POST',
    });
    yield* put(accountActions.tokenSynxisSuccess(session));
  } catch {
    // Without method, headers or body, so no session goes along.
    navigate('OpenWebView', page);
    yield* put(accountActions.tokenSynxisFailure());
  }
}

/**
 * `current_time` is left out of the reply's type because it is added here on arrival.
 */
interface WebTokenReply {
  status?: boolean;
  user_token?: Omit<WebToken, 'current_time'>;
}

/** A short-lived token that signs the user in to a partner's pages. */
export function* requestWebToken({ webTokenAction }: Action<typeof accountActions.requestWebToken>) {
  const { info } = currentState().account;
  const service_name = webTokenAction?.serviceName;
  try {
    // Without a user nothing is asked; the failure action still answers.
    if (!info) throw new Error('error');
    const profile_id = info.user_loyalty?.extra_data?.profile_id ?? 0;
    // The profile id goes along only with a named service, as 0 if the user has none.
    const query = service_name ? { profile_id, service_name } : {};
    const answer = yield* callBackend('v5/users/web_token', GET, query, record<WebTokenReply>());
    if (!answer.status) throw new Error('error');
    // Stamped with the device's clock, so that the token's age can be worked out later.
    yield* put(accountActions.webTokenSuccess({ ...answer.user_token, current_time: Date.now() }));
  } catch (error) {
    yield* put(accountActions.webTokenFailure(messageOf(error)));
  }
}
