/*
 * Loads the company's data and its hotels, and turns the replies into actions for the company
 * slice. Hotels take two runs of one saga: the run for all hotels stores its lists and then
 * requests the chat run, which stores its own list and the time. Errors in either saga end in the
 * matching failure action.
 */
import { call, put } from 'typed-redux-saga';
import { getAppToken, huaweiPushFields } from '#/core/backend/app-token';
import { callBackend, callRestApi } from '#/core/backend/backend';
import { list, record } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { separateNodes } from '#/core/service-tree';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { forSameUser } from '#/core/state/while-same';
import { defineWorker, onLatest } from '#/core/state/worker';
import { getTimestamp } from '#/core/timestamps';
import { existLanguage } from '#/i18n/exist-language';
import { type CountryReply, companyActions } from './company-slice';
import { byName, withHotels } from './destinations/company-lists';
import type { CompanyInfo, LevelReply } from './property-records';
import { propertyActions } from './property-slice';

type CompanyReply = LevelReply<CompanyInfo> & { partner?: unknown };

function* loadCompany() {
  try {
    // The language chosen for the hotel comes first; if it is empty or not set, the app's language
    // is used.
    const query = {
      access_token: yield* call(getAppToken),
      language: currentState().language.currentPropertyLanguage || existLanguage(),
      ...(yield* call(huaweiPushFields)),
    };
    const path = `v5/companies/${config.companyId}/all_data`;
    const reply = yield* callRestApi(path, GET, query, record<CompanyReply>('info'));
    const guest_services = separateNodes(reply.guest_services);
    yield* put(companyActions.companyGetAllDataSuccess({ ...reply, guest_services }));
  } catch (error) {
    yield* put(companyActions.companyGetAllDataFailure(messageOf(error)));
  }
}

/** All of the company's hotels, and then those that can be written to: their time counts once both lists are there. */
function* loadHotels({ companyPropertyListAction }: Action<typeof companyActions.companyPropertyListRequest>) {
  // The request may come without an argument, which means all hotels.
  const { filterEnableChat = false } = companyPropertyListAction ?? {};
  const language = existLanguage();
  try {
    // Spreading false adds nothing, so is_hotel_chat is missing from the first run's query rather
    // than sent as false.
    const query = {
      company_id: currentState().company.info?.id,
      ...(filterEnableChat && { is_hotel_chat: true }),
    };
    const reply = yield* callBackend('v4/property_locations_tree', GET, query, list<CountryReply>());
    const exploreCountriesData = reply.map(withHotels);
    // Sorts into a second list; the one above has to keep the order of the reply, because both are
    // stored.
    const modifiedCountriesData = byName(exploreCountriesData, 'country_name');
    // In the company app an open hotel is refreshed too, but only if one has been loaded.
    if (config.enableCompanyApp && currentState().property.info?.id) yield* put(propertyActions.pullToRequest());
    if (filterEnableChat) {
      yield* put(companyActions.companyPropertyListFilterChatSuccess(modifiedCountriesData));
      // Written by the chat run alone. If that run fails or is replaced, no time is noted and the
      // lists don't count as complete.
      yield* put(companyActions.setCheckCompanyPropertyList({ timestamp: getTimestamp(), language }));
    } else {
      // Must come before the next request, which ends this run: the lists would otherwise be lost.
      yield* put(companyActions.companyPropertyListSuccess({ modifiedCountriesData, exploreCountriesData }));
      // The next request takes this one's place.
      yield* put(companyActions.companyPropertyListRequest({ filterEnableChat: true }));
    }
  } catch (error) {
    yield* put(companyActions.companyPropertyListFailure(messageOf(error)));
  }
}

export const companyWorker = defineWorker(
  onLatest(companyActions.companyGetAllDataRequest, loadCompany),
  onLatest(
    companyActions.companyPropertyListRequest,
    forSameUser(loadHotels, companyActions.companyPropertyListFailure),
  ),
);
