/*
 * Draws the picture as vector shapes on a 220 by 160 canvas, with paints from `usePaints`. Later
 * shapes cover earlier ones, so the round ground has to come first and the bag's lines after its
 * body.
 */
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';
import { usePaints } from '#/widgets/pictures/usePaints';

/** An empty shopping bag that waits for its first course. */
export function NoOrdersPicture() {
  const { ground, body, line, faintLine, sparks } = usePaints();
  return (
    <Drawing width={220} height={160}>
      <Circle {...ground} cx={110} cy={82} r={70} />
      <Path {...body} d="M74 58h72l7 66a9 9 0 0 1-9 10H76a9 9 0 0 1-9-10Z" />
      <Path {...line} d="M91 72V52a19 19 0 0 1 38 0v20" />
      <Path {...faintLine} d="M96 100c8 9 20 9 28 0" />
      <Path {...sparks} d="M30 70h12M36 64v12M182 46h10M187 41v10M176 118h8M180 114v8" />
    </Drawing>
  );
}
