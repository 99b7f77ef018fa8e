import { call, put } from 'typed-redux-saga';
import { getAppToken, huaweiPushFields } from '#/core/app-token';
import { callRestApi } from '#/core/backend';
import { config } from '#/core/config';
import { record } from '#/core/expected';
import { messageOf } from '#/core/response-check';
import { GET } from '#/core/rest-client';
import { separateNodes } from '#/core/service-tree';
import { currentState } from '#/core/store';
import { defineWorker, onLatest } from '#/core/worker';
import { existLanguage } from '#/i18n/exist-language';
import { companyActions } from './company-slice';
import type { CompanyInfo, LevelReply } from './property-records';

type CompanyReply = LevelReply<CompanyInfo> & { partner?: unknown };

function* loadCompany() {
  try {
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

export const companyWorker = defineWorker(onLatest(companyActions.companyGetAllDataRequest, loadCompany));
