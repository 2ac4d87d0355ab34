import { useEffect, useRef } from 'react';
import type { WebPageProps } from './WebPage';

/** Nobody sees where a frame goes: the demo server's pages post the address instead of going there. */
export function WebPage({ address, onVisit }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const visit = ({ source, data }: MessageEvent) => {
      if (!frame.current || source !== frame.current.contentWindow) return;
      if (!onVisit(data)) frame.current.src = data;
    };
    window.addEventListener('message', visit);
    return () => window.removeEventListener('message', visit);
  }, [onVisit]);

  return (
    <iframe
      ref={frame}
      title="LinkedIn"
      sandbox="allow-scripts"
      src={address}
      style={{ border: 0, flex: 1 }}
    />
  );
}
