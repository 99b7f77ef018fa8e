/*
 * Drives `openAppStore` with a fake device, recording the links that open. A case passes when
 * exactly the expected link was opened, and the alert is shown only before the fall back to the
 * web.
 */
import { openAppStore } from './open-store';

/**
 * Hoisted, because the mock factories run before the ordinary constants of this module exist.
 */
const device = vi.hoisted(() => ({ platformName: 'android', handles: (_link: string) => true, showAlert: vi.fn() }));
vi.mock('#/platform/touch/alert', () => ({ showAlert: device.showAlert }));
vi.mock('#/platform/device/device', () => ({
  // A getter, so that each case can switch the platform after the import.
  get platformName() {
    return device.platformName;
  },
}));

const opened: string[] = [];
vi.mock('#/platform/pages/links', () => ({
  async openLink(link: string) {
    // The rejection is what makes `openFirst` try its next link.
    if (!device.handles(link)) throw new Error();
    opened.push(link);
  },
}));

const web = 'https://play.google.com/store/apps/details?id=';

// `tel:112` isn't a store address, so it is encoded and treated as an id.
it.each<[string, string, string, RegExp, string]>([
  ['a full address', 'android', 'https://store.example/app', /./, 'https://store.example/app'],
  ['an id', 'android', 'org.example', /./, 'market://details?id=org.example'],
  ['an id without the store’s app', 'android', 'org.example', /^https/, `${web}org.example`],
  ['another kind of link', 'android', 'tel:112', /./, 'market://details?id=tel%3A112'],
  ['an id', 'ios', 'id123', /./, 'itms-apps://apps.apple.com/app/id123'],
])('opens the app’s page for %s on %s', async (_case, platformName, preset, handled, expected) => {
  opened.length = 0;
  device.showAlert.mockClear();
  Object.assign(device, { platformName, handles: (link: string) => handled.test(link) });
  await openAppStore(preset);
  expect(opened).toEqual([expected]);
  expect(device.showAlert).toHaveBeenCalledTimes(expected.startsWith(web) ? 1 : 0);
});
