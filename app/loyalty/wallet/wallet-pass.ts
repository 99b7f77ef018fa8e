import { toQuery } from '#/core/backend/rest-client';
import { getProfileId, getUserToken } from '#/core/backend/user-token';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { currentState } from '#/core/state/store';
import { downloadPass, forgetPasses, wallet } from '#/platform/kits/wallet';
import { showAlert } from '#/platform/touch/alert';

const userId = () => currentState().account.info?.id;

/** Fetches the member's card as a pass; its place among the app's files, or nothing where there is none. */
export async function getPkPass() {
  const owner = userId();
  const access_token = getUserToken();
  if (!switchLevelPresets()?.app_feature_enable_brand_loyalty_apple_wallet || !access_token) return undefined;
  const query = toQuery({ access_token, profile_id: getProfileId() || undefined });
  const name = String(currentState().account.info?.user_loyalty?.id ?? '').replace(/[^\w-]/g, '');
  try {
    const path = await downloadPass(
      `${config.backendUrl}v5/wallet/loyalty_card_pass?${query}`,
      `membership_${name}.pkpass`,
    );
    if (userId() === owner) return path;
    // They have signed out meanwhile.
    forgetPasses();
  } catch {}
  return undefined;
}

/** Hands a pass to the phone's wallet, and says so where that can't be. */
export async function addToWallet(path?: string) {
  if (!path) return showAlert("Can't open wallet");
  const canAdd = await wallet.checkCanAddPass(path).catch(() => undefined);
  if (canAdd === undefined) return;
  if (!canAdd) return showAlert('Please check Apple Wallet');
  await wallet.addPassToWallet().catch(() => showAlert("Can't open wallet"));
}
