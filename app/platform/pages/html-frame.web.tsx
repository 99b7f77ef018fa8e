/*
 * Shows a page in a sandboxed iframe and hands the texts it posts to `onMessage`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { HtmlFrameProps } from './html-frame';

export type { HtmlFrameProps };

export const TELL_APP = "const tellApp = (text) => parent.postMessage(text, '*');";

export function HtmlFrame({ html, title, height, onMessage }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    // Other windows and frames can post to this one too, so the sender is compared with this very
    // frame.
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
  });

  useEffect(() => {
    // `receive` sees the latest `onMessage`, so one listener lasts from mount to unmount.
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title={title}
      srcDoc={html}
      // A page of its own origin: it can't read what the app keeps.
      sandbox="allow-scripts"
      style={{ border: 0, width: '100%', height }}
    />
  );
}
