import { useEffect, useState } from 'react';
import { parseSubtitle, type SubtitleCue } from './parseSubtitle';

const NONE: SubtitleCue[] = [];

/**
 * The cues of the video's subtitle file; none while it loads or when it can't be read. What fails
 * without a connection is asked for again when that is back.
 */
export function useSubtitle(address: string | undefined, connected: boolean): SubtitleCue[] {
  const [loaded, setLoaded] = useState<{ address: string; cues: SubtitleCue[] }>();
  const cues = loaded?.address === address ? loaded?.cues : undefined;

  useEffect(() => {
    if (!address || !connected || cues) return;
    // A late reply belongs to the lesson before.
    let isAwaited = true;
    loadAndParseSubtitle(address).then(
      (read) => isAwaited && setLoaded({ address, cues: read }),
      (error) => console.warn('Failed to load subtitles:', error),
    );
    return () => {
      isAwaited = false;
    };
  }, [address, connected]);

  return cues ?? NONE;
}

async function loadAndParseSubtitle(address: string) {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`${reply.status} ${address}`);
  return parseSubtitle(await reply.text());
}
