import { showAlert } from '#/platform/alert';
import { platformName } from '#/platform/device';
import { openLink } from '#/platform/links';

/** The backend may name the app's page by its address or by its id in the store; no other kind of link is opened. */
const STORE_ADDRESS = /^(https?|itms-apps|market):/i;

const opens = (address: string) =>
  openLink(address).then(
    () => true,
    () => false,
  );

/** Opens the app's page in the platform's app store. */
export async function openAppStore(addressOrId: string) {
  if (STORE_ADDRESS.test(addressOrId) && (await opens(addressOrId))) return;
  const id = encodeURIComponent(addressOrId);
  if (platformName === 'ios') {
    await opens(`itms-apps://apps.apple.com/app/${id}`);
  } else if (!(await opens(`market://details?id=${id}`))) {
    showAlert('App not found!', 'App must be installed to use this feature');
    await opens(`https://play.google.com/store/apps/details?id=${id}`);
  }
}
