import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { useLatestCallback } from '#/core/useLatestCallback';
import { useIsListening } from '#/platform/useIsListening';
import { distanceOf } from './carousel';

const TURN_INTERVAL = 4000;
const TURN_TIME = { duration: 500 };
/** How far a swipe is taken on after the finger has left, in seconds. */
const MOMENTUM = 0.15;

/** Pages that go round from the right, by themselves and by hand. Nothing is redrawn while they move. */
export function useCarousel(pageCount: number, pageWidth: number, isPaused: boolean) {
  /** The page in front; a fraction between two. It grows on as the pages go round. */
  const progress = useSharedValue(0);
  /** The page that stands in front, or is on its way there. */
  const front = useSharedValue(0);
  const grabbedAt = useSharedValue(0);
  const [isHeld, setIsHeld] = useState(false);
  const isSwiping = useRef(false);
  const canTurn = pageCount > 1;

  const turnBy = (pages: number) => {
    'worklet';
    front.set(front.get() + pages);
    progress.set(withTiming(front.get(), TURN_TIME));
  };
  const turnTo = (page: number) => {
    'worklet';
    turnBy(distanceOf(page, front.get(), pageCount));
  };

  const turnOn = useLatestCallback(() => scheduleOnUI(turnBy, 1));
  const isListening = useIsListening();
  const turns = canTurn && !isPaused && !isHeld && !isListening;
  useFocusEffect(
    useCallback(() => {
      if (!turns) return;
      const timer = setInterval(turnOn, TURN_INTERVAL);
      return () => clearInterval(timer);
    }, [turns, turnOn]),
  );

  const startSwipe = useLatestCallback(() => {
    isSwiping.current = true;
  });
  const letGo = useLatestCallback(() => {
    setIsHeld(false);
    // A mouse that has dragged a page clicks it next.
    setTimeout(() => {
      isSwiping.current = false;
    });
  });

  const swipe = Gesture.Pan()
    .enabled(canTurn)
    // The list around it scrolls on.
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onBegin(() => {
      grabbedAt.set(progress.get());
      scheduleOnRN(setIsHeld, true);
    })
    .onStart(() => scheduleOnRN(startSwipe))
    .onUpdate(({ translationX }) => {
      progress.set(grabbedAt.get() + translationX / pageWidth);
    })
    .onEnd(({ translationX, velocityX }) => {
      const pages = (translationX + velocityX * MOMENTUM) / pageWidth;
      turnBy(Math.round(Math.max(-1, Math.min(pages, 1))));
    })
    .onFinalize(() => scheduleOnRN(letGo));

  return {
    progress,
    swipe,
    isSwiping: () => isSwiping.current,
    turnTo: (page: number) => scheduleOnUI(turnTo, page),
    /** Keeps a page in front until it is called without one. */
    hold(page?: number) {
      setIsHeld(page !== undefined);
      if (page !== undefined) scheduleOnUI(turnTo, page);
    },
  };
}
