/*
 * Draws the picture from theme colours alone, so it follows the theme. Later shapes cover earlier
 * ones: the disc has to come first, then the basket's filling, then its outline.
 */
import { useTheme } from 'design-system';
import { Circle, G, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** A cart with nothing in it but a wish. */
export function EmptyCartPicture() {
  // The disc spans 18 to 142 across and 8 to 132 down, which leaves a margin within 160 by 140.
  const { bg, border, icon } = useTheme().color;
  return (
    <Drawing width={160} height={140}>
      <Circle cx={80} cy={70} r={62} fill={bg.brandLight} />
      <Path d="M50 54h66l-9 34a6 6 0 0 1-6 4.5H63a6 6 0 0 1-6-5z" fill={bg.primary} />
      <G stroke={icon.brand} strokeWidth={6}>
        <Path d="M30 38h10a5 5 0 0 1 5 4l11 46a6 6 0 0 0 6 5h38a6 6 0 0 0 6-4.5L116 54H48" />
      </G>
      <Circle cx={66} cy={108} r={7} fill={icon.brand} />
      <Circle cx={98} cy={108} r={7} fill={icon.brand} />
      <G stroke={border.brandLight} strokeWidth={5}>
        <Path d="M82 40V24M66 40l-6-10M98 40l6-10M74 66v12M90 66v12" />
      </G>
    </Drawing>
  );
}
