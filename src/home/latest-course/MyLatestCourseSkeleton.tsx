/*
 * Holds the place of the latest course card with three pulsing blocks while the course loads.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';

export function MyLatestCourseSkeleton() {
  const { width } = useWindowDimensions();
  const styles = useStyledTheme(createSkeletonStyles);
  // The two bars follow the window: at 390 the room is 342, so they are 187 and 152 wide. On
  // narrow windows they stop at 120 and 90.
  const room = width - 48;
  return (
    <View style={styles.card}>
      <Animated.View style={[StyleSheet.absoluteFill, shimmering]}>
        <View style={[styles.part, styles.picture]} />
        <View style={[styles.part, styles.title, { width: Math.max(120, room - 155) }]} />
        <View style={[styles.part, styles.progress, { width: Math.max(90, room - 190) }]} />
      </Animated.View>
    </View>
  );
}

/**
 * Alternate plays the fade back again, so the opacity returns to 1 without a jump.
 */
const shimmering = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.4 } },
  animationDuration: '800ms',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

/**
 * Absolutely placed parts give the card no height, so it is fixed: 12 + 70 + 12 = 94. The bars
 * start 10 past the picture, at 12 + 125 + 10 = 147.
 */
const createSkeletonStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      height: 94,
      marginHorizontal: spacing.sds_12,
      marginTop: spacing.sds_8,
      marginBottom: spacing.sds_16,
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded12,
    },
    part: { position: 'absolute', backgroundColor: color.bg.secondary },
    picture: { right: 12, top: 12, width: 125, height: 70, borderRadius: 8 },
    title: { right: 147, top: 20, height: 18, borderRadius: 6 },
    progress: { right: 147, top: 46, height: 18, borderRadius: 6 },
  });
