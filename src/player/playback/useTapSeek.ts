import { useState } from 'react';
import { Dimensions, type GestureResponderEvent } from 'react-native';
import { useDelayedCallback } from '#/core/useDelayedCallback';

export type TapSide = 'left' | 'right';

const SETTLES_AFTER = 700;
const FEEDBACK_TIME = 1500;

/** Counts quick taps on the video: one calls for the controls, more skip ten seconds each. */
export function useTapSeek(onSingleTap: () => void, onSkip: (time: number) => void) {
  const [tapsCount, setTapsCount] = useState(0);
  const [direction, setDirection] = useState<TapSide>();

  const clear = () => {
    setTapsCount(0);
    setDirection(undefined);
  };
  const settle = useDelayedCallback((side: TapSide) => {
    if (tapsCount === 1) {
      setTapsCount(0);
      onSingleTap();
    } else if (tapsCount > 1) {
      const time = (tapsCount - 1) * 10_000;
      setDirection(direction ?? side);
      onSkip(side === 'right' ? time : -time);
      setTimeout(clear, FEEDBACK_TIME);
    }
  }, SETTLES_AFTER);

  const tapHandler = ({ nativeEvent }: GestureResponderEvent) => {
    setTapsCount((count) => count + 1);
    settle(nativeEvent.pageX > Dimensions.get('window').width / 2 ? 'right' : 'left');
  };
  return { tapHandler, tapsCount, direction };
}
