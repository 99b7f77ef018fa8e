import { switchLevelPresets } from '#/core/levels';
import { currentState } from '#/core/state/store';

/** What the hotel's chat answers first to a guest who comes from a page of its menu. */
export function autoReplyDisplayText(parentTitle = '', title = '', state = currentState()) {
  const presets = state.property.presets ?? switchLevelPresets(state);
  return String(presets?.app_feature_chat_autoreply_display_text || '')
    .replace('{parent_node}', () => parentTitle)
    .replace('{selected_node}', () => title);
}
