import { createContext, startTransition, use, useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatestCallback } from '#/core/useLatestCallback';

/** The height of the page around the tabs while its end is near, else 0. */
export const NearEndContext = createContext<SharedValue<number> | null>(null);

const STEP = 10;

/** How many of a tab's cards are drawn: a few, and more each time that the reader comes near their end. */
export function useDrawnCount(total: number): number {
  const nearEnd = use(NearEndContext);
  const [count, setCount] = useState(STEP);
  const drawMore = useLatestCallback(() => {
    if (count < total) startTransition(() => setCount(count + STEP));
  });

  useAnimatedReaction(
    () => nearEnd?.get() ?? 0,
    // A page that has grown and still ends nearby is told of once more.
    (height, before) => {
      if (height > 0 && height !== before) scheduleOnRN(drawMore);
    },
  );
  return count;
}
