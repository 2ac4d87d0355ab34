import { type Theme, useStyledTheme } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { msToHMS } from '#/core/time/playerTime';
import { t } from '#/texts/t';

interface SeekBarProps {
  /** Both in milliseconds. */
  pos: number;
  duration: number;
  onSeek: (pos: number) => void;
  /** Where the finger is that moves over the bar; nowhere once it was led away. */
  onMove: (pos: number | null) => void;
}

/** How much of the video has been seen, and a thumb to drag elsewhere. */
export function SeekBar({ pos, duration, onSeek, onMove }: SeekBarProps) {
  const styles = useStyledTheme(createSeekBarStyles);
  const width = useSharedValue(0);
  const seen = useSharedValue(0);
  const isDragged = useSharedValue(false);

  const place = duration > 0 ? pos / duration : 0;

  useEffect(() => {
    if (!isDragged.get()) seen.set(place);
  }, [place]);

  const follow = (x: number) => {
    'worklet';
    seen.set(Math.min(1, Math.max(0, x / width.get())));
    return seen.get() * duration;
  };
  // Until the film's length is known each place on the bar is its start, which may not be the viewer's.
  const hasPlaces = duration > 0;
  const drag = Gesture.Pan()
    .enabled(hasPlaces)
    // Up or down the page scrolls.
    .activeOffsetX([-START_OF_DRAG, START_OF_DRAG])
    .failOffsetY([-START_OF_DRAG, START_OF_DRAG])
    .onStart(() => isDragged.set(true))
    .onUpdate(({ x }) => scheduleOnRN(onMove, follow(x)))
    .onEnd(({ x }, isDone) => {
      isDragged.set(false);
      if (isDone) {
        scheduleOnRN(onSeek, follow(x));
      } else {
        // The system took the finger over, as for a way back.
        seen.set(place);
        scheduleOnRN(onMove, null);
      }
    });
  const tap = Gesture.Tap()
    .enabled(hasPlaces)
    .maxDuration(SLOWEST_TAP)
    .maxDistance(START_OF_DRAG)
    .onEnd(({ x }) => scheduleOnRN(leap, follow(x)));

  function leap(target: number) {
    onMove(target);
    onSeek(target);
  }
  const step = (by: number) => leap(pos + by);
  const keys = {
    onKeyDown(event: React.KeyboardEvent) {
      const by = STEPS[event.nativeEvent.key];
      if (!by) return;
      // The page would scroll.
      event.preventDefault();
      step(by);
    },
  };

  const seenStyle = useAnimatedStyle(() => ({ width: `${seen.get() * 100}%` }));

  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)} touchAction="pan-y">
      <View
        role="slider"
        tabIndex={0}
        aria-label={t('player.position')}
        aria-valuemin={0}
        aria-valuemax={Math.round(duration / 1000)}
        aria-valuenow={Math.round(pos / 1000)}
        aria-valuetext={t('player.of', {
          m: msToHMS(duration, pos),
          n: msToHMS(duration, duration),
        })}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          step(nativeEvent.actionName === 'increment' ? STEP : -STEP)
        }
        {...keys}
        onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
        style={styles.touchArea}
      >
        <View style={styles.track}>
          <Animated.View style={[styles.seen, seenStyle]}>
            <View style={styles.thumb} />
          </Animated.View>
        </View>
      </View>
    </GestureDetector>
  );
}

const START_OF_DRAG = 8;
const SLOWEST_TAP = 10_000;
const STEP = 5000;
/** The film runs from left to right, whatever the page does. */
const STEPS: Record<string, number | undefined> = {
  ArrowRight: STEP,
  ArrowUp: STEP,
  ArrowLeft: -STEP,
  ArrowDown: -STEP,
};
const THUMB = 14;

const createSeekBarStyles = ({ color, radius, size }: Theme) =>
  StyleSheet.create({
    touchArea: { height: size.sds_32, justifyContent: 'center' },
    track: {
      height: size.sds_4,
      borderRadius: radius.full,
      backgroundColor: 'rgba(255, 255, 255, 0.4)',
    },
    seen: { height: '100%', borderRadius: radius.full, backgroundColor: color.bg.brand },
    thumb: {
      position: 'absolute',
      right: -THUMB / 2,
      top: (size.sds_4 - THUMB) / 2,
      width: THUMB,
      height: THUMB,
      borderRadius: radius.full,
      backgroundColor: color.bg.brand,
    },
  });
