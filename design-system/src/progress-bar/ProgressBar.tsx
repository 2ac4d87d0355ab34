/*
 * Draws a track with a fill that grows from the right end, and tells screen readers the same
 * progress.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Theme, useStyledTheme } from '../theme/theme';

export interface ProgressBarProps {
  /** In percent. */
  progress?: number;
  height?: number;
  backgroundColor?: 'dark' | 'light';
  style?: StyleProp<ViewStyle>;
}

export function ProgressBar({
  progress = 0,
  height = 4,
  backgroundColor = 'dark',
  style,
}: ProgressBarProps) {
  const styles = useStyledTheme(createProgressBarStyles);
  // Flattened into one object so that the height can be read back: `style` comes last and may
  // replace `height`, and `maxHeight` below must follow the value that won.
  const track = StyleSheet.flatten<ViewStyle>([
    styles.track,
    styles[backgroundColor],
    { height },
    style,
  ]);
  // Values out of range are clamped: 130 fills the bar and -5 leaves it empty. A progress of 33.4
  // is drawn as 33.4% but announced as 33.
  const percent = Math.min(Math.max(progress, 0), 100);

  return (
    <View
      role="progressbar"
      aria-label="پیشرفت"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      // It fills a row, and must not grow down a column.
      style={[track, { maxHeight: track.height }]}
    >
      <View style={[styles.fill, { width: `${percent}%` }]} />
    </View>
  );
}

const createProgressBarStyles = ({ color: { bg }, radius }: Theme) =>
  StyleSheet.create({
    track: { flexGrow: 1, flexShrink: 1, overflow: 'hidden', borderRadius: radius.rounded2 },
    dark: { backgroundColor: bg.secondary },
    light: { backgroundColor: bg.primary },
    fill: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      right: 0,
      backgroundColor: bg.brand,
      borderRadius: radius.rounded2,
    },
  });
