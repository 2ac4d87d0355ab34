/*
 * Draws a thin track with a bar that slides through it in an endless loop. It holds no state: the
 * parent shows it by mounting it and ends it by unmounting it.
 */
import { useTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { t } from '#/texts/t';

/** Runs along the top edge, from right to left, for as long as something is awaited. */
export function ProgressLine() {
  const { bg } = useTheme().color;
  return (
    <View
      role="progressbar"
      aria-label={t('common.loading')}
      style={[styles.track, { backgroundColor: bg.tertiary }]}
    >
      <Animated.View style={[styles.runner, running, { backgroundColor: bg.brand }]} />
    </View>
  );
}

/**
 * The bar is 40% of the track wide, so right -40% puts it just past the right edge and right 100%
 * just past the left. The track's hidden overflow clips it at both ends.
 */
const running = {
  animationName: { from: { right: '-40%' }, to: { right: '100%' } },
  animationDuration: '1.2s',
  animationIterationCount: 'infinite',
} as const;

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: 1,
    overflow: 'hidden',
  },
  runner: { position: 'absolute', width: '40%', height: '100%' },
});
