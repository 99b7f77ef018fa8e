/*
 * Shows a hotel's HTML in a frame and acts on the text messages that the frame sends back. A
 * message carries either a height, which goes into state and sizes the frame, or a link, which
 * leads to a chat, to the device or to the app's own web view.
 */
import { useRef, useState } from 'react';
import { autoReplyDisplayText } from '#/chat/auto-reply';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { navigate } from '#/navigation/navigation-service';
import { isRTL } from '#/platform/direction';
import { HtmlFrame } from '#/platform/html-frame';
import { openLink } from '#/platform/links';
import { readMessage, richTextPage } from './rich-text-page';

interface Props {
  /** HTML. */
  body: string;
  node?: Partial<GuestServiceNode>;
  parent?: Partial<GuestServiceNode> | null;
  presets?: Presets | null;
  minHeight?: number;
}

const CHAT_PAUSE = 5000;

/** A text that the hotel wrote in its own editor, as high as it is long. Its links open in the app's browser. */
export function RichText({ body, node, parent, presets, minHeight = 0 }: Props) {
  const [height, setHeight] = useState(0);
  const chatOpenedAt = useRef(0);

  function openChat(link: string) {
    // The ref starts at 0, so a first press passes; another 3 seconds later is dropped, as 3000 is
    // below 5000. A dropped press leaves the time as it was, so the pause runs from the last press
    // that got through.
    if (Date.now() - chatOpenedAt.current < CHAT_PAUSE) return;
    chatOpenedAt.current = Date.now();
    const text = encodeURIComponent(autoReplyDisplayText(parent?.title, node?.title));
    openLink(`${link}?autoreply_display_text=${text}`).catch(() => {});
  }

  function follow(text: string) {
    const message = readMessage(text);
    if (!message) return;
    // The height has to be looked for first: the other branches take the message for a link.
    if ('height' in message) setHeight(message.height);
    else if (message.isChat) openChat(message.link);
    else if (!/^https?:/i.test(message.link)) openLink(message.link).catch(() => {});
    else {
      const title = (brandIsRuvel() && node?.title) || message.link;
      navigate('OpenWebView', { url: message.link, presets, title, parent });
    }
  }

  return (
    <HtmlFrame
      html={richTextPage(body, isRTL() ? 'rtl' : 'ltr')}
      title={node?.title ?? ''}
      height={Math.max(height, minHeight)}
      onMessage={follow}
    />
  );
}
