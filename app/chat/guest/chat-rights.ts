import { getSmoochAppId, switchLevelPresets } from '#/core/levels';
import type { Presets } from '#/core/records';
import { currentState } from '#/core/state/store';

interface BrandChatPreset {
  disable_brand_chat?: unknown;
  disable_replies_user?: unknown;
}

const brandChat = (presets: Presets) => presets.app_feature_enable_brand_chat as BrandChatPreset | undefined;

/** Whether guests may write to the brand. */
export function hasBrandChat(state = currentState()) {
  const presets = switchLevelPresets(state);
  if (!presets) return true;
  const preset = brandChat(presets);
  return Boolean(preset) && !preset?.disable_brand_chat;
}

/** Whether the guest may write in a chat, or only read. */
export function mayReply(windowId?: string, { brand, property } = currentState()) {
  const preset = brand.presets && brandChat(brand.presets);
  // Where the brand has its chat and doesn't say, its guests only read.
  const isSilent = preset && (preset.disable_replies_user === undefined || preset.disable_replies_user);
  if (isSilent && windowId === getSmoochAppId()) return false;
  return !property.info || Boolean(property.info.enable_live_chat);
}
