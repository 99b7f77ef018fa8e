/*
 * Tests the legal screens, the parser of their links and the consent box against the texts of one
 * brand. One app store serves all tests, and navigation is a set of mocks whose calls are cleared
 * before each. The legal text ends up in an iframe, so it is read from the frame's srcdoc and not
 * from the page around it.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { openApp } from '#/core/testing';
import { en as legal } from '#/i18n/legal/solvera/en';
import * as service from '#/navigation/navigation-service';
import type { Navigation } from '#/navigation/screen-props';
import { navigateTerms } from './legal-pages';
import { legalRoutes } from './legal-routes';
import { TermsAndPrivacy } from './TermsAndPrivacy';
import { TermsOfService } from './TermsOfService';
import { readTerms } from './terms-links';

const navigation = { navigate: vi.fn(), replace: vi.fn(), goBack: vi.fn() } as unknown as Navigation;
const app = openApp();
afterAll(app.close);
beforeEach(() => void vi.clearAllMocks());

const show = (screenToShow: React.ReactElement) => render(<Provider store={app.store}>{screenToShow}</Provider>);
/**
 * Hands over just the navigation and route that the screen takes; the name decides which text it
 * shows.
 */
const openLegal = (name: string, params = {}) =>
  show(<TermsOfService navigation={navigation} route={{ key: name, name, params }} />);
/**
 * Waits for the frame, which isn't there until the texts have loaded. It is found by the title
 * that the screen also shows as its heading.
 */
const textOf = async (title: string) => ((await screen.findByTitle(title)) as HTMLIFrameElement).srcdoc;

describe('a legal page', () => {
  it('reads as one text, with the brand’s names in it', async () => {
    openLegal('TermsOfService');
    const text = await textOf('Terms of Use');
    // With the s flag the dots run across line breaks, so one match proves that the parts stand in
    // this order within a single document.
    expect(text).toMatch(/the app of Solvera Hotels.*1\. Your account.*5\. Changes/s);
    expect(text).toContain('href="mailto:privacy@solvera.example"');
    fireEvent.click(screen.getByRole('button', { name: 'Close' }));
    expect(navigation.goBack).toHaveBeenCalledOnce();
  });

  // Goes through the route table itself, so a new route is tested without being added here.
  it.each(Object.keys(legalRoutes))('%s shows a text', async (name) => {
    openLegal(name);
    // The heading stands before the texts have loaded; its wording then serves to find the frame.
    const title = (await screen.findByRole('heading')).textContent ?? '';
    expect(await textOf(title)).toMatch(/Solvera Hotels/);
    expect(title).not.toMatch(/missing/);
  });

  // Each row gives a route, its params and the web view expected to replace it. With undefined the
  // address must stay on the card, as a link in the text.
  it.each([
    ['TermsOfServiceSignUp', {}, 'OpenWebViewTerms'],
    ['TermsOfServiceSignUp', { isEditProfile: true }, 'OpenWebView'],
    ['TermsOfConditionPrecheckin', {}, 'OpenWebView'],
    ['TermsOfService', {}, undefined],
  ])('%s %j gives way to the brand’s own site in %s', async (name, params, browser) => {
    const url = 'https://solvera.example/terms';
    const texts = { TERMS_OF_SERVICE_DETAIL: url, TERMS_OF_SERVICE_DETAIL_4: url };
    const before = { ...legal };
    // Changes the shared object of texts in place, so that the screen finds a bare address where a
    // text was. The copy taken before is written back at the end, or later tests would read the
    // address too.
    Object.assign(legal, texts);
    openLegal(name, params);
    if (browser) {
      await waitFor(() => expect(navigation.replace).toHaveBeenCalled());
      expect(navigation.replace).toHaveBeenCalledWith(browser, expect.objectContaining({ url, webTerms: true }));
      expect(screen.queryByRole('heading')).toBeNull();
    } else expect(await textOf('Terms of Use')).toContain(`href="${url}"`);
    Object.assign(legal, before);
  });
});

it('opens the app’s own page of terms for a brand that names no other', () => {
  // navigateTerms goes through the navigation service and not through the mock above, so the
  // service is spied on. The spy is put back at the end, because clearing mocks forgets their
  // calls but keeps their replacement.
  const navigate = vi.spyOn(service, 'navigate').mockReturnValue();
  expect(navigateTerms('TOS')).toBe(true);
  expect(navigate).toHaveBeenCalledWith('TermsOfService');
  navigate.mockRestore();
});

const page = { text: 'Privacy', target: 'PRIVACY_POLICY_DETAIL', isLegalPage: true };
const site = { text: 'site', target: 'https://a.example', isLegalPage: false };

// A group holds text, target and kind between bars; what follows the kind is dropped, as ".|more"
// shows. A group of one word loses its braces and becomes a run of its own, a link may stand
// without braces, and a group broken by a new line stays as it was written.
it.each([
  ['{Privacy|PRIVACY_POLICY_DETAIL|POPUP}.', [page, '.']],
  ['I accept {Privacy|PRIVACY_POLICY_DETAIL|POPUP.|more}', ['I accept ', page]],
  ['Our {site|https://a.example}', ['Our ', site]],
  ['a {word} alone', ['a ', 'word', ' alone']],
  ['site|https://a.example|LINK{!}', [site, '!']],
  ['a {broken\n|group}', ['a {broken\n|group}']],
])('reads %j', (text, runs) => expect(readTerms(text)).toEqual(runs));

it('tells each tick, and leads to what its texts name', () => {
  const onPressCallBack = vi.fn();
  show(<TermsAndPrivacy navigation={navigation} onPressCallBack={onPressCallBack} showTermsAndPrivacyError />);
  // The name is the consent text with its links reduced to their words, without the mark for
  // required fields.
  const box = screen.getByRole('checkbox', { name: 'I have read and accepted the Privacy Policy.' });
  fireEvent.click(box);
  expect(box.getAttribute('aria-checked')).toBe('true');
  fireEvent.click(box);
  // The whole list is compared, so an extra call from either click would fail the test as well.
  expect(onPressCallBack.mock.calls).toEqual([
    [{ termsAndPrivacyStatus: true, showTermsAndPrivacyError: false }],
    [{ termsAndPrivacyStatus: false, showTermsAndPrivacyError: true }],
  ]);
  expect(screen.getByRole('alert').textContent).toBe('Please fill all the required fields');

  // The links come in the order of the page, the one beside the box first. Without isEditProfile
  // both legal links must lead to the sign-up routes.
  for (const link of screen.getAllByRole('link')) fireEvent.click(link);
  expect(vi.mocked(navigation.navigate).mock.calls.map(([name]) => name)).toEqual([
    'PrivacyPolicySignup',
    'TermsOfServiceSignUp',
    'OpenWebView',
  ]);
});
