/*
 * Draws a folder with a plus sign on its front, in the paints that `usePaints` gives.
 */
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';
import { usePaints } from '#/widgets/pictures/usePaints';

/** An open folder that waits for its first course. */
export function FolderPicture() {
  const { ground, body, faintLine, sparks } = usePaints();
  // The order matters: the back comes first, then the front that overlaps it, then the plus. Its
  // strokes run from y 96 to 120 and from x 102 to 126, and cross at 114, 108.
  return (
    <Drawing width={220} height={180}>
      <Circle {...ground} cx={110} cy={92} r={78} />
      <Path {...body} d="M60 132V58a8 8 0 0 1 8-8h24a8 8 0 0 1 6 3l7 9h43a8 8 0 0 1 8 8v10" />
      <Path
        {...body}
        d="M60 132 75 85a8 8 0 0 1 8-5h80a6 6 0 0 1 6 8l-13 42a8 8 0 0 1-8 6H63a4 4 0 0 1-3-4Z"
      />
      <Path {...faintLine} d="M114 96v24m-12-12h24" strokeWidth={6} />
      <Path {...sparks} d="M26 76h12M32 70v12M184 44h10M189 39v10M182 138h8M186 134v8" />
    </Drawing>
  );
}
