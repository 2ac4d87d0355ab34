/*
 * Lays a strip over one edge of a row, with a gradient from the background colour to transparent
 * and a round arrow button on top. `side` decides the edge, the direction of the fade and the
 * arrow; the press is handed to the parent through `onPress`.
 */
import { Icon, type Theme, useStyledTheme, useTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';

interface MyCoursesTabOverflowHintProps {
  side: 'left' | 'right';
  label: string;
  onPress: () => void;
}

/** Fades out the tabs that go on beyond an edge, and leads there. */
export function MyCoursesTabOverflowHint({ side, label, onPress }: MyCoursesTabOverflowHintProps) {
  const styles = useStyledTheme(createMyCoursesTabOverflowHintStyles);
  const background = useTheme().color.bg.primary;
  // Appending `00` gives the same colour with zero alpha, which works while the theme's colour is
  // a six-digit hex string: `#FFFFFF` becomes `#FFFFFF00`. The solid end must lie at the outer
  // edge, so the right side swaps the two.
  const fade = [background, `${background}00`] as const;

  return (
    <View style={[styles.hint, side === 'left' ? styles.left : styles.right]}>
      <LinearGradient
        colors={side === 'left' ? fade : [fade[1], fade[0]]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.fade}
      />
      <Pressable
        role="button"
        aria-label={label}
        hitSlop={8}
        onPress={onPress}
        style={styles.arrow}
      >
        <Icon name={side === 'left' ? 'ArrowLeft' : 'ArrowRight'} size={16} color="brand" />
      </Pressable>
    </View>
  );
}

/**
 * The strip covers what lies below it, so touches have to pass through: `box-none` leaves them to
 * the strip's children, and `none` takes the fade out as well, so that just the arrow catches
 * them.
 */
const createMyCoursesTabOverflowHintStyles = ({ color, radius }: Theme) =>
  StyleSheet.create({
    hint: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      width: 48,
      justifyContent: 'center',
      pointerEvents: 'box-none',
    },
    left: { left: 0, alignItems: 'flex-start' },
    right: { right: 0, alignItems: 'flex-end' },
    fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    arrow: {
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.full,
      backgroundColor: color.bg.secondary,
    },
  });
