/*
 * Draws the picture for a list without comments in colours of the theme. The disc, the rear bubble
 * and the outlined front one are painted in that order, each over the last. The final strokes are
 * only 0.01 long and 8 wide, so they read as three dots where line caps are round.
 */
import { useTheme } from 'design-system';
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** An empty speech bubble that waits for its first words. */
export function EmptyCommentsPicture() {
  const { bg, icon, border } = useTheme().color;
  return (
    <Drawing width={160} height={140}>
      <Circle cx={80} cy={70} r={62} fill={bg.brandLight} />
      <Path
        d="M66 26h44a12 12 0 0 1 12 12v26a12 12 0 0 1-12 12H66a12 12 0 0 1-12-12V38a12 12 0 0 1 12-12Z"
        fill={border.brandLight}
      />
      <Path
        d="M48 46h48a12 12 0 0 1 12 12v28a12 12 0 0 1-12 12H72l-18 14V98h-6a12 12 0 0 1-12-12V58a12 12 0 0 1 12-12Z"
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
      />
      <Path d="M58 72h.01M72 72h.01M86 72h.01" stroke={icon.brand} strokeWidth={8} />
    </Drawing>
  );
}
