/*
 * Draws the small picture beside the heading of the comments tab. Paths are painted in their
 * order, so the second bubble covers part of the first, and the white strokes come last to lie on
 * top.
 */
import { useTheme } from 'design-system';
import { Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** Two speech bubbles. */
export function CommentsPicture() {
  const { palette, color } = useTheme();
  return (
    <Drawing width={28} height={28}>
      <Path
        d="M11 3h11a4 4 0 0 1 4 4v7a4 4 0 0 1-4 4v4l-5-4h-6a4 4 0 0 1-4-4V7a4 4 0 0 1 4-4Z"
        fill={palette.brand_200}
      />
      <Path
        d="M6 9h10a4 4 0 0 1 4 4v5a4 4 0 0 1-4 4h-5l-5 4v-4a4 4 0 0 1-4-4v-5a4 4 0 0 1 4-4Z"
        fill={color.icon.brand}
      />
      <Path d="M7 14h8M10 17.5h5" stroke={palette.white} strokeWidth={1.75} />
    </Drawing>
  );
}
