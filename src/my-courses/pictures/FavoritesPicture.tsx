/*
 * Draws its shapes with the paints from `usePaints`, so no colour is set here.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';
import { usePaints } from '#/widgets/pictures/usePaints';

/** A page with a bookmark. */
export function FavoritesPicture() {
  const { ground, body, solid, faintLine, sparks } = usePaints();
  // Later shapes cover earlier ones. The bookmark ends at x 102 and y 90, so the first two lines
  // stop at 112, and the third, at y 112, can run on to 82.
  return (
    <Drawing width={220} height={180}>
      <Circle {...ground} cx={110} cy={92} r={78} />
      <Rect {...body} x={66} y={42} width={88} height={104} rx={10} />
      <Path {...faintLine} d="M140 76H112M140 94H112M140 112H82M140 128H98" />
      <Path {...solid} d="M78 36h24v54l-12-9-12 9Z" />
      <Path {...sparks} d="M26 76h12M32 70v12M184 52h10M189 47v10M180 138h8M184 134v8" />
    </Drawing>
  );
}
