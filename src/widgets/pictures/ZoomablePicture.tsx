/*
 * Shows a picture that follows the fingers. The gestures write to shared values, which move the
 * view without a render, and the `settled` values keep where the last gesture ended so that the
 * next one counts from there. `isZoomed` is React state and changes only when a pinch ends or the
 * picture is reset; it then switches between dragging and swiping down, tells the owner and has
 * the picture drawn sharper. A picture that fails gives way to a placeholder with a retry, and
 * pinch and tap are off meanwhile.
 */
import { useFailedPicture } from 'design-system/foundation';
import { useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MissingPicture } from './MissingPicture';
import { SharpPicture } from './SharpPicture';

interface Props {
  address: string;
  width: number;
  onSwipeDown(): void;
  onTap?(): void;
  /** While it is zoomed, its list must leave sideways drags to the picture. */
  onZoom?(isZoomed: boolean): void;
}

const MAX_SCALE = 4;
const SWIPE_LENGTH = 120;
const START_OF_DRAG = 15;

/** A picture to pinch; zoomed it can be dragged about, at its own size a swipe down leaves it. */
export function ZoomablePicture({ address, width, onSwipeDown, onTap, onZoom }: Props) {
  const { hasFailed, reportFailure, retry } = useFailedPicture(address);
  const [isZoomed, setIsZoomed] = useState(false);
  const height = useSharedValue(0);
  const scale = useSharedValue(1);
  const settledScale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const settledX = useSharedValue(0);
  const settledY = useSharedValue(0);

  const changeZoom = (newIsZoomed: boolean) => {
    setIsZoomed(newIsZoomed);
    onZoom?.(newIsZoomed);
  };

  const reset = () => {
    'worklet';
    for (const value of [x, y, settledX, settledY]) value.set(withTiming(0));
    scale.set(withTiming(1));
    // Set at once while the visible scale still glides to 1, so a pinch begun meanwhile counts
    // from the picture's own size.
    settledScale.set(1);
    scheduleOnRN(changeZoom, false);
  };

  /** An edge of the picture never leaves its edge of the screen. */
  const moveTo = (newX: number, newY: number) => {
    'worklet';
    // The view grows about its centre, so half of the growth lies beyond each edge. With a width
    // of 400 and a scale of 3, `room` is 1 and x may run from -400 to 400. Below a scale of 1 the
    // limits would change places, which is why the pinch calls this only above 1.
    const room = (scale.get() - 1) / 2;
    x.set(clamp(newX, -width * room, width * room));
    y.set(clamp(newY, -height.get() * room, height.get() * room));
  };

  const pinch = Gesture.Pinch()
    .enabled(!hasFailed)
    .onUpdate((event) => {
      // `event.scale` starts at 1 with each pinch, so it multiplies the settled scale: 2 pinched
      // by 1.5 gives 3, and by 3 is cut from 6 to 4. It may sink below 1 until the fingers lift.
      scale.set(Math.min(settledScale.get() * event.scale, MAX_SCALE));
      if (scale.get() > 1) moveTo(settledX.get(), settledY.get());
    })
    .onEnd(() => {
      if (scale.get() <= 1) {
        reset();
        return;
      }
      settledScale.set(scale.get());
      settledX.set(x.get());
      settledY.set(y.get());
      scheduleOnRN(changeZoom, true);
    });

  const drag = Gesture.Pan()
    .enabled(isZoomed)
    .onUpdate((event) =>
      moveTo(settledX.get() + event.translationX, settledY.get() + event.translationY),
    )
    .onEnd(() => {
      // Takes the clamped place and not the finger's, so the next drag answers at once after one
      // that ran past the edge.
      settledX.set(x.get());
      settledY.set(y.get());
    });

  const swipeDown = Gesture.Pan()
    .enabled(!isZoomed)
    .maxPointers(1)
    // Sideways swipes belong to the list.
    .activeOffsetY([-START_OF_DRAG, START_OF_DRAG])
    .failOffsetX([-START_OF_DRAG, START_OF_DRAG])
    .onUpdate((event) => y.set(event.translationY))
    .onEnd((event) => {
      if (event.translationY > SWIPE_LENGTH) scheduleOnRN(onSwipeDown);
      else y.set(withTiming(0));
    });

  // Stands first in `Gesture.Exclusive`, so a single tap counts only once a second one has failed
  // to come.
  const doubleTap = Gesture.Tap().numberOfTaps(2).onEnd(reset);
  const tap = Gesture.Tap()
    .enabled(!hasFailed)
    .onEnd(() => {
      if (onTap) scheduleOnRN(onTap);
    });

  // Moving stands before scaling, so x and y are screen points and a drag keeps pace with the
  // finger at any zoom.
  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector
      gesture={Gesture.Simultaneous(pinch, drag, swipeDown, Gesture.Exclusive(doubleTap, tap))}
      // A browser would else keep sideways swipes from the list.
      touchAction={isZoomed ? 'none' : 'pan-x'}
    >
      <Animated.View
        onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
        style={[{ width, flex: 1 }, style]}
      >
        {hasFailed ? (
          <MissingPicture onRetry={retry} />
        ) : (
          <SharpPicture address={address} isZoomed={isZoomed} onError={reportFailure} />
        )}
      </Animated.View>
    </GestureDetector>
  );
}
