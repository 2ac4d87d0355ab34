/*
 * Draws a thin track with a coloured runner that crosses it in an endless loop, and gives it the
 * progressbar role with a loading label for screen readers.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { t } from '#/texts/t';

/** A hairline that runs from right to left while the server is at work. */
export function RemovalProgress() {
  const styles = useStyledTheme(createRemovalProgressStyles);
  return (
    <View role="progressbar" aria-label={t('common.loading')} style={styles.track}>
      <Animated.View style={[styles.runner, running]} />
    </View>
  );
}

/**
 * At -40% the runner, 40% wide, sits just outside the right edge; at 100% it has just left on the
 * left. The restart is therefore out of sight.
 */
const running = {
  animationName: { from: { right: '-40%' }, to: { right: '100%' } },
  animationDuration: '1200ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

const createRemovalProgressStyles = ({ color }: Theme) =>
  StyleSheet.create({
    track: { height: 1, overflow: 'hidden', backgroundColor: color.border.divider },
    runner: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      width: '40%',
      backgroundColor: color.bg.brand,
    },
  });
