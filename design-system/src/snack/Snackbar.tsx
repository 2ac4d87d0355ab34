/*
 * Takes one snack through its life as a state machine: `phase` says where it stands, and one
 * effect starts the animation and timer of that phase. The usual path is hidden, shown, leaving
 * and hidden again; a drag leads to held, and from there back to shown or on to thrown. Movement
 * lives in shared values, so it needs no render for each frame. `onClose` is called at once on a
 * close or throw, `onDismiss` when the time of the exit is over.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { timeToPress } from '../timeToPress';
import { SnackbarContent } from './SnackbarContent';
import type { SnackOptions } from './snackService';
import { useSnackPlace } from './useSnackPlace';

const SLIDE_TIME = 300;
const THROW_TIME = 220;
const THROW_DISTANCE = 80;
const THROW_SPEED = 600;
const SLIDE_DISTANCE = 200;

type Phase = 'hidden' | 'shown' | 'held' | 'leaving' | 'thrown';

interface SnackbarProps extends SnackOptions {
  visible?: boolean;
}

/** One snack: slides in, runs down its time and leaves, unless it is closed or swiped off before. */
export function Snackbar({
  visible = false,
  position = 'top',
  timeout = 4000,
  swipeToDismiss = true,
  onClose,
  onDismiss,
  ...content
}: SnackbarProps) {
  const [phase, setPhase] = useState<Phase>('hidden');
  const isPresent = phase === 'shown' || phase === 'held';
  const presence = useSharedValue(0);
  const dragX = useSharedValue(0);
  const countdown = useSharedValue(1);

  useEffect(() => {
    // Hiding affects just a snack that is present: one that never showed must not run an exit and
    // call `onDismiss`, and one already on its way out must not start again.
    setPhase((current) => {
      if (visible) return 'shown';
      return current === 'shown' || current === 'held' ? 'leaving' : current;
    });
  }, [visible]);

  // As an effect event it calls the latest `onDismiss`, although the effect below runs on `phase`
  // alone.
  const end = useEffectEvent(() => {
    setPhase('hidden');
    onDismiss?.();
  });

  useEffect(() => {
    switch (phase) {
      case 'hidden':
        presence.set(0);
        dragX.set(0);
        return;
      case 'shown': {
        presence.set(withTiming(1, { duration: SLIDE_TIME }));
        // A snack let go after a drag comes through here too, so its time starts afresh. With a
        // timeout of 0 or less the countdown stays at 1 and no timer is set.
        countdown.set(1);
        if (timeout <= 0) return;
        const duration = timeToPress(timeout);
        countdown.set(withTiming(0, { duration, easing: Easing.inOut(Easing.ease) }));
        return after(duration, () => setPhase('leaving'));
      }
      case 'held':
        cancelAnimation(countdown);
        return;
      case 'leaving':
        cancelAnimation(countdown);
        presence.set(withTiming(0, { duration: SLIDE_TIME }));
        return after(SLIDE_TIME, end);
      // The gesture has already started the flight sideways, so just the wait is left.
      case 'thrown':
        return after(THROW_TIME, end);
    }
  }, [phase]);

  const throwOff = () => {
    setPhase('thrown');
    onClose?.();
  };
  // The snack may have been told to leave while it sprang back, and that must stand.
  const resume = () => setPhase((current) => (current === 'held' ? 'shown' : current));

  const { width } = useWindowDimensions();
  const swipe = Gesture.Pan()
    .enabled(swipeToDismiss && isPresent)
    .activeOffsetX([-8, 8])
    .failOffsetY([-8, 8])
    .onStart(() => scheduleOnRN(setPhase, 'held'))
    .onUpdate(({ translationX }) => dragX.set(translationX))
    .onEnd(({ translationX, velocityX }, isReleased) => {
      // Far or fast is enough: a slow drag of 90 goes, and so does a flick of 20 at a speed of
      // 700, while 60 at 300 springs back.
      const isThrown = Math.abs(translationX) > THROW_DISTANCE || Math.abs(velocityX) > THROW_SPEED;
      if (isReleased && isThrown) {
        dragX.set(withTiming(translationX < 0 ? -width : width, { duration: THROW_TIME }));
        scheduleOnRN(throwOff);
      } else {
        dragX.set(
          withSpring(0, { dampingRatio: 0.8, duration: 400 }, (isAtRest) => {
            // False when a new drag interrupts the spring; the snack then stays held.
            if (isAtRest) scheduleOnRN(resume);
          }),
        );
      }
    });

  const place = useSnackPlace(position);
  const direction = position === 'top' ? -1 : 1;
  // A drag also fades the snack, to nothing at 0.6 of the window's width: at a width of 400, a
  // drag of 120 leaves half.
  const motion = useAnimatedStyle(() => ({
    opacity: presence.get() * Math.max(0, 1 - Math.abs(dragX.get()) / (0.6 * width)),
    transform: [
      { translateX: dragX.get() },
      { translateY: direction * SLIDE_DISTANCE * (1 - presence.get()) },
    ],
  }));

  return (
    <GestureDetector gesture={swipe}>
      <Animated.View onLayout={place.onLayout} style={[place.style, sinking, motion]}>
        <SnackbarContent
          {...content}
          countdown={countdown}
          onClose={() => {
            onClose?.();
            setPhase('leaving');
          }}
        />
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * Returns the clean-up for the effect, so a change of phase cancels the timer of the phase before.
 */
function after(delay: number, run: () => void) {
  const timer = setTimeout(run, delay);
  return () => clearTimeout(timer);
}

/** It sinks with the sheet over which it stood. */
const sinking = { transitionProperty: 'bottom', transitionDuration: SLIDE_TIME } as const;
