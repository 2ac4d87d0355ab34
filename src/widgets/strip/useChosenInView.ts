import { useEffect, useRef } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { measureMiddle } from './measureMiddle';
import type { RightToLeftScrollerHandle } from './RightToLeftScrollerProps';

interface ChosenInViewOptions<Key> {
  /** In view from the start. */
  first?: Key;
  /** What a strip keeps free beside its track. */
  edge?: number;
}

/** Brings the chosen item of a track into the middle of the strip that the track lies in. */
export function useChosenInView<Key>(value: Key, { first, edge = 0 }: ChosenInViewOptions<Key>) {
  const { width } = useWindowDimensions();
  const scroller = useRef<RightToLeftScrollerHandle>(null);
  const track = useRef<View>(null);
  const chosen = useRef<View>(null);
  const isNew = useRef(true);

  // Measured when one is chosen: most strips are scrolled past.
  useEffect(() => {
    const isAnimated = !isNew.current;
    isNew.current = false;
    if (!isAnimated && value === first) return;
    measureMiddle(track.current, chosen.current, (middle) =>
      scroller.current?.scrollTo(Math.max(0, edge + middle - width / 2), isAnimated),
    );
  }, [value]);

  return { scroller, track, chosen };
}
