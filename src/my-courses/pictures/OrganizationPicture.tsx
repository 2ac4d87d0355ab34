/*
 * Draws a tower with a lower wing beside it, in the paints from `usePaints`.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';
import { usePaints } from '#/widgets/pictures/usePaints';

/** An office building. */
export function OrganizationPicture() {
  const { ground, body, line, faintLine } = usePaints();
  // The wing comes before the tower, which covers the edge they share at x 126. Both stand on the
  // line at y 130, and the door, from 89 to 103, is centred on the tower.
  return (
    <Drawing width={220} height={160}>
      <Circle {...ground} cx={110} cy={82} r={70} />
      <Path {...body} d="M126 70h26a6 6 0 0 1 6 6v54h-32" />
      <Rect {...body} x={66} y={38} width={60} height={92} rx={7} />
      <Path
        {...faintLine}
        d="M81 56h8m14 0h8M81 73h8m14 0h8M81 90h8m14 0h8M138 86h8m-8 16h8"
        strokeWidth={7}
      />
      <Path {...line} d="M89 130v-20h14v20M46 130h128" />
    </Drawing>
  );
}
