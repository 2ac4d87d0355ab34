/*
 * Draws two circles of the same measures over each other, a full one as the track and a dashed one
 * for the part done, and lays the children over their middle. The percentage is also given to
 * screen readers, rounded.
 */
import { useTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { t } from '#/texts/t';

interface ProgressRingProps {
  /** In percent. */
  progress: number;
  size?: number;
  thickness?: number;
  /** Of the part that is done. */
  color?: string;
  /** Stands in the middle. */
  children?: ReactNode;
}

/** A ring that closes clockwise from the top. */
export function ProgressRing({
  progress,
  size = 18,
  thickness = 3,
  color,
  children,
}: ProgressRingProps) {
  const { bg } = useTheme().color;
  // A stroke lies half inside and half outside its path. With size 18 and thickness 3 the radius
  // is 7.5, so the outer edge reaches 9 and isn't cut off.
  const radius = (size - thickness) / 2;
  // One dash as long as the whole circle, about 47.1 by default, is shifted back by the part not
  // done: at 25 percent by 35.3, which leaves 11.8 visible. The quarter turn back is needed
  // because a circle's stroke starts at its right.
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: thickness, fill: 'none' };
  return (
    <View
      role="progressbar"
      aria-label={t('access.certificate.yourProgressLabel')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress)}
      style={[styles.box, { width: size, height: size }]}
    >
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke={bg.tertiary} />
        <Circle
          {...ring}
          stroke={color ?? bg.brand}
          strokeDasharray={length}
          strokeDashoffset={length * (1 - progress / 100)}
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
