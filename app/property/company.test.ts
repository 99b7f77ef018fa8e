/*
 * Runs the company's hotel list, the choice of language and the logout through a whole app with a
 * test backend. The tests dispatch actions as a screen would, wait until the state meets a
 * condition, and then look at the store. Each test gets a new app, opened in company mode.
 */
import { accountActions } from '#/account/account-slice';
import { config } from '#/core/config';
import { metaInfoActions } from '#/core/meta-info-slice';
import { openApp } from '#/core/testing';
import { languageActions } from '#/i18n/language-slice';
import { translate } from '#/i18n/translate';
import { chatToken } from '../../sandbox/guest-chat';
import { companyActions } from './company-slice';
import { propertyActions } from './property-slice';

let app: ReturnType<typeof openApp>;
// The mode is set before the app opens, so that it already holds during the start.
beforeEach(async () => {
  config.enableCompanyApp = true;
  app = openApp();
  await app.started();
});
// The config object is shared, so the flag has to be put back or it would leak into later tests.
afterEach(() => {
  app.close();
  config.enableCompanyApp = false;
});

const loadHotels = () => app.dispatch(companyActions.companyPropertyListRequest());
const hotelsOf = (countries: { data: { property_name?: string }[] }[] = []) =>
  countries.flatMap(({ data }) => data.map(({ property_name }) => property_name));

it('loads all of the company’s hotels, then those that answer messages', async () => {
  loadHotels();
  // The log is the last thing written, so once it is there both lists are too.
  const { company } = await app.until((state) => state.company.companyPropertyListLogs);
  expect(company.companyPropertyListFetching).toBe(false);
  expect(company.companyPropertyListPayload?.map(({ country_name }) => country_name).slice(0, 3)).toEqual([
    'Australia',
    'Italy',
    'Japan',
  ]);
  // Italy leads here and Australia above, which shows that sorting by name left the other order
  // alone.
  expect(company.comanyPropertyListExplore?.[0]?.country_name).toBe('Italy');
  expect(hotelsOf(company.companyPropertyListPayload ?? [])).toContain('Solvera Lagoon');
  expect(hotelsOf(company.companyPropertyListFilterChatPayload)).not.toContain('Solvera Lagoon');
});

it('says why the list didn’t come, and calls half of it nothing', async () => {
  // Stops the chat run halfway: the full list is stored by then, but the log isn't.
  const second = app.holdBack('is_hotel_chat=true');
  loadHotels();
  await second.asked();
  // With the backend closed, the new request replaces the held one and fails. The full list of the
  // first run must survive that, still without a log.
  app.backend.isOpen = false;
  loadHotels();
  const { company } = await app.until((state) => state.company.companyPropertyListError);
  expect(company).toMatchObject({ companyPropertyListFetching: false, companyPropertyListPayload: expect.anything() });
  expect(company.companyPropertyListLogs).toBeUndefined();
});

it('speaks the language that was chosen, also after the next start', async () => {
  expect(app.state().language.currentLanguage).toBe('en');
  app.dispatch(languageActions.requestSetLanguage('ar'));
  // A second launch request in the same app plays the part of the next start.
  app.dispatch(metaInfoActions.requestMobileLaunch());
  const { language } = await app.until(({ metaInfo }) => !metaInfo.mobileLaunchFetching);
  expect([language.currentLanguage, translate('BOOK_NOW')]).toEqual(['ar', 'احجز الآن']);
});

it('leaves the next guest nothing that opens the last one’s chats', async () => {
  await app.signIn();
  loadHotels();
  await app.until(({ company }) => company.companyPropertyListLogs);
  app.dispatch(propertyActions.requestSearchProperties({ searchString: 'trieste' }));
  await app.until(({ brand }) => brand.properties?.length);
  const key = chatToken(1001, 12);
  // Makes sure that the key really is in both levels first; without this the last check would pass
  // even if nothing had ever been stored.
  for (const level of ['brand', 'company'] as const) expect(JSON.stringify(app.state()[level])).toContain(key);
  app.dispatch(accountActions.requestLogout());
  await app.until(({ account }) => !account.info);
  // Searches the whole state, so a copy of the key in some other slice would fail the test as
  // well.
  expect(JSON.stringify(app.state())).not.toContain(key);
});
