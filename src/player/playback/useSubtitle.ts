import { useEffect, useState } from 'react';
import { parseSubtitle, type SubtitleCue } from './parseSubtitle';

/** The cues of the video's subtitle file; none while it loads or when it can't be read. */
export function useSubtitle(address: string | undefined): SubtitleCue[] {
  const [cues, setCues] = useState<SubtitleCue[]>([]);

  useEffect(() => {
    if (!address) return;
    // A late reply belongs to the lesson before.
    let isAwaited = true;
    loadAndParseSubtitle(address)
      .then((loaded) => isAwaited && setCues(loaded))
      .catch((error) => console.warn('Failed to load subtitles:', error));
    return () => {
      isAwaited = false;
      setCues([]);
    };
  }, [address]);

  return cues;
}

async function loadAndParseSubtitle(address: string) {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`${reply.status} ${address}`);
  return parseSubtitle(await reply.text());
}
