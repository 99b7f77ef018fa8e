import { useEffect } from 'react';
import { useChanged } from '#/core/screen-hooks';
import { currentState, getStore, useAppSelector } from '#/core/state/store';
import { getTimestamp } from '#/core/timestamps';
import { existLanguage } from '#/i18n/exist-language';
import { storage } from '#/platform/storage';
import { companyActions } from '#/property/company-slice';

/** When this was last asked, in seconds. */
const LAST_ASKED = 'lastAPICallTime';
const LASTS = 900;

export const askForHotels = () => getStore()?.dispatch(companyActions.companyPropertyListRequest({}));

/** A guest with an account also gets their chats with the list: it is theirs once they have asked for it. */
async function refresh() {
  const now = getTimestamp();
  const { company, account } = currentState();
  const { timestamp = 0, language } = company.companyPropertyListLogs ?? {};
  const isStale = now - timestamp >= LASTS || language !== existLanguage();
  const lastAsked = Number(await storage.get(LAST_ASKED).catch(() => 0)) || 0;
  if (!isStale && !(account.info && (!lastAsked || now - lastAsked > LASTS))) return;
  askForHotels();
  await storage.set(LAST_ASKED, String(now)).catch(() => {});
}

/** Keeps the company's list of hotels fresh, also after a sign-out has emptied it and when the network is back. */
export function useFreshHotels() {
  const hasList = useAppSelector(({ company }) => Boolean(company.companyPropertyListPayload));
  const hasFailed = useAppSelector(({ company }) => Boolean(company.companyPropertyListError));
  useEffect(() => {
    if (!hasList) refresh();
  }, [hasList]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: at the opening
  useEffect(() => {
    if (hasList) refresh();
  }, []);
  useChanged(
    useAppSelector((state) => state.language.currentLanguage),
    askForHotels,
  );
  useChanged(
    useAppSelector((state) => state.metaInfo.internetOn),
    (isOn) => isOn && hasFailed && askForHotels(),
  );
}
