import { Image } from 'expo-image';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

interface Props {
  address: string;
  width: number;
  onSwipeDown(): void;
  onTap?(): void;
}

const MAX_SCALE = 4;
const SWIPE_LENGTH = 120;

/** A picture to pinch; at its own size a swipe down leaves it. */
export function ZoomablePicture({ address, width, onSwipeDown, onTap }: Props) {
  const scale = useSharedValue(1);
  const settledScale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const settledX = useSharedValue(0);
  const settledY = useSharedValue(0);

  const reset = () => {
    'worklet';
    for (const value of [x, y, settledX, settledY]) value.value = withTiming(0);
    scale.value = withTiming(1);
    settledScale.value = 1;
  };

  const pinch = Gesture.Pinch()
    .onUpdate((event) => {
      scale.value = Math.min(settledScale.value * event.scale, MAX_SCALE);
    })
    .onEnd(() => {
      settledScale.value = scale.value;
      if (scale.value <= 1) reset();
    });

  const pan = Gesture.Pan()
    // At its own size the picture leaves sideways swipes to the list.
    .activeOffsetY([-15, 15])
    .onUpdate((event) => {
      if (settledScale.value > 1) x.value = settledX.value + event.translationX;
      y.value = settledY.value + event.translationY;
    })
    .onEnd((event) => {
      if (settledScale.value > 1) {
        settledX.value = x.value;
        settledY.value = y.value;
      } else if (event.translationY > SWIPE_LENGTH) {
        runOnJS(onSwipeDown)();
      } else {
        reset();
      }
    });

  const doubleTap = Gesture.Tap().numberOfTaps(2).onEnd(reset);
  const tap = Gesture.Tap().onEnd(() => {
    if (onTap) runOnJS(onTap)();
  });

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, Gesture.Exclusive(doubleTap, tap))}>
      <Animated.View style={[{ width, height: '100%' }, style]}>
        <Image source={address} contentFit="contain" style={{ flex: 1 }} />
      </Animated.View>
    </GestureDetector>
  );
}
