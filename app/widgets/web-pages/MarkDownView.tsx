import type { MarkedOptions } from 'marked';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { autoReplyDisplayText } from '#/chat/guest/auto-reply';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { navigate } from '#/navigation/navigation-service';
import { HtmlFrame } from '#/platform/pages/html-frame';
import { openLink } from '#/platform/pages/links';
import { metrics } from '#/theme/metrics';
import { TaActivityIndicator } from '../TaActivityIndicator';
import { styles } from './MarkDownView.styles';
import { markdownPage, readMessage } from './markdown-page';
import { useRead } from './use-read';

interface Props {
  /** Markdown or HTML, of whoever wrote it. */
  body?: string;
  /** Of the converter, over this app's own. */
  options?: MarkedOptions;
  pureCSS?: string;
  /** Above the pages that its links lead to. */
  title?: string;
  presets?: Presets | null;
  /** The page of the menu that the text stands on, and the one above it. */
  node?: Partial<GuestServiceNode>;
  parent?: Partial<GuestServiceNode> | null;
  /** More text follows close by; otherwise there is room below. */
  isFollowed?: boolean;
  onNavigationStateChange?: (change: { url: string }) => void;
}

/** Only screens with such texts need it, and it is on its way as soon as they are. */
const converter = () => import('./safe-html');
converter().catch(() => {});

const CHAT_PAUSE = 5000;

/** A formatted text, as high as it is long. Its links open in the app's own browser. */
export function MarkDownView({
  body,
  options,
  pureCSS = '',
  title,
  presets,
  node,
  parent,
  isFollowed,
  onNavigationStateChange,
}: Props) {
  // New options count from the next text on.
  const html = useRead(() => converter().then(({ safeHtml }) => safeHtml(body, options)), body);
  const [height, setHeight] = useState(0);
  const chatOpenedAt = useRef(0);

  function open(url: string) {
    onNavigationStateChange?.({ url });
    if (!url.includes('http')) openLink(url).catch(() => {});
    else if (!(url.includes('youtube') && url.includes('embed'))) {
      navigate('OpenWebView', { url, presets, parent, title: (brandIsRuvel() ? node?.title : title) || url });
    }
  }

  function openChat(link: string) {
    if (Date.now() - chatOpenedAt.current < CHAT_PAUSE) return;
    chatOpenedAt.current = Date.now();
    const text = encodeURIComponent(autoReplyDisplayText(parent?.title, node?.title));
    open(`${link}?autoreply_display_text=${text}`);
  }

  function receive(text: string) {
    const message = readMessage(text);
    if (!message) return;
    if ('height' in message) setHeight(message.height);
    else if (message.isChat) openChat(message.link);
    else open(message.link);
  }

  if (html === undefined) {
    return (
      <View style={styles.waiting}>
        <TaActivityIndicator show />
      </View>
    );
  }
  return (
    <HtmlFrame
      html={markdownPage(html, pureCSS)}
      title={title || node?.title || ''}
      height={height + (isFollowed ? 0 : metrics.spaceFullPageView)}
      onMessage={receive}
    />
  );
}

interface OwnTextProps {
  content: string;
  title?: string;
  isFollowed?: boolean;
}

/** The same for a text of the brand's own. */
export const MarkdownV2 = ({ content, ...props }: OwnTextProps) => <MarkDownView body={content} {...props} />;
