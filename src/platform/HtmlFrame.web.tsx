import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { HtmlFrameProps } from './HtmlFrame';

export function HtmlFrame({ ref, html, onMessage, hasOwnScroll }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loadedHtml, setLoadedHtml] = useState<string>();
  useImperativeHandle(ref, () => ({
    // The page has no address that could be named here.
    post: (text) => frame.current?.contentWindow?.postMessage(text, '*'),
    // A frame that has the focus would lose it for a moment, and what is typed then.
    focus: () => document.activeElement !== frame.current && frame.current?.focus(),
  }));

  useEffect(() => {
    const relay = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) onMessage({ nativeEvent: { data } });
    };
    window.addEventListener('message', relay);
    return () => window.removeEventListener('message', relay);
  }, [onMessage]);

  return (
    <iframe
      // A frame that changes its page leaves the old one on the browser's way back.
      key={html}
      ref={frame}
      title="HTML"
      sandbox="allow-scripts"
      srcDoc={html}
      onLoad={() => setLoadedHtml(html)}
      // Only the editor scrolls on its own: whoever came to it with keys before its page did would type into nothing.
      tabIndex={hasOwnScroll && loadedHtml !== html ? -1 : undefined}
      style={{ border: 0, width: '100%', minHeight: 0, flex: '1 1 0px' }}
    />
  );
}
