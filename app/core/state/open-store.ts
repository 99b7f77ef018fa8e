import { platformName } from '#/platform/device/device';
import { openLink } from '#/platform/pages/links';
import { showAlert } from '#/platform/touch/alert';

/** The backend may name the app's page by its address or by its id in the store; no other kind of link is opened. */
const STORE_ADDRESS = /^(https?|itms-apps|market):/i;

/** Opens the first of the links that the device can open; false when it can open none. */
export async function openFirst(...links: string[]) {
  for (const link of links) {
    const isOpen = await openLink(link).then(
      () => true,
      () => false,
    );
    if (isOpen) return true;
  }
  return false;
}

export const tellMissingApp = () => showAlert('App not found!', 'App must be installed to use this feature');

/** An app's page in Android's store, or on the web where the device has no store. */
export async function openAndroidStore(appId: string) {
  const id = encodeURIComponent(appId);
  if (await openFirst(`market://details?id=${id}`)) return;
  tellMissingApp();
  await openFirst(`https://play.google.com/store/apps/details?id=${id}`);
}

/** Opens the app's page in the platform's app store. */
export async function openAppStore(addressOrId: string) {
  if (STORE_ADDRESS.test(addressOrId) && (await openFirst(addressOrId))) return;
  if (platformName === 'ios') await openFirst(`itms-apps://apps.apple.com/app/${encodeURIComponent(addressOrId)}`);
  else await openAndroidStore(addressOrId);
}
