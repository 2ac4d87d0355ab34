/*
 * Draws a progress from 0 to 100 as an arc over a full background circle.
 */
import { useTheme } from 'design-system';
import Svg, { Circle } from 'react-native-svg';

const RADIUS = 7.5;
/**
 * The dash is as long as the whole circle, about 47.1. At 25 it is shifted by three quarters of
 * that, about 35.3, which leaves a quarter of the ring drawn.
 */
const LENGTH = 2 * Math.PI * RADIUS;

/** A ring that closes clockwise from the top. */
export function ProgressRing({ progress }: { progress: number }) {
  const { color } = useTheme();
  const ring = { cx: 9, cy: 9, r: RADIUS, strokeWidth: 3, fill: 'none' };
  return (
    <Svg width={18} height={18} viewBox="0 0 18 18">
      <Circle {...ring} stroke={color.bg.tertiary} />
      <Circle
        {...ring}
        stroke={color.bg.brand}
        strokeDasharray={LENGTH}
        strokeDashoffset={LENGTH * (1 - progress / 100)}
        transform="rotate(-90 9 9)"
      />
    </Svg>
  );
}
