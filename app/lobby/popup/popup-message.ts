import type { RootState } from '#/core/state/root';
import { currentState } from '#/core/state/store';

export interface PopupAction {
  type?: string;
  name?: string;
  url?: string;
}

interface PopupMessage {
  image_url?: string;
  text?: string;
  actions?: PopupAction[];
}

/** The message that the guest hasn't dealt with yet. */
export function popupMessage({ metaInfo }: RootState = currentState()): PopupMessage | undefined {
  const payload = metaInfo.popupMessagePayload;
  if (!payload || !Object.keys(payload).length) return undefined;
  return (payload.popup_message as PopupMessage | null | undefined) ?? {};
}

const MARK = '<h1>';

/** "<h1>Title<h1>Body"; a text without the mark is all body. */
export function titleAndBody(text = '') {
  if (!text.includes(MARK)) return { title: '', body: text };
  const [, title = '', body = ''] = text.split(MARK);
  return { title, body };
}

/** In percent of the row: two share it, the one that only closes stands alone below more of them. */
export function buttonWidth({ type }: PopupAction, count: number) {
  if (count === 2) return 48;
  return count < 2 || type === 'dismiss' ? 98 : 95 / (count - 1);
}
