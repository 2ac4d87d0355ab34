import { createContext, startTransition, use, useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatestCallback } from '#/core/useLatestCallback';

interface Reading {
  /** Of the page down to the lower edge of what is in view. */
  readHeight: number;
  pageHeight: number;
}

/** How far the page around the tabs was read. */
export const ReadingContext = createContext<SharedValue<Reading> | null>(null);

const STEP = 10;
const DRAWN_AHEAD = 1000;

/** How many of a tab's cards are drawn: a few, and more each time that the reader comes near their end. */
export function useDrawnCount(total: number): number {
  const reading = use(ReadingContext);
  const [count, setCount] = useState(STEP);
  const drawMore = useLatestCallback(() => {
    if (count < total) startTransition(() => setCount(count + STEP));
  });

  useAnimatedReaction(
    () => {
      const { readHeight, pageHeight } = reading?.get() ?? { readHeight: 0, pageHeight: 0 };
      return readHeight + DRAWN_AHEAD > pageHeight ? pageHeight : 0;
    },
    // A page that has grown and still ends nearby is told of once more.
    (nearEnd, before) => {
      if (nearEnd > 0 && nearEnd !== before) scheduleOnRN(drawMore);
    },
  );
  return count;
}
