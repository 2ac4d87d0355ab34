/*
 * Draws the rosette in theme colours on a grid of 59 by 100. Later shapes cover earlier ones: the
 * ribbons come first, then the disc over their upper ends, the ring and the tick.
 */
import { useTheme } from 'design-system';
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** A rosette with two ribbons. */
export function GuaranteePicture() {
  // The dashes of the disc's outline depend on its radius: the circumference is 2π × 25, about
  // 157.1, and a dash with its gap takes 9.82, so 16 of them go round evenly. Another radius needs
  // another gap.
  const { palette, color } = useTheme();
  return (
    <Drawing width={59} height={100}>
      <Path d="M14 46 4 97 17 90 25 100 32 50Z" fill={palette.brand_300} />
      <Path d="M45 46 55 97 42 90 34 100 27 50Z" fill={palette.brand_400} />
      <Circle
        cx={29.5}
        cy={29.5}
        r={25}
        fill={color.icon.brand}
        stroke={color.icon.brand}
        strokeWidth={7}
        strokeDasharray="0.01 9.81"
      />
      <Circle cx={29.5} cy={29.5} r={19} stroke={palette.brand_100} strokeWidth={2} />
      <Path d="M21 30 27 36 38.5 24" stroke={palette.white} strokeWidth={4} />
    </Drawing>
  );
}
