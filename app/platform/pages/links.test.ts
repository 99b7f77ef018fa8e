/*
 * Checks the browser's `openLink` against a mocked `window`, which records whether a link went to
 * a new page or to the device.
 */
import { openLink } from './links.web';

const open = vi.fn((): { opener: unknown } | null => ({ opener: window }));
const assign = vi.fn();

beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('window', { open, location: { assign } });
});
afterEach(() => {
  vi.unstubAllGlobals();
});

// A leading space or a line break inside the scheme keeps the pattern from matching, so no scheme
// is found. "market" is a proper scheme but stands in neither list.
test.each([
  'com.example.hotel',
  '/lobby',
  '',
  'javascript:alert(1)',
  'JavaScript:alert(1)',
  ' javascript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,x',
  'file:///etc/hosts',
  'market://details?id=x',
])('never opens “%s”', async (url) => {
  await expect(openLink(url)).rejects.toThrow();
  expect(open).not.toHaveBeenCalled();
  expect(assign).not.toHaveBeenCalled();
});

test('pages open beside the app and can’t reach back; mail and calls go to the device', async () => {
  await openLink('https://hotel.example');
  // The mock's page started with an opener; null shows that `openLink` cleared it.
  expect(open.mock.results[0]?.value).toEqual({ opener: null });
  await openLink('mailto:desk@hotel.example');
  expect(assign).toHaveBeenCalledExactlyOnceWith('mailto:desk@hotel.example');
});

test('a blocked page is reported', async () => {
  open.mockReturnValueOnce(null);
  await expect(openLink('https://hotel.example')).rejects.toThrow('blocked');
});
