import { useTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { t } from '#/texts/t';

/** Runs from right to left over the edge of what stands below it, for as long as something is awaited. */
export function ProgressLine() {
  const { bg, border } = useTheme().color;
  return (
    <View
      role="progressbar"
      aria-label={t('common.loading')}
      style={[styles.track, { backgroundColor: border.divider }]}
    >
      <Animated.View style={[styles.runner, running, { backgroundColor: bg.brand }]} />
    </View>
  );
}

const running = {
  animationName: { from: { right: '-40%' }, to: { right: '100%' } },
  animationDuration: '1.2s',
  animationIterationCount: 'infinite',
} as const;

const styles = StyleSheet.create({
  track: { zIndex: 1, height: 1, marginBottom: -1, overflow: 'hidden' },
  runner: { position: 'absolute', width: '40%', height: '100%' },
});
