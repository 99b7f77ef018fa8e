/*
 * Answers the three brand requests by asking the backend and putting the result into the brand
 * slice. Each saga ends in either a success or a failure action; whatever is thrown inside its try
 * block becomes the failure's text, which also lowers the fetching flag.
 */
import { call, put } from 'typed-redux-saga';
import { huaweiPushFields } from '#/core/backend/app-token';
import { callBackend } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { type GuestServicesReply, separateNodes } from '#/core/service-tree';
import { currentState } from '#/core/state/store';
import { defineWorker, onLatest } from '#/core/state/worker';
import { getTimestamp } from '#/core/timestamps';
import { existLanguage } from '#/i18n/exist-language';
import { brandActions } from './brand-slice';
import type { ExploreList } from './explorer/explorer-rows';
import type { BrandInfo, LevelReply } from './property-records';

/**
 * An id that is undefined falls back to the configured brand, and 7 with "guest_services" gives
 * "v5/brands/7/guest_services".
 */
const pathOf = (part: string, id: string | number = config.brandId) => `v5/brands/${encodeURIComponent(id)}/${part}`;

function* loadBrand() {
  try {
    const query = { language: existLanguage(), ...(yield* call(huaweiPushFields)) };
    const reply = yield* callBackend(pathOf('all_data'), GET, query, record<LevelReply<BrandInfo>>('info'));
    // The separated services come after the spread, because they must replace the raw ones of the
    // reply.
    yield* put(brandActions.setBrandData({ ...reply, guest_services: separateNodes(reply.guest_services) }));
  } catch (error) {
    yield* put(brandActions.brandGetAllDataFailure(messageOf(error)));
  }
}

function* loadGuestServices() {
  try {
    // Before a brand is loaded there is no id here, and pathOf then takes the configured one.
    const path = pathOf('guest_services', currentState().brand.info?.id);
    const reply = yield* callBackend(path, GET, { language: existLanguage() }, record<GuestServicesReply>('tree'));
    yield* put(brandActions.brandGuestServicesSuccess(separateNodes(reply)));
  } catch (error) {
    yield* put(brandActions.brandGuestServicesFailure(messageOf(error)));
  }
}

function* loadExploreList() {
  try {
    // Read once, before the wait, so that the log names the language that was asked for even if
    // the guest switches meanwhile.
    const language = existLanguage();
    const reply = yield* callBackend(pathOf('explore_scroller'), GET, { language }, record<ExploreList>());
    yield* put(brandActions.exploreScrollerListSuccess(reply));
    // Comes after the list, so a failed request leaves the earlier log untouched.
    yield* put(brandActions.setCheckExploreScrollerList({ language, timestamp: getTimestamp() }));
  } catch (error) {
    yield* put(brandActions.exploreScrollerListFailure(messageOf(error)));
  }
}

export const brandWorker = defineWorker(
  onLatest(brandActions.brandGetAllDataRequest, loadBrand),
  onLatest(brandActions.requestBrandGuestServices, loadGuestServices),
  onLatest(brandActions.exploreScrollerListRequest, loadExploreList),
);
