/**
 * Checks how versions are compared and when the upgrade modal opens. The mocked navigation records
 * the call, and the device reports version 3.53. Both are made in vi.hoisted because the mock
 * factories run before ordinary constants exist.
 */
const { navigate, device } = vi.hoisted(() => ({ navigate: vi.fn(), device: { appVersion: '3.53' } }));
vi.mock('#/navigation/navigation-service', async (original) => ({ ...(await original<object>()), navigate }));
vi.mock('#/platform/device/device', async (original) => ({ ...(await original<object>()), ...device }));

import { stateWith } from './test-state';
import { checkUpgradeApp, isOlderVersion } from './upgrade';

// Parts compare as numbers, so 53 beats 6 although "3.6" sorts later as text. A fourth part is
// ignored, and "x" counts as 0.
test.each([
  ['3.53', '3.53.0', false],
  ['3.53', '3.53.1', true],
  ['3.99.99', '4', true],
  ['3.59.9', '3.60', true],
  ['3.53.0', '3.6', false],
  ['3.53.0', '3.53.0.9', false],
  ['3.0.4', '3.x.5', true],
])('version %s is older than %s: %s', (version, minimum, isOlder) => {
  expect(isOlderVersion(version, minimum)).toBe(isOlder);
});

const asks = (property?: unknown, brand?: unknown, deviceType?: 'fixed_device') => {
  // Clears earlier calls, so the result speaks for this case alone.
  navigate.mockClear();
  const presets = (app_talven_minimum_version: unknown) => ({ presets: { app_talven_minimum_version } });
  checkUpgradeApp(stateWith({ property: presets(property), brand: presets(brand), metaInfo: { deviceType } }));
  return navigate.mock.calls.length > 0;
};

test('the hotel’s minimum counts before the brand’s; in-room devices are left alone', () => {
  expect(asks('', '9.0')).toBe(true);
  // Has to come before the next use of asks, which empties the record.
  expect(navigate).toHaveBeenCalledWith('UpgradeAppModal');
  expect([asks('1.0', '9.0'), asks(), asks('99', '99', 'fixed_device')]).toEqual([false, false, false]);
});
